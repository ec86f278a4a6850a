/*
 * Draws two lines over a tile, both on its diagonal from top left to bottom right. Only the x
 * values are chosen; each y follows from the slope. The surface is absolute and so takes no room
 * among the texts.
 */
import { StyleSheet } from 'react-native';
import { Line, Svg } from 'react-native-svg';
import { useVantileTheme } from '../../theme/VantileThemeProvider';

interface Props {
  disabled?: boolean;
  /** The tile's measured size. */
  dimensions: { width: number; height: number };
  testID?: string;
}

/** Crosses a tile out by two short strokes in opposite corners, clear of the texts between them. */
export const Diagonal = ({ disabled = false, dimensions: { width, height }, testID = 'diagonal' }: Props) => {
  const { components, global } = useVantileTheme();
  const { color, borderWidth } = components.calendarIcon;
  // The width must not be 0. A tile of 64 by 64 gives 1, with strokes starting at (3, 3) and (61,
  // 61); one of 80 by 64 gives 0.8, with starts at (3, 2.4) and (77, 61.6).
  const slope = height / width;
  const start = 3;
  // Counted from each stroke's own corner, so a wider tile gets more clear space between the
  // strokes.
  const end = global.spacing.sm2 - 5;

  const stroke = {
    stroke: color[disabled ? 'disabled' : 'skipped'].crossout.border,
    strokeWidth: borderWidth.crossout,
    strokeLinecap: 'round' as const,
  };

  return (
    <Svg width={width} height={height} style={styles.surface} testID={testID}>
      <Line {...stroke} x1={start} y1={start * slope} x2={end} y2={end * slope} />
      <Line {...stroke} x1={width - start} y1={(width - start) * slope} x2={width - end} y2={(width - end) * slope} />
    </Svg>
  );
};

const styles = StyleSheet.create({ surface: { position: 'absolute', alignSelf: 'center' } });
