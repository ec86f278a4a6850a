import { createStylesConfig, useVantileStyles } from '@libs/design-system';
import { View, type ViewStyle } from 'react-native';
import { Shimmer } from './loading/Shimmer';

const stylesConfig = createStylesConfig({
  block: {
    position: 'relative',
    overflow: 'hidden',
    backgroundColor: 'alias.color.neutral.background.lighter',
    borderRadius: 'global.borderRadius.md',
  },
  shimmer: { position: 'absolute', width: '100%', height: '100%' },
});

interface Props extends Omit<ViewStyle, 'width' | 'height' | 'minHeight'> {
  width?: number | `${number}%`;
  height?: number;
  minHeight?: number;
  /** Lets a band of light sweep over the block. */
  animate?: boolean;
}

/** A grey block where something will stand. Every further property is a style of it. */
export const Skeleton = ({ animate = false, ...style }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  return <View style={[styles.block, style]}>{animate && <Shimmer style={styles.shimmer} />}</View>;
};
