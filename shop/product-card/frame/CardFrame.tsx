import { speakForChildren, useVantileStyles } from '@libs/design-system';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { CardButton } from './CardButton';
import { stylesConfig } from './CardFrame.styles';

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
