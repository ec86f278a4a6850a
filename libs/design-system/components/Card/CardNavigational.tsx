/*
 * Draws a card that is one large button. Base and navigational styles are resolved from the theme,
 * `useStateHandlers` tracks whether the card is pressed, and the styled `Pressable` receives each
 * state together with the style for it.
 */
import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';
import { createVantileStyledComponent } from '../../theme/createVantileStyledComponent';
import type { VantileStyle } from '../../theme/stylesConfig';
import { useStateHandlers } from '../../theme/useStateHandlers';
import { useVantileStyles } from '../../theme/useVantileStyles';
import { baseStylesConfig, type CardPadding, type CardVariant, navigationalStylesConfig } from './Card.styles';

/**
 * Created once for the module: a component made during rendering would be a new type each time,
 * and React would remount the card.
 */
const Surface = createVantileStyledComponent(Pressable);

/**
 * `Pressable` also takes a function as `style` and null as `disabled`; both are narrowed here to
 * what the card can merge and compare.
 */
export interface CardNavigationalProps extends Omit<PressableProps, 'style' | 'disabled'> {
  style?: StyleProp<ViewStyle>;
  variant?: CardVariant;
  padding?: CardPadding;
  disabled?: boolean;
}

export const CardNavigational = ({
  style,
  variant = 'elevated',
  padding = 'medium',
  testID = 'card-navigational',
  disabled = false,
  ...props
}: CardNavigationalProps) => {
  const base = useVantileStyles(baseStylesConfig({ type: 'navigational', variant, padding }), [variant, padding]);
  const styles = useVantileStyles(navigationalStylesConfig({ variant }), [variant]);
  const { pressed, onPressIn, onPressOut } = useStateHandlers();

  // The caller's style comes first, so the card's own look wins and mainly layout such as margins
  // gets through. The remaining props come last: `onPress` and `accessibilityLabel` arrive that
  // way.
  return (
    <Surface
      testID={testID}
      style={[style as VantileStyle, base.card, styles.card]}
      pressed={pressed}
      pressedStyle={styles.card_pressed}
      disabled={disabled}
      disabledStyle={styles.card_disabled}
      accessible
      accessibilityRole="button"
      onPressIn={onPressIn}
      onPressOut={onPressOut}
      {...props}
    />
  );
};
