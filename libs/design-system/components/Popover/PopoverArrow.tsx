import { View } from 'react-native';
import { useVantileStyles } from '../../theme/useVantileStyles';
import type { ColorToken } from '../../theme/VantileTheme';
import { stylesConfig } from './PopoverArrow.styles';
import type { PopoverLayoutState } from './usePopoverLayout';

interface Props {
  place: Pick<PopoverLayoutState, 'placement' | 'position' | 'arrowShift'>;
  color: ColorToken;
  testID: string;
}

/** Stands on the edge of the box that faces the trigger. */
export const PopoverArrow = ({ place: { placement, position, arrowShift }, color, testID }: Props) => {
  const styles = useVantileStyles(stylesConfig({ color, position }), [color, position]);
  const isBeside = placement === 'left' || placement === 'right';
  const transform = [isBeside ? { translateY: arrowShift } : { translateX: arrowShift }];
  return <View testID={testID} style={[styles.arrow, styles[`arrow_${placement}`], { transform }]} />;
};
