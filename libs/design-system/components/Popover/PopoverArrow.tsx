import { View } from 'react-native';
import { useVantileStyles } from '../../theme/useVantileStyles';
import type { ColorToken } from '../../theme/VantileTheme';
import { stylesConfig } from './PopoverArrow.styles';
import type { PopoverLayoutState } from './popoverLayout';

interface Props extends Pick<PopoverLayoutState, 'placement' | 'position'> {
  color: ColorToken;
  testID: string;
}

/** Stands on the edge of the box that faces the trigger. */
export const PopoverArrow = ({ placement, position, color, testID }: Props) => {
  const styles = useVantileStyles(stylesConfig({ color, position }), [color, position]);
  return <View testID={testID} style={[styles.arrow, styles[`arrow_${placement}`]]} />;
};
