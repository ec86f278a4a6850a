import { View } from 'react-native';
import { useVantileStyles } from '../../theme/useVantileStyles';
import { Text } from '../Text/Text';
import type { StepperSize } from './stepperSize';
import { stylesConfig } from './ValueContainer.styles';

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
