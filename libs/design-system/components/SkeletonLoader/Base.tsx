import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useVantileStyles } from '../../theme/useVantileStyles';
import { stylesConfig } from './SkeletonLoader.styles';

/** The plain block that every shape is made of. */
export const Base = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const styles = useVantileStyles(stylesConfig);
  return <View style={[style, styles.base]} />;
};
