import { useContext } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useVantileStyles } from '../../theme/useVantileStyles';
import { ShimmerContext } from './ShimmerContext.web';
import { stylesConfig } from './SkeletonLoader.styles';

/** The plain block that every shape is made of; in a loader it shows its piece of the band that all of them share. */
export const Base = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const styles = useVantileStyles(stylesConfig);
  return <View style={[style, styles.base, useContext(ShimmerContext)]} />;
};
