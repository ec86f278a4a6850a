/*
 * Draws a card that acts as one large checkbox. It keeps no selection of its own: `selected` comes
 * from the owner, who has to change it in response to `onPress`. From there it drives the selected
 * style, the announced checked state and the check mark.
 */
import type { ReactNode } from 'react';
import { Platform, Pressable, type PressableProps, type StyleProp, View, type ViewStyle } from 'react-native';
import { pressOnSpace } from '../../accessibility/pressOnSpace';
import type { IconName } from '../../drawings/icons';
import { createVantileStyledComponent } from '../../theme/createVantileStyledComponent';
import type { VantileStyle } from '../../theme/stylesConfig';
import { useStateHandlers } from '../../theme/useStateHandlers';
import { useVantileStyles } from '../../theme/useVantileStyles';
import { Icon } from '../Icon/Icon';
import { baseStylesConfig, type CardPadding, type SelectableCardVariant, selectableStylesConfig } from './Card.styles';

const Surface = createVantileStyledComponent(Pressable);

interface CardSelectableProps extends Omit<PressableProps, 'style' | 'disabled' | 'children'> {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  variant?: SelectableCardVariant;
  padding?: CardPadding;
  disabled?: boolean;
  selected?: boolean;
  /**
   * Drawn while the card is selected, unless `hideSelectedIcon` is set.
   */
  selectedIcon?: IconName;
  /** Keeps the selected look without its check mark. */
  hideSelectedIcon?: boolean;
}

export const CardSelectable = ({
  style,
  children,
  variant = 'elevated',
  padding = 'medium',
  testID = 'card-selectable',
  disabled = false,
  selected = false,
  selectedIcon = 'CheckmarkFilled16',
  hideSelectedIcon = false,
  ...props
}: CardSelectableProps) => {
  // The base config has no transparent variant, so a transparent card borrows the frame of an
  // elevated one. Its background still comes from the real `variant` below.
  const baseVariant = variant === 'transparent' ? 'elevated' : variant;
  const base = useVantileStyles(baseStylesConfig({ type: 'selectable', variant: baseVariant, padding }), [
    baseVariant,
    padding,
  ]);
  const styles = useVantileStyles(selectableStylesConfig({ variant }), [variant]);
  const { pressed, onPressIn, onPressOut } = useStateHandlers();

  // iOS gets the role of a switch, other platforms that of a checkbox; `aria-checked` carries the
  // value for both. `onPress` may be null in `PressableProps`, hence the conversion to undefined
  // before it goes to `pressOnSpace`. The icon is hidden from screen readers because the checked
  // state already tells them the same.
  return (
    <Surface
      testID={testID}
      style={[style as VantileStyle, base.card, styles.card]}
      pressed={pressed}
      pressedStyle={styles.card_pressed}
      selected={selected}
      selectedStyle={styles.card_selected}
      disabled={disabled}
      disabledStyle={styles.card_disabled}
      accessible
      accessibilityRole={Platform.OS === 'ios' ? 'switch' : 'checkbox'}
      aria-checked={selected}
      onPressIn={onPressIn}
      onPressOut={onPressOut}
      {...pressOnSpace(props.onPress ?? undefined, disabled)}
      {...props}
    >
      {selected && !hideSelectedIcon && (
        <View aria-hidden style={styles.icon}>
          <Icon icon={selectedIcon} color="components.card.color.selected.icon" testID={`${testID}-selected-icon`} />
        </View>
      )}
      {children}
    </Surface>
  );
};
