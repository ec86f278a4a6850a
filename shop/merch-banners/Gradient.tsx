import { useId } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import { Defs, LinearGradient, Rect, Stop, Svg } from 'react-native-svg';

/** From top to bottom, evenly spaced. */
const OPACITIES = [0, 0.7, 0.9];

/** Darkens the lower part of a picture, so that white text can be read on it. */
export const Gradient = ({ style }: { style: StyleProp<ViewStyle> }) => {
  const id = useId();
  return (
    <View style={style} pointerEvents="none">
      <Svg width="100%" height="100%">
        <Defs>
          <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
            {OPACITIES.map((opacity, index) => (
              <Stop key={opacity} offset={index / (OPACITIES.length - 1)} stopColor="#000" stopOpacity={opacity} />
            ))}
          </LinearGradient>
        </Defs>
        <Rect width="100%" height="100%" fill={`url(#${id})`} />
      </Svg>
    </View>
  );
};
