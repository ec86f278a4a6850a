/*
 * Maps story names to components that render Button. One entry per appearance is generated as a
 * grid with a row per variant, and the entries after it are written by hand. Most entries are
 * stateless arrow functions; the one that reacts to a press is a component of its own because it
 * holds state.
 */
import { Button } from '@libs/design-system';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Story } from '../story';

const variants = ['primary', 'secondary', 'tertiary'] as const;
const appearances = ['brand', 'negative', 'neutral'] as const;

/**
 * Each press flips the flag, so a second press ends the loading state only if Button still calls
 * onPress while it is loading.
 */
const Saving = () => {
  const [saving, setSaving] = useState(false);
  return (
    <Button loading={saving} onPress={() => setSaving(!saving)}>
      Save my meals
    </Button>
  );
};

/**
 * Three appearances become three entries, with keys such as "brand: ready, disabled, loading". The
 * styles constant is declared further down, which works because it is read inside the functions,
 * after the module has loaded. Reading it directly in this object would throw.
 */
export const story: Story = {
  ...Object.fromEntries(
    appearances.map((appearance) => [
      `${appearance}: ready, disabled, loading`,
      () => (
        <View style={appearance === 'neutral' ? styles.dark : styles.light}>
          {variants.map((variant) => (
            <View key={variant} style={styles.row}>
              <Button appearance={appearance} variant={variant} size="sm">
                Add
              </Button>
              <Button appearance={appearance} variant={variant} size="sm" disabled>
                Add
              </Button>
              <Button appearance={appearance} variant={variant} size="sm" loading>
                Add
              </Button>
            </View>
          ))}
        </View>
      ),
    ]),
  ),
  'large, with icons': () => (
    <Button leadingIcon="HeartOutline24" trailingIcon="ChevronRightOutline24">
      See recipe
    </Button>
  ),
  'loads when pressed': Saving,
  'side by side at full width': () => (
    <View style={styles.row}>
      <Button fullWidth variant="secondary">
        Skip
      </Button>
      <Button fullWidth>Keep</Button>
    </View>
  ),
  'a label longer than the screen': () => (
    <Button trailingIcon="ChevronRightOutline24">Choose different meals for the week after next and save them</Button>
  ),
};

const styles = StyleSheet.create({
  light: { gap: 8 },
  dark: { gap: 8, padding: 8, backgroundColor: '#242424' },
  row: { flexDirection: 'row', gap: 8 },
});
