/*
 * Builds a half star from two whole ones, each clipped to half its width and set side by side.
 */
import { View } from 'react-native';
import { createStylesConfigFor } from '../../theme/stylesConfig';
import { useVantileStyles } from '../../theme/useVantileStyles';
import { STAR_WIDTH, Star, type StarSize } from './Star';

/**
 * For `md` each clip is 16 wide. The outline star is 32 wide and moves 16 to the left, so its
 * right half falls inside the clip.
 */
const stylesConfig = ({ size }: { size: StarSize }) => {
  const halfWidth = STAR_WIDTH[size] / 2;
  return createStylesConfigFor()({
    container: { flexDirection: 'row' },
    starFilled: { width: halfWidth, overflow: 'hidden' },
    starEmptyContainer: { width: halfWidth, overflow: 'hidden' },
    starEmpty: { position: 'absolute', left: -halfWidth },
  });
};

interface Props {
  size?: StarSize;
  testID?: string;
}

/** The left half of a filled star and the right half of an empty one. */
export const StarHalfFilled = ({ size = 'md', testID = 'star-half-filled' }: Props) => {
  const styles = useVantileStyles(stylesConfig({ size }), [size]);

  // The empty star is positioned absolutely and adds no height; the filled half gives the row its
  // height.
  return (
    <View testID={testID} style={styles.container}>
      <View style={styles.starFilled}>
        <Star type="filled" size={size} />
      </View>
      <View style={styles.starEmptyContainer}>
        <View style={styles.starEmpty}>
          <Star type="outline" size={size} />
        </View>
      </View>
    </View>
  );
};
