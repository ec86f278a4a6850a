import { createStylesConfigFor } from '../../theme/stylesConfig';
import { STEPPER_SIZES, type StepperSize } from './stepperSize';

export const stylesConfig = ({ size }: { size: StepperSize }) =>
  createStylesConfigFor()({
    textContainer: {
      alignItems: 'center',
      justifyContent: 'center',
      alignSelf: 'stretch',
      borderRadius: 'components.numberStepper.borderRadius.valueInput',
      borderTopWidth: 'components.numberStepper.borderWidth.default',
      borderBottomWidth: 'components.numberStepper.borderWidth.default',
      borderColor: 'components.numberStepper.color.label.border',
      minWidth: STEPPER_SIZES[size],
      backgroundColor: 'components.numberStepper.color.label.background.default',
    },
    text: { color: 'components.numberStepper.color.label.foreground' },
  });
