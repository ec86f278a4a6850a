/*
 * Checks the dropdown through what a user can see and press: opening, choosing, dismissing, the
 * disabled cases and the panel's placing. Most tests render a small owner that keeps the value in
 * state, since the dropdown itself just asks for a change. The last group calls the placing
 * function directly with plain numbers.
 */
import { fireEvent, render, screen, within } from '@testing-library/react-native';
import { type ComponentProps, useState } from 'react';
import { type HostInstance, View } from 'react-native';
import { themeMap } from '../../theme/themeMap';
import { Dropdown } from './Dropdown';
import { getDropdownState } from './getDropdownState';

/**
 * The three rows cover an empty value, a row with all the extras and a disabled row.
 */
const ITEMS = [
  { value: '', title: 'Any day' },
  { value: 'mon', title: 'Monday', helperText: 'Morning', leadingIcon: 'TruckOutline24' },
  { value: 'tue', title: 'Tuesday', disabled: true },
] as const;

/**
 * The field's value is hidden from screen readers, and such elements are left out of queries
 * unless asked for.
 */
const hidden = { includeHiddenElements: true };
const onValueChange = jest.fn();

const Example = ({ value: initialValue, ...props }: Partial<ComponentProps<typeof Dropdown>>) => {
  const [value, setValue] = useState(initialValue);
  // Binds the shared mock to this owner's setter, so a call is both recorded and carried out.
  // `mockReset` drops the binding before the next test.
  onValueChange.mockImplementation(setValue);
  return <Dropdown label="Day" items={ITEMS} value={value} onValueChange={onValueChange} {...props} />;
};

const getShownTitle = () => screen.getByTestId('dropdown-selected-item-text', hidden).props.value;
const open = () => fireEvent.press(screen.getByTestId('dropdown'));
const getRow = (name: string) => screen.getByRole('menuitem', { name });

beforeEach(() => {
  jest.useFakeTimers();
  onValueChange.mockReset();
});
afterEach(() => {
  jest.useRealTimers();
  // Also puts back the real `measureInWindow`, which one test replaces on the prototype that all
  // views share.
  jest.restoreAllMocks();
});

it('reports a pressed row, closes and shows what its owner made of it', () => {
  render(<Example placeholder="Choose" />);
  expect(getShownTitle()).toBe('');
  open();
  expect(screen.getByPlaceholderText('Choose', hidden)).toBeTruthy();
  // Positions are read out counting from one: Monday has index 1 and is the second of three.
  expect(getRow('Monday')).toHaveAccessibilityValue({ text: '2 of 3' });

  fireEvent.press(getRow('Monday'));
  // Comparing the whole list of calls also proves that there was just one.
  expect(onValueChange.mock.calls).toEqual([['mon']]);
  expect(screen.queryByRole('menuitem')).toBeNull();
  expect(getShownTitle()).toBe('Monday');
  expect(screen.getByRole('menu', { name: 'Day' })).toBeSelected();

  open();
  expect(getRow('Monday')).toBeSelected();
  // Test IDs count from zero, so Monday's is 1 here though it is read out as 2.
  expect(within(getRow('Monday')).getByTestId('dropdown-item-1-checkmark-icon', hidden)).toBeTruthy();
});

it('stays open at a press on a disabled row, and closes without a choice beside the list', () => {
  render(<Example />);
  open();
  fireEvent.press(getRow('Tuesday'));
  // Finding the row after the press shows that the list is still open.
  expect(getRow('Tuesday')).toBeDisabled();

  fireEvent.press(screen.getByLabelText('Dismiss dropdown'));
  expect(screen.queryByRole('menuitem')).toBeNull();
  expect(onValueChange).not.toHaveBeenCalled();
});

it('does not open while disabled', () => {
  render(<Example disabled />);
  open();
  expect(screen.queryByRole('menuitem')).toBeNull();
});

// The option is found by its empty value, so its title shows, but `Boolean('')` is false and the
// trigger isn't announced as selected.
it('shows an option with an empty value but does not count it as a selection', () => {
  render(<Example value="" />);
  expect(getShownTitle()).toBe('Any day');
  expect(screen.getByRole('menu')).not.toBeSelected();
});

it('stays invisible until it has found its place, at each opening', () => {
  const measureInWindow = jest.spyOn(View.prototype as unknown as HostInstance, 'measureInWindow');
  measureInWindow.mockImplementation((answer) => answer(20, 100, 300, 50));
  const panel = () => screen.getByTestId('dropdown-content-container');
  render(<Example />);

  // The second round would fail if the panel kept its measurements from the first. The trigger's
  // top of 100 plus its height of 50 gives the expected 150.
  for (const _ of ['first', 'second']) {
    open();
    expect(panel()).toHaveStyle({ opacity: 0 });
    fireEvent(panel(), 'layout', { nativeEvent: { layout: { x: 0, y: 0, width: 100, height: 200 } } });
    expect(panel()).toHaveStyle({ opacity: 1, top: 150, width: 300 - themeMap.vantile.global.spacing.sm2 });
    fireEvent.press(screen.getByLabelText('Dismiss dropdown'));
  }
});

// The trigger is 50 high and the window 800. Below: 100 + 50 = 150. Above: 700 + 50 + 255 = 1005
// doesn't fit, and `bottom` counts from the window's lower edge. Neither: a panel of 700 is moved
// up to 800 - 700 = 100, where it ends at that edge.
it.each([
  ['below its trigger', { triggerTop: 100, panelHeight: 255 }, { placement: 'bottom', top: 150 }],
  ['above where only there it fits', { triggerTop: 700, panelHeight: 255 }, { placement: 'top', bottom: 112 }],
  ['inside the window where neither fits', { triggerTop: 200, panelHeight: 700 }, { placement: 'bottom', top: 100 }],
])('stands %s', (_, { triggerTop, panelHeight }, expected) => {
  expect(getDropdownState(50, triggerTop, panelHeight, 400, 800)).toEqual(expected);
});
