/*
 * Draws one option of a segmented row and reports its index when pressed. The outer pressable
 * holds the touch area, the spoken label and the state, while the face inside is only visual.
 * Whether it is selected comes from the row; the pressed flag is the one state kept here, and it
 * affects nothing but the look.
 */
import { memo } from 'react';
import { Platform, Pressable, View } from 'react-native';
import { withSelectable } from '../../accessibility/withSelectable';
import { createVantileStyledComponent } from '../../theme/createVantileStyledComponent';
import { useStateHandlers } from '../../theme/useStateHandlers';
import { useVantileStyles } from '../../theme/useVantileStyles';
import { Text } from '../Text/Text';
import { type SegmentSize, stylesConfig } from './Segment.styles';

const SelectablePressable = withSelectable(Pressable);
/**
 * Takes flags paired with styles, such as `isFirst` with `isFirstStyle`.
 */
const Face = createVantileStyledComponent(View);

/**
 * What a caller supplies for each option. `accessibilityLabel` replaces the title in speech only;
 * the title is still what is drawn.
 */
export interface SegmentRecord {
  title: string;
  disabled?: boolean;
  accessibilityLabel?: string;
}

interface Props extends SegmentRecord {
  index: number;
  total: number;
  size?: SegmentSize;
  selected?: boolean;
  isFirst?: boolean;
  isLast?: boolean;
  /**
   * Called for the selected segment too, so a receiver must cope with an index that is already
   * active.
   */
  onSegmentChange?: (index: number) => void;
  testID: string;
  componentAccessibilityLabel: string;
  /**
   * Gets the zero-based index; adding one for a spoken position is up to the function.
   */
  segmentAccessibilityLabel: (index: number, total: number) => string;
}

export const Segment = memo(
  ({
    title,
    disabled = false,
    accessibilityLabel = title,
    index,
    total,
    size = 'sm',
    selected = false,
    isFirst = false,
    isLast = false,
    onSegmentChange,
    testID,
    componentAccessibilityLabel,
    segmentAccessibilityLabel,
  }: Props) => {
    const styles = useVantileStyles(stylesConfig({ size }), [size]);
    const { pressed, onPressIn, onPressOut } = useStateHandlers();
    // A selected segment keeps its selected look while it is pressed.
    const isOnlyPressed = pressed && !selected;

    // The face is hidden from assistive technology, so title and state are not announced twice.
    // The label joins the option's name with the component's, as in "Three, Segmented Button", and
    // the value tells its position. In the browser it is a toggle button with `aria-pressed`. The
    // right border of a disabled last segment needs the combined flag `isLastDisabled`, since
    // neither flag alone describes it.
    return (
      <SelectablePressable
        testID={testID}
        disabled={disabled}
        onPress={() => onSegmentChange?.(index)}
        onPressIn={onPressIn}
        onPressOut={onPressOut}
        accessibilityLabel={`${accessibilityLabel}, ${componentAccessibilityLabel}`}
        accessibilityValue={{ text: segmentAccessibilityLabel(index, total) }}
        accessibilityState={{ selected, disabled }}
        {...(Platform.OS === 'web' && { role: 'button', 'aria-pressed': selected })}
        style={styles.container}
      >
        <Face
          aria-hidden
          style={styles.segment}
          selected={selected}
          selectedStyle={styles.segment_selected}
          notSelectedPressed={isOnlyPressed}
          notSelectedPressedStyle={styles.segment_notSelectedPressed}
          disabled={disabled}
          disabledStyle={styles.segment_disabled}
          isFirst={isFirst}
          isFirstStyle={styles.segment_isFirst}
          isLast={isLast}
          isLastStyle={styles.segment_isLast}
          isLastDisabled={isLast && disabled}
          isLastDisabledStyle={styles.segment_isLastDisabled}
        >
          <Text
            type={selected ? 'body-md-bold' : 'body-md-regular'}
            style={[
              styles.text,
              selected && styles.text_selected,
              isOnlyPressed && styles.text_notSelectedPressed,
              disabled && styles.text_disabled,
            ]}
          >
            {title}
          </Text>
        </Face>
      </SelectablePressable>
    );
  },
);
// The function inside `memo` is anonymous, so developer tools would have no name to show without
// this.
Segment.displayName = 'Segment';
