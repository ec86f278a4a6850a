/*
 * Shows Spinner in four sizes and, in its neutral variant, on a dark ground.
 */
import { Spinner } from '@libs/design-system';
import { StyleSheet, View } from 'react-native';
import type { Story } from '../story';

const sizes = ['xs', 'sm', 'md', 'lg'] as const;

export const story: Story = {
  'in four sizes': () => (
    <View style={styles.row}>
      {sizes.map((size) => (
        <Spinner key={size} size={size} />
      ))}
    </View>
  ),
  'on a dark ground': () => (
    <View style={[styles.row, styles.dark]}>
      <Spinner variant="neutral" />
    </View>
  ),
};

/**
 * Declared after the stories, which works because they read the styles when they render.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  dark: { backgroundColor: '#242424', padding: 16 },
});
