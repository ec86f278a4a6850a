/*
 * Checks which segments report a press, how the active one is announced, and how borders combine
 * when several states meet.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import type { ReactTestRendererJSON } from 'react-test-renderer';
import { themeMap } from '../../theme/themeMap';
import { SegmentedButton } from './SegmentedButton';

const { color, borderWidth } = themeMap.vantile.components.segmentedButton;
/**
 * Reads the final styles from the rendered tree: the row's children are the segments, and each
 * segment's first child is its face.
 */
const getFaceStyles = () =>
  (screen.toJSON() as ReactTestRendererJSON).children?.map((segment) => {
    const [face] = (segment as ReactTestRendererJSON).children as ReactTestRendererJSON[];
    return StyleSheet.flatten(face?.props.style);
  });

// The last segment is disabled, so of three presses two are reported. Index 1 is already active
// and still reports.
it('reports the position of a pressed segment, also of the active one, but of no disabled one', () => {
  const onSegmentChange = jest.fn();
  const segments = [{ title: 'Two' }, { title: 'Three' }, { title: 'Four', disabled: true }];
  render(<SegmentedButton segments={segments} activeSegmentIndex={1} onSegmentChange={onSegmentChange} />);

  const active = screen.getByLabelText('Three, Segmented Button');
  expect(active).toBeSelected();
  expect(active).toHaveAccessibilityValue({ text: '2 of 3' });
  for (const index of [0, 1, 2]) fireEvent.press(screen.getByTestId(`segmented-button-segment-${index}`));
  expect(onSegmentChange.mock.calls).toEqual([[0], [1]]);
});

// The first segment is both selected and disabled. Its background and top border take the disabled
// colours, while the general border colour remains the selected one. Its right width is 0; the
// next segment's left border draws the line.
it('draws each dividing line once and closes the row at its end', () => {
  render(<SegmentedButton activeSegmentIndex={0} segments={[{ title: 'Yes', disabled: true }, { title: 'No' }]} />);
  expect(getFaceStyles()).toMatchObject([
    {
      backgroundColor: color.background.disabled,
      borderColor: color.border.selected,
      borderTopColor: color.border.disabled,
      borderLeftWidth: borderWidth.disabled,
      borderRightWidth: 0,
    },
    { borderLeftWidth: borderWidth.default, borderRightWidth: borderWidth.default },
  ]);
});
