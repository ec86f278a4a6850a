import { createContext, useContext } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { createStylesConfig } from '../../theme/stylesConfig';
import { useVantileStyles } from '../../theme/useVantileStyles';

const stylesConfig = createStylesConfig({ base: { backgroundColor: 'components.skeletonLoader.color.base' } });

/** In browsers, the moving band as a background style for each shape in the loader. */
export const ShimmerContext = createContext<ViewStyle | undefined>(undefined);

/** The plain block that every shape is made of. */
export const Base = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const styles = useVantileStyles(stylesConfig);
  return <View style={[style, styles.base, useContext(ShimmerContext)]} />;
};
