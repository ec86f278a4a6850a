/*
 * Shows Link in its appearances, with icons, disabled, without an underline and inside running
 * text. One component counts presses, shared by a standalone link and an inline one.
 */
import { Link, Text } from '@libs/design-system';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Story } from '../story';

const Counting = () => {
  const [presses, setPresses] = useState(0);
  // The updater form counts from the latest state, so presses that come before the next render
  // still add up: two of them turn 0 into 2.
  const press = () => setPresses((count) => count + 1);
  return (
    <>
      <Link onPress={press}>{`Pressed ${presses} times`}</Link>
      <Text>
        Inside a text:{' '}
        <Link as="text" onPress={press}>
          once more
        </Link>
      </Text>
    </>
  );
};

/**
 * JSX drops whitespace at line breaks, so the explicit spaces keep an inline link apart from the
 * words around it.
 */
export const story: Story = {
  'brand, dark, light': () => (
    <>
      <Link>See all recipes</Link>
      <Link appearance="neutral-dark">See all recipes</Link>
      <View style={styles.dark}>
        <Link appearance="neutral-light">See all recipes</Link>
      </View>
    </>
  ),
  'with icons': () => (
    <Link leadingIcon="HeartOutline24" trailingIcon="ChevronRightOutline24">
      Your favourites
    </Link>
  ),
  'counts its presses': Counting,
  disabled: () => (
    <Link disabled leadingIcon="HeartOutline24">
      Your favourites
    </Link>
  ),
  'without a line': () => <Link underlined={false}>Your favourites</Link>,
  'inside a text': () => (
    <Text>
      We deliver on weekdays.{' '}
      <Link as="text" type="body-md-bold">
        Change your day
      </Link>{' '}
      whenever you like.
    </Text>
  ),
};

const styles = StyleSheet.create({ dark: { backgroundColor: '#242424', padding: 8 } });
