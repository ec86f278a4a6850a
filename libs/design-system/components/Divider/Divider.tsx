import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useVantileStyles } from '../../theme/useVantileStyles';
import { type DividerLayout, stylesConfig } from './Divider.styles';

interface Props extends Partial<DividerLayout> {
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export const Divider = ({
  variant = 'horizontal',
  spacing = 'global.spacing.none',
  style,
  testID = 'divider',
}: Props) => {
  const styles = useVantileStyles(stylesConfig({ variant, spacing }), [variant, spacing]);
  return <View testID={testID} style={[style, styles.divider]} />;
};
