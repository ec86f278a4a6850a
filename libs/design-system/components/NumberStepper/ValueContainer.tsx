import { View } from 'react-native';
import { createStylesConfigFor } from '../../theme/stylesConfig';
import { useVantileStyles } from '../../theme/useVantileStyles';
import { Text } from '../Text/Text';
import { STEPPER_SIZES, type StepperSize } from './Button.styles';

const stylesConfig = ({ size }: { size: StepperSize }) =>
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

interface Props {
  value: number;
  size: StepperSize;
  testID: string;
}

export const ValueContainer = ({ value, size, testID }: Props) => {
  const styles = useVantileStyles(stylesConfig({ size }), [size]);

  return (
    <View aria-hidden accessible={false} style={styles.textContainer}>
      <Text type="body-md-bold" accessible={false} testID={testID} style={styles.text}>
        {String(value)}
      </Text>
    </View>
  );
};
