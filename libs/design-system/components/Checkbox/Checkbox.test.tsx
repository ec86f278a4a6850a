/*
 * Checks that the checkbox reports presses but leaves its value to the owner, and that role, state
 * and check mark follow the props. The role differs by platform, so one test replaces
 * `Platform.OS`.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import type { ReactTestRendererJSON } from 'react-test-renderer';
import { Checkbox } from './Checkbox';

// Undoes the replaced platform, so the next test starts with the default one again.
afterEach(() => jest.restoreAllMocks());

it('reports a press and changes only with its owner', () => {
  const onPress = jest.fn();
  const { rerender } = render(<Checkbox label="Garlic bread" onPress={onPress} />);

  fireEvent.press(screen.getByText('Garlic bread'));
  expect(onPress).toHaveBeenCalledTimes(1);
  // Still unchecked after the press, because the owner hasn't passed a new `checked`.
  expect(screen.getByRole('switch', { name: 'Garlic bread', checked: false })).toBeOnTheScreen();
  expect(screen.queryByTestId('checkbox-checkmark', { includeHiddenElements: true })).toBeNull();

  rerender(<Checkbox label="Garlic bread" checked />);
  expect(screen.getByRole('switch', { checked: true })).toBeOnTheScreen();
  expect(screen.getByTestId('checkbox-checkmark', { includeHiddenElements: true })).toBeOnTheScreen();
});

it('takes no press while disabled, and shows what it holds', () => {
  const onPress = jest.fn();
  render(<Checkbox label="Garlic bread" checked disabled onPress={onPress} />);
  fireEvent.press(screen.getByTestId('checkbox'));

  expect(onPress).not.toHaveBeenCalled();
  expect(screen.getByTestId('checkbox')).toBeDisabled();
  // Reads the box as the first child of the rendered root, so this relies on the box being drawn
  // before the label.
  const box = (screen.toJSON() as ReactTestRendererJSON).children?.[0] as ReactTestRendererJSON;
  expect(box.props.style).toMatchObject({ borderColor: 'transparent' });
});

it('is a checkbox on Android', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  // With an empty label no label element is drawn, and the name comes from `accessibilityLabel`
  // instead.
  render(<Checkbox label="" accessibilityLabel="Garlic bread" />);
  expect(screen.getByRole('checkbox', { name: 'Garlic bread' })).toBeOnTheScreen();
  expect(screen.queryByTestId('checkbox-label')).toBeNull();
});
