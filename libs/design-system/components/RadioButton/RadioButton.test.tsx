/*
 * Checks that the dot is coloured by selection alone, and which role and state each native
 * platform announces.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Platform, StyleSheet } from 'react-native';
import { RadioButton } from './RadioButton';

// Puts `Platform.OS` back, so a replaced platform does not leak into later tests.
afterEach(() => jest.restoreAllMocks());

/**
 * The dot lies inside an `aria-hidden` ring, so the query must include hidden elements.
 */
const getDotColor = () =>
  StyleSheet.flatten(screen.getByTestId('radio-button-dot', { includeHiddenElements: true }).props.style)
    .backgroundColor;

it('fills its circle only while selected', () => {
  const { rerender } = render(<RadioButton label="Two people" />);
  expect(getDotColor()).toBeUndefined();
  rerender(<RadioButton label="Two people" selected />);
  expect(getDotColor()).toBeDefined();
});

it.each([
  ['ios', 'switch', { checked: true }],
  ['android', 'radio', { selected: true }],
] as const)('on %s is a %s, %j, that reports a press', (system, role, state) => {
  // Must precede the render, which reads the platform to choose the role.
  jest.replaceProperty(Platform, 'OS', system);
  const onPress = jest.fn();
  const { rerender } = render(<RadioButton label="Two people" selected onPress={onPress} />);
  fireEvent.press(screen.getByRole(role, { name: 'Two people', ...state }));
  expect(onPress).toHaveBeenCalledTimes(1);

  // The count stays at one: a disabled button reports nothing.
  rerender(<RadioButton label="Two people" selected disabled onPress={onPress} />);
  fireEvent.press(screen.getByRole(role, { ...state, disabled: true }));
  expect(onPress).toHaveBeenCalledTimes(1);
});
