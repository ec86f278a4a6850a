/*
 * Draws the mask that a masked view lays over its children: black where they stay visible,
 * transparent where they vanish. Two narrow gradients flank a solid middle, which takes whatever
 * width they leave.
 */
import { View } from 'react-native';
import { Defs, LinearGradient, Rect, Stop, Svg } from 'react-native-svg';
import { createStylesConfig } from '../../../theme/stylesConfig';
import { useVantileStyles } from '../../../theme/useVantileStyles';

const stylesConfig = createStylesConfig({
  container: { width: '100%', height: '100%', flexDirection: 'row' },
  rectangle: { flex: 1, backgroundColor: 'global.color.black' },
  gradient: { width: 'global.spacing.sm2', height: '100%' },
});

/** Opaque but for its two ends. */
export const FadeMask = () => {
  const styles = useVantileStyles(stylesConfig);
  return (
    <View style={styles.container}>
      <Gradient type="leading" style={styles.gradient} />
      <View style={styles.rectangle} />
      <Gradient type="trailing" style={styles.gradient} />
    </View>
  );
};

/**
 * The type becomes part of the gradient's id, so the two drawings refer to different definitions.
 */
const Gradient = ({ type, style }: { type: 'leading' | 'trailing'; style: object }) => {
  // The vector runs from the opaque stop to the clear one. For 'leading' that is from x 100% to
  // 0%, so the left edge is clear.
  const [inner, outer] = type === 'leading' ? ['100%', '0%'] : ['0%', '100%'];
  return (
    <Svg style={style}>
      <Defs>
        <LinearGradient id={`${type}-gradient`} x1={inner} y1="0%" x2={outer} y2="0%">
          <Stop offset="0%" stopColor="black" stopOpacity={1} />
          <Stop offset="100%" stopColor="black" stopOpacity={0} />
        </LinearGradient>
      </Defs>
      <Rect width="100%" height="100%" fill={`url(#${type}-gradient)`} />
    </Svg>
  );
};
