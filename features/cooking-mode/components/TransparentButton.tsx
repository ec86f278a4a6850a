/*
 * A round or pill-shaped button gets its see-through background here, from a layer of its own
 * behind the children.
 */
import { createStylesConfig, useVantileStyles } from '@libs/design-system';
import type { ReactNode } from 'react';
import { Pressable, type PressableProps, type StyleProp, View, type ViewStyle } from 'react-native';

export const TRANSPARENT_BUTTON_TEST_IDS = {
  BUTTON: 'transparent-button',
  OVERLAY: 'transparent-button-overlay',
} as const;

/**
 * The opacity is set on the overlay alone; on the button it would fade the icon and the text too.
 * The negative `zIndex` keeps the overlay behind the children, and `overflow` cuts it to the
 * rounded corners that a caller's style brings.
 */
const stylesConfig = createStylesConfig({
  button: { overflow: 'hidden', alignItems: 'center', justifyContent: 'center' },
  overlay: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    zIndex: -1,
    backgroundColor: 'alias.color.interactive.button.background.default',
    opacity: 'global.opacity.70',
  },
});

interface Props extends Omit<PressableProps, 'children' | 'style'> {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Lets the picture behind it shine through. */
export const TransparentButton = ({ children, style, ...pressable }: Props) => {
  // The remaining props are spread last, so a caller's `testID` or role replaces the default one.
  const styles = useVantileStyles(stylesConfig);
  return (
    <Pressable
      accessibilityRole="button"
      testID={TRANSPARENT_BUTTON_TEST_IDS.BUTTON}
      style={[styles.button, style]}
      {...pressable}
    >
      <View style={styles.overlay} testID={TRANSPARENT_BUTTON_TEST_IDS.OVERLAY} />
      {children}
    </Pressable>
  );
};
