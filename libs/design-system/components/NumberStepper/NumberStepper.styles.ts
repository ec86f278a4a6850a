/*
 * Sets the stepper's parts in a row and clips them to its rounded outer corners.
 */
import { createStylesConfig } from '../../theme/stylesConfig';

export const stylesConfig = createStylesConfig({
  numberStepper: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 'components.numberStepper.spacing.gap',
    overflow: 'hidden',
    borderRadius: 'components.numberStepper.borderRadius.incrementButton',
  },
});
