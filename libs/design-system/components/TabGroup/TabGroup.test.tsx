/*
 * Checks `TabGroup` in both its forms by roles, spoken positions, presses, lines, dividers and
 * scrolling. The cases share three tabs and one mock, cleared before each. Layout events are fired
 * by hand, since nothing is really laid out in a test.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView, StyleSheet } from 'react-native';
import { TabGroup } from './TabGroup';

const tabs = ['Meals', 'Drinks', 'Snacks'].map((title) => ({ title }));
const onTabIndexChange = jest.fn();
const props = { tabs, activeTabIndex: 0, onTabIndexChange };

beforeEach(() => onTabIndexChange.mockClear());

// The role is `button` because the tests run as iOS unless told otherwise.
it.each([false, true])('tells where each tab stands and reports every press (scrollable: %s)', (scrollable) => {
  render(<TabGroup {...props} scrollable={scrollable} />);
  fireEvent.press(screen.getByRole('button', { name: 'Meals', selected: true }));
  fireEvent.press(screen.getByRole('button', { name: 'Snacks', selected: false, value: { text: '3 of 3' } }));

  // The first press hits the tab that is already active, and is reported all the same.
  expect(onTabIndexChange.mock.calls).toEqual([[0], [2]]);
  // The mock passes no new index back, so the press alone must not move the selection.
  expect(screen.getByRole('button', { name: 'Meals', selected: true })).toBeTruthy();
});

it('draws a line below the selected and the pressed tab only, when told to hide the others', () => {
  render(<TabGroup {...props} hideBorderBottom />);
  // Looks the tab up at each call, so it reads the style of the latest render.
  const getColor = (index: number) =>
    StyleSheet.flatten(screen.getByTestId(`tab-group-item-${index}`).props.style).borderBottomColor;

  // The last two digits are the alpha: `00` makes the line invisible.
  expect(getColor(0)).not.toBe('#ffffff00');
  expect(getColor(1)).toBe('#ffffff00');
  fireEvent(screen.getByTestId('tab-group-item-1'), 'pressIn');
  expect(getColor(1)).not.toBe('#ffffff00');
});

it('separates tabs by dividers; in a row that scrolls one follows the last tab too', () => {
  const { rerender } = render(<TabGroup {...props} withDivider />);
  expect(screen.getAllByTestId('tab-group-divider')).toHaveLength(2);
  rerender(<TabGroup {...props} withDivider scrollable />);
  // In a row that scrolls each divider's id carries its index, hence the pattern; in a plain row
  // they share one id.
  expect(screen.getAllByTestId(/^tab-group-divider-\d$/)).toHaveLength(3);
});

it('brings the active tab to the middle once it is measured, and again when it changes', () => {
  // Replaced on the prototype, so that the instance held by the component's ref is caught too.
  const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo').mockImplementation(() => {});
  const layOut = (testID: string, x: number, width: number) =>
    fireEvent(screen.getByTestId(testID), 'layout', { nativeEvent: { layout: { x, width } } });

  const { rerender } = render(<TabGroup {...props} activeTabIndex={1} scrollable />);
  layOut('tab-group', 0, 300);
  layOut('tab-group-item-0', 0, 500);
  // The row and tab 0 are measured by now, but the active tab 1 is not.
  expect(scrollTo).not.toHaveBeenCalled();

  layOut('tab-group-item-1', 500, 200);
  layOut('tab-group-item-2', 700, 100);
  rerender(<TabGroup {...props} activeTabIndex={2} scrollable />);
  rerender(<TabGroup {...props} activeTabIndex={-1} scrollable />);
  // With a row of 300, tab 1 gives 500 - 150 + 100 = 450 and tab 2 gives 700 - 150 + 50 = 600.
  // Index -1 has no layout and adds no call.
  expect(scrollTo.mock.calls).toEqual([[{ x: 450, animated: true }], [{ x: 600, animated: true }]]);
  scrollTo.mockRestore();
});
