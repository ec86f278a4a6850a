/*
 * Draws the minus or plus button of a stepper. The type picks the side that is rounded and the
 * icon, and the face gets one style for each condition it can be in. The press handling is left to
 * FacePressable, and the stepper decides when a button is disabled.
 */
import Animated from 'react-native-reanimated';
import { useFontScale } from '../../accessibility/accessibilityScale';
import { useVantileStyles } from '../../theme/useVantileStyles';
import { FacePressable } from '../Button/FacePressable';
import { Icon } from '../Icon/Icon';
import { type StepperSize, stylesConfig } from './Button.styles';
import { layoutTransition } from './SlideWrapper';

interface Props {
  type: 'minus' | 'plus';
  size: StepperSize;
  disabled?: boolean;
  onPress: () => void;
  /** Only a plus button can stand alone. */
  isExpanded?: boolean;
  /**
   * Off for a button inside a wrapper that is animated already.
   */
  animated?: boolean;
  testID?: string;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

/** Not the design system's button: it belongs to the stepper alone. */
export const Button = ({
  type,
  size,
  disabled = false,
  onPress,
  isExpanded = true,
  animated = true,
  testID = 'button',
  accessibilityLabel,
  accessibilityHint,
}: Props) => {
  const fontScale = useFontScale();
  // The font scale is a dependency as well, since the least height grows with it.
  const styles = useVantileStyles(stylesConfig({ size, fontScale }), [size, fontScale]);
  const isMinus = type === 'minus';

  // The face has a single slot for the collapsed style, so the choice between its enabled and
  // disabled looks is made here. Both choices are styles for a right-hand button, in line with a
  // plus that stands alone.
  const button = (
    <FacePressable
      testID={testID}
      disabled={disabled}
      onPress={onPress}
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={accessibilityHint}
      face={{
        style: [styles.button, isMinus ? styles.buttonLeft : styles.buttonRight],
        pressedStyle: styles.button_pressed,
        disabledStyle: isMinus ? styles.buttonLeft_disabled : styles.buttonRight_disabled,
        isCollapsed: !isExpanded,
        isCollapsedStyle: disabled ? styles.button_isDisabled_andCollapsed : styles.buttonRight_isCollapsed,
      }}
    >
      <Icon
        icon={isMinus ? 'MinusOutline16' : 'PlusOutline16'}
        altText={isMinus ? 'Minus' : 'Plus'}
        color={
          disabled
            ? 'components.numberStepper.color.foreground.disabled'
            : 'components.numberStepper.color.foreground.default'
        }
      />
    </FacePressable>
  );

  // The layout transition sits on a wrapper, so the button slides to its new place when its
  // neighbours come or go.
  return animated ? <Animated.View layout={layoutTransition}>{button}</Animated.View> : button;
};
