/*
 * Checks what the switch reports on each system and how it appears to assistive technology. The
 * parent's part is left out: `selected` changes only when a test renders again.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { Switch } from './Switch';

afterEach(() => jest.restoreAllMocks());

/**
 * Fires the change on the platform's switch, which is hidden from assistive technology outside
 * browsers.
 */
const flip = (value: boolean) =>
  fireEvent(screen.getByTestId('switch-switch-base', { includeHiddenElements: true }), 'valueChange', value);

// On Android the whole row takes presses, and a selected switch reports false; on iOS the row is a
// plain view and reports nothing.
it.each([
  ['ios', []],
  ['android', [false]],
] as const)('on %s a press on the label reports %j', (system, expected) => {
  jest.replaceProperty(Platform, 'OS', system);
  const onValueChange = jest.fn();
  render(<Switch label="Reminders" selected onValueChange={onValueChange} />);
  fireEvent.press(screen.getByText('Reminders'));
  expect(onValueChange.mock.calls.flat()).toEqual(expected);
});

it('reports its own change and speaks through its row', () => {
  const onValueChange = jest.fn();
  const { rerender } = render(<Switch label="Reminders" onValueChange={onValueChange} />);
  flip(true);
  expect(onValueChange).toHaveBeenCalledWith(true);
  expect(screen.getAllByRole('switch', { name: 'Reminders', checked: false })).toHaveLength(1);
  fireEvent(screen.getByRole('switch'), 'accessibilityTap');
  // Both reports are true, because `selected` was still false when the tap came.
  expect(onValueChange.mock.calls).toEqual([[true], [true]]);

  rerender(<Switch label="Reminders" selected disabled />);
  expect(screen.getByRole('switch', { checked: true, disabled: true })).toBeOnTheScreen();
});
