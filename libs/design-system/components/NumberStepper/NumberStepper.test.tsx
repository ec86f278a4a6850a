/*
 * Checks which values the stepper asks for, when it collapses, what it says aloud and how high its
 * buttons are. The value stays fixed unless a test renders again, because the stepper leaves
 * changing it to its owner. Requests are tried by button and by accessibility action, since the
 * two take different ways to the same callbacks.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { AccessibilityInfo, PixelRatio, StyleSheet } from 'react-native';
import { NumberStepper } from './NumberStepper';

// Puts back the spies on AccessibilityInfo and PixelRatio, so a font scale set for one row doesn't
// reach the next test.
afterEach(() => jest.restoreAllMocks());

/**
 * The callbacks stand after the spread props, so the mocks are the ones in use. tryAll skips a
 * button that isn't there and also sends 'activate', an action that the stepper must ignore. Since
 * the value isn't updated between tries, 3 gives [2, 2] and [4, 4], not a running count.
 */
const renderStepper = (props: ComponentProps<typeof NumberStepper>) => {
  const onPressDecrement = jest.fn();
  const onPressIncrement = jest.fn();
  render(<NumberStepper {...props} onPressDecrement={onPressDecrement} onPressIncrement={onPressIncrement} />);
  return {
    tryAll: () => {
      for (const name of ['Decrement Stepper', 'Increment Stepper']) {
        const button = screen.queryByRole('button', { name });
        if (button) fireEvent.press(button);
      }
      for (const actionName of ['decrement', 'increment', 'activate']) {
        fireEvent(screen.getByTestId('stepper'), 'accessibilityAction', { nativeEvent: { actionName } });
      }
      return { decrement: onPressDecrement.mock.calls.flat(), increment: onPressIncrement.mock.calls.flat() };
    },
  };
};

// Each enabled side answers twice: to its button and to the screen reader's action.
it.each<[string, ComponentProps<typeof NumberStepper>, { decrement: number[]; increment: number[] }]>([
  ['between its bounds', { value: 3 }, { decrement: [2, 2], increment: [4, 4] }],
  ['at its lower bound', { value: 1, minValue: 1 }, { decrement: [], increment: [2, 2] }],
  ['above its upper bound', { value: 6, maxValue: 5 }, { decrement: [5, 5], increment: [] }],
  ['disabled', { value: 3, disabledDecrement: true, disabledIncrement: true }, { decrement: [], increment: [] }],
  ['without animation', { value: 3, animated: false }, { decrement: [2, 2], increment: [4, 4] }],
])('asks for the next value: %s', (_, props, expected) => {
  expect(renderStepper(props).tryAll()).toEqual(expected);
});

// The lower bound is 0 by default. At 0 the minus button goes only in the collapsed state; at 1
// it's back. The whole stepper keeps its name with the value in each case.
it.each<[ComponentProps<typeof NumberStepper>, boolean]>([
  [{ value: 0, state: 'collapsed' }, true],
  [{ value: 1, state: 'collapsed' }, false],
  [{ value: 0 }, false],
])('%j leaves only the plus button: %s', (props, isCollapsed) => {
  renderStepper(props);
  expect(screen.queryByTestId('stepper-decrement-button') === null).toBe(isCollapsed);
  expect(screen.getByRole('adjustable', { name: `Stepper, ${props.value}` })).toBeOnTheScreen();
});

it('says its value when the customer has changed it, not when it appears or is loaded', () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mockImplementation(() => {});
  const { rerender } = render(<NumberStepper value={0} />);
  // A change without a touch before it, as when the value is loaded, must stay silent.
  rerender(<NumberStepper value={2} />);
  expect(announce).not.toHaveBeenCalled();

  fireEvent.press(screen.getByRole('button', { name: 'Increment Stepper' }));
  expect(announce).not.toHaveBeenCalled();
  // One press is enough for both changes to be said, also the step back from 3 to 2.
  for (const value of [3, 2]) rerender(<NumberStepper value={value} />);
  expect(announce.mock.calls).toEqual([['3'], ['2']]);
});

// At scale 1 the fixed minimum of the size decides, 40 or 48; at scale 3 the scaled line with its
// borders needs 50 and wins over 40.
it.each([
  [1, 'sm', 40],
  [1, 'lg', 48],
  [3, 'sm', 50],
] as const)('at a font scale of %d, a button of size %s is at least %d high', (fontScale, size, minHeight) => {
  jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(fontScale);
  renderStepper({ value: 1, size });
  // The height is set on the face, the first child inside the pressable. A child can also be a
  // plain string, hence the type check below.
  const face = screen.getByTestId('stepper-increment-button').children[0];
  expect(StyleSheet.flatten(typeof face === 'object' && face.props.style)).toMatchObject({ minHeight });
});
