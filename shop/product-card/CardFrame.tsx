import { createStylesConfig, speakForChildren, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';

/** What lies over the picture of a card, from the lowest to the highest. */
export const Z_INDEXES = { label: 10, nudge: 20, favorite: 100 } as const;

const stylesConfig = createStylesConfig({
  frame: { minWidth: '100%', position: 'relative', borderRadius: 'global.borderRadius.md' },
  button: { minWidth: '100%' },
  button_pressed: { minWidth: '100%', opacity: 0.7 },
  hStack: { position: 'relative', flexDirection: 'row', justifyContent: 'flex-start', alignItems: 'flex-start' },
  vStack: { position: 'relative', flexDirection: 'column' },
  section: { position: 'relative', paddingHorizontal: 'global.spacing.sm2', paddingVertical: 'global.spacing.sm1' },
  section_flush: { position: 'relative' },
});

interface Props {
  children: ReactNode;
  onPress: () => void;
  /** By default screen readers take it as one button and read all that it holds. False lets them reach each part. */
  accessible?: boolean;
  accessibilityHint?: string;
}

/** Opens a product at a press on what it holds, unless a control inside takes the press. */
export const CardButton = ({ children, onPress, accessible = true, accessibilityHint }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('features.ProductCard');
  return (
    <Pressable
      onPress={onPress}
      accessible={accessible}
      // TalkBack stops wherever the keyboard does.
      focusable={accessible}
      accessibilityRole={accessible ? 'button' : undefined}
      accessibilityHint={accessibilityHint ?? translateRaw('features.ProductCard.accessibility.details')}
      style={({ pressed }) => (pressed ? styles.button_pressed : styles.button)}
    >
      {children}
    </Pressable>
  );
};

interface CardProps {
  children: ReactNode;
  /** Takes the presses that nothing inside takes. */
  onPress?: () => void;
  /** Makes a card without a press one element for screen readers. */
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
}

const Frame = ({ children, onPress, accessibilityLabel, style }: CardProps) => {
  const styles = useVantileStyles(stylesConfig);
  const frame = [styles.frame, style];
  if (onPress) {
    return (
      <View style={frame}>
        <CardButton accessible={false} onPress={onPress}>
          {children}
        </CardButton>
      </View>
    );
  }
  return (
    <View style={frame} {...(accessibilityLabel ? speakForChildren(accessibilityLabel) : undefined)}>
      {children}
    </View>
  );
};

interface PartProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

const HStack = ({ children, style }: PartProps) => (
  <View style={[useVantileStyles(stylesConfig).hStack, style]}>{children}</View>
);

const VStack = ({ children, style }: PartProps) => (
  <View style={[useVantileStyles(stylesConfig).vStack, style]}>{children}</View>
);

/** A part of a card with its insets; `flush` reaches the card's edges. */
const Section = ({ children, style, flush = false }: PartProps & { flush?: boolean }) => {
  const styles = useVantileStyles(stylesConfig);
  return <View style={[flush ? styles.section_flush : styles.section, style]}>{children}</View>;
};

/** What every product card is laid out with. Not the design system's card. */
export const CardFrame = Object.assign(Frame, { HStack, VStack, Section });
