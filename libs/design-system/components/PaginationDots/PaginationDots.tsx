import { type StyleProp, View, type ViewStyle } from 'react-native';
import { createStylesConfigFor } from '../../theme/stylesConfig';
import { useVantileStyles } from '../../theme/useVantileStyles';
import { Dot } from './Dot';
import type { DotSize } from './Dot.styles';

const stylesConfig = ({ size }: { size: DotSize }) =>
  createStylesConfigFor()({
    container: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      alignSelf: 'center',
      paddingVertical: `components.paginationDots.spacing.${size}.paddingVertical`,
      paddingHorizontal: `components.paginationDots.spacing.${size}.paddingHorizontal`,
      gap: 'components.paginationDots.spacing.gap',
    },
  });

interface Props {
  numberOfDots: number;
  activeDotIndex: number;
  size?: DotSize;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export const PaginationDots = ({
  numberOfDots,
  activeDotIndex,
  size = 'sm',
  disabled = false,
  style,
  testID = 'pagination-dots',
}: Props) => {
  const styles = useVantileStyles(stylesConfig({ size }), [size]);
  const indices = Array.from({ length: numberOfDots }, (_, index) => index);

  return (
    <View testID={testID} aria-hidden style={[style, styles.container]}>
      {indices.map((index) => (
        <Dot key={index} testID={`${testID}-dot`} size={size} active={index === activeDotIndex} disabled={disabled} />
      ))}
    </View>
  );
};
