/*
 * Shows IconButton, IconButtonToggle and CloseButton. One entry per appearance is generated, with
 * a column per variant that stacks the large, small and disabled button. The toggles and close
 * buttons are written by hand, and no state is kept here.
 */
import { CloseButton, IconButton, IconButtonToggle } from '@libs/design-system';
import { StyleSheet, View } from 'react-native';
import type { Story } from '../story';

const variants = ['primary', 'secondary', 'tertiary'] as const;
const appearances = ['brand', 'negative', 'neutral'] as const;

/**
 * React Native ignores false in a style array, so appearances other than neutral simply get no
 * dark ground. In the toggle story the serialised props serve as keys, such as {} and
 * {"focused":true}, so two equal sets of props would clash. The styles are read when a story
 * renders, which is why they can be declared below.
 */
export const story: Story = {
  ...Object.fromEntries(
    appearances.map((appearance) => [
      `${appearance}: large, small, disabled`,
      () => (
        <View style={[styles.row, appearance === 'neutral' && styles.dark]}>
          {variants.map((variant) => (
            <View key={variant}>
              <IconButton icon="HeartOutline24" altText="Like" appearance={appearance} variant={variant} />
              <IconButton icon="HeartOutline24" altText="Like" appearance={appearance} variant={variant} size="sm" />
              <IconButton icon="HeartOutline24" altText="Like" appearance={appearance} variant={variant} disabled />
            </View>
          ))}
        </View>
      ),
    ]),
  ),
  square: () => <IconButton icon="HeartOutline24" altText="Like" shape="square" />,
  'toggles: off, on, focused, disabled': () => (
    <View style={[styles.row, styles.grey]}>
      {[{}, { defaultActive: true }, { focused: true }, { disabled: true }].map((state) => (
        <IconButtonToggle
          key={JSON.stringify(state)}
          activeIcon="HeartFilled24"
          inactiveIcon="HeartOutline24"
          altText="Favourite"
          {...state}
        />
      ))}
    </View>
  ),
  'close buttons: alone, over a picture, disabled': () => (
    <View style={styles.row}>
      <CloseButton />
      <View style={styles.dark}>
        <CloseButton placement="overAssets" />
      </View>
      <CloseButton disabled />
    </View>
  ),
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  dark: { backgroundColor: '#242424' },
  grey: { backgroundColor: '#e0e0e0', padding: 8 },
});
