/*
 * Lays out options in a row and marks the one at `activeSegmentIndex`. It stores no selection: a
 * press passes up through `onSegmentChange`, and the mark moves when the caller sends a new index.
 * Without an index, no segment is selected.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useWords } from '../../accessibility/useWords';
import { createStylesConfig } from '../../theme/stylesConfig';
import { useVantileStyles } from '../../theme/useVantileStyles';
import { Segment, type SegmentRecord } from './Segment';
import type { SegmentSize } from './Segment.styles';

const stylesConfig = createStylesConfig({ container: { flexDirection: 'row', width: '100%' } });

interface Props {
  segments: readonly SegmentRecord[];
  /** The row never changes it: `onSegmentChange` asks for a new one. */
  activeSegmentIndex?: number;
  /**
   * Receives a zero-based index.
   */
  onSegmentChange?: (index: number) => void;
  size?: SegmentSize;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  componentAccessibilityLabel?: string;
  /**
   * Replaces the default position wording, and also gets a zero-based index.
   */
  segmentAccessibilityLabel?: (index: number, total: number) => string;
}

/** One of a few options, all in sight. */
export const SegmentedButton = ({
  segments,
  activeSegmentIndex,
  onSegmentChange,
  size,
  style,
  testID = 'segmented-button',
  componentAccessibilityLabel,
  segmentAccessibilityLabel,
}: Props) => {
  const say = useWords();
  // Adds one for speech: index 1 of three segments becomes "2 of 3".
  const describe = (index: number, total: number) => say('{{position}} of {{total}}', { position: index + 1, total });
  const styles = useVantileStyles(stylesConfig);

  // The record is spread first, so the props set by the row win. A single segment is both first
  // and last. The caller's style comes after the container's and can override its full width.
  return (
    <View testID={testID} style={[styles.container, style]}>
      {segments.map((segment, index) => (
        <Segment
          {...segment}
          // biome-ignore lint/suspicious/noArrayIndexKey: a segment is its position.
          key={index}
          testID={`${testID}-segment-${index}`}
          index={index}
          total={segments.length}
          selected={index === activeSegmentIndex}
          onSegmentChange={onSegmentChange}
          size={size}
          isFirst={index === 0}
          isLast={index === segments.length - 1}
          componentAccessibilityLabel={componentAccessibilityLabel ?? say('Segmented Button')}
          segmentAccessibilityLabel={segmentAccessibilityLabel ?? describe}
        />
      ))}
    </View>
  );
};
