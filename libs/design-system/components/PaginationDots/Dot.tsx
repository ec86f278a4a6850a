import { View } from 'react-native';
import { createVantileStyledComponent } from '../../theme/createVantileStyledComponent';
import { useVantileStyles } from '../../theme/useVantileStyles';
import { type DotSize, stylesConfig } from './Dot.styles';

const Circle = createVantileStyledComponent(View);

interface Props {
  size?: DotSize;
  active?: boolean;
  disabled?: boolean;
  testID?: string;
}

export const Dot = ({ size = 'sm', active = false, disabled = false, testID = 'dot' }: Props) => {
  const styles = useVantileStyles(stylesConfig({ size }), [size]);

  return (
    <Circle
      testID={testID}
      style={styles.dot}
      active={active}
      activeStyle={styles.dot_active}
      disabled={disabled}
      disabledStyle={styles.dot_disabled}
      activeDisabled={active && disabled}
      activeDisabledStyle={styles.dot_active_disabled}
    />
  );
};
