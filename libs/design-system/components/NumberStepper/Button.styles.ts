/*
 * Builds the styles of the stepper's two buttons from a size and the system's font scale. A common
 * base is joined by a left or right style that rounds the outer corners, so that the buttons and
 * the value read as one shape. When the right button stands alone, its collapsed style rounds the
 * left corners too.
 */
import { createStylesConfigFor } from '../../theme/stylesConfig';

/**
 * A new size also needs an entry in STEPPER_SIZES, which must cover this whole type.
 */
export type StepperSize = 'sm' | 'lg';

/** The least width of each part, and the least height of the buttons. */
export const STEPPER_SIZES = { sm: 40, lg: 48 } as const satisfies Record<StepperSize, number>;

/**
 * The minimum height is a function because it does sums with two theme values, which a single
 * token path can't express. With a line of 16 and borders of 1, a font scale of 1 gives 16 + 2 =
 * 18, so 'sm' stays at 40; a scale of 3 gives 48 + 2 = 50, which then beats both 40 and 48. The
 * borders aren't scaled. The style for disabled and collapsed together repeats the disabled
 * colours and rounds all four corners, because the button picks one style for that pair of
 * conditions.
 */
export const stylesConfig = ({ size, fontScale }: { size: StepperSize; fontScale: number }) =>
  createStylesConfigFor()({
    button: {
      alignItems: 'center',
      justifyContent: 'center',
      flexGrow: 1,
      minWidth: STEPPER_SIZES[size],
      // As tall as a line of the value in the system's font size, with its borders.
      minHeight: ({ global, components }) =>
        Math.max(
          global.lineHeight.md2 * fontScale + 2 * components.numberStepper.borderWidth.default,
          STEPPER_SIZES[size],
        ),
      borderColor: 'components.numberStepper.color.border.default',
      borderWidth: 'components.numberStepper.borderWidth.default',
      backgroundColor: 'components.numberStepper.color.background.default',
    },
    buttonLeft: {
      borderTopLeftRadius: 'components.numberStepper.borderRadius.decrementButton',
      borderBottomLeftRadius: 'components.numberStepper.borderRadius.decrementButton',
    },
    buttonRight: {
      borderTopRightRadius: 'components.numberStepper.borderRadius.incrementButton',
      borderBottomRightRadius: 'components.numberStepper.borderRadius.incrementButton',
    },
    button_pressed: {
      borderWidth: 'components.numberStepper.borderWidth.pressed',
      backgroundColor: 'components.numberStepper.color.background.pressed',
    },
    buttonLeft_disabled: {
      borderColor: 'components.numberStepper.color.border.disabled',
      borderWidth: 'components.numberStepper.borderWidth.disabled',
      backgroundColor: 'components.numberStepper.color.background.disabled',
    },
    buttonRight_disabled: {
      borderColor: 'components.numberStepper.color.border.disabled',
      borderWidth: 'components.numberStepper.borderWidth.disabled',
      backgroundColor: 'components.numberStepper.color.background.disabled',
    },
    buttonRight_isCollapsed: {
      borderTopLeftRadius: 'components.numberStepper.borderRadius.incrementButton',
      borderBottomLeftRadius: 'components.numberStepper.borderRadius.incrementButton',
    },
    button_isDisabled_andCollapsed: {
      borderWidth: 'components.numberStepper.borderWidth.disabled',
      borderColor: 'components.numberStepper.color.border.disabled',
      backgroundColor: 'components.numberStepper.color.background.disabled',
      borderTopLeftRadius: 'components.numberStepper.borderRadius.incrementButton',
      borderBottomLeftRadius: 'components.numberStepper.borderRadius.incrementButton',
      borderTopRightRadius: 'components.numberStepper.borderRadius.incrementButton',
      borderBottomRightRadius: 'components.numberStepper.borderRadius.incrementButton',
    },
  });
