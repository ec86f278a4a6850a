/*
 * Checks the three kinds of cards by the flattened styles and accessibility roles they end up
 * with. Each test renders inside a theme provider, because the expected values, such as a padding
 * of 16, are resolved tokens of one brand. Presses are simulated on the element found by its role,
 * which also proves that the role is there.
 */
import { fireEvent, render as renderPlain, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Platform, StyleSheet, Text } from 'react-native';
import { VantileThemeProvider } from '../../theme/VantileThemeProvider';
import { Card } from './Card';

/**
 * The wrapper also stays in place for `rerender`, so later renders in a test keep the same theme.
 */
const render = (element: ReactElement) =>
  renderPlain(element, {
    wrapper: ({ children }) => <VantileThemeProvider brand="tovalo">{children}</VantileThemeProvider>,
  });

/**
 * Flattening merges the style array from left to right, so a later entry wins just as it does on
 * screen.
 */
const getStyle = (testID: string) => StyleSheet.flatten(screen.getByTestId(testID).props.style);

// Also puts back `Platform.OS` after a test has replaced it.
afterEach(() => jest.restoreAllMocks());

it('keeps its own look under a caller style that adds only layout', () => {
  // Colour, padding and radius of the caller lose because the card's styles come after them. The
  // margin survives because the card sets none.
  render(<Card style={{ backgroundColor: 'red', padding: 99, borderRadius: 99, margin: 4 }} />);
  expect(getStyle('card-static')).toMatchObject({
    backgroundColor: '#ffffff',
    padding: 16,
    borderRadius: 12,
    margin: 4,
    elevation: 4,
  });
});

it('draws what each variant asks for and nothing else', () => {
  render(
    <>
      <Card testID="benefits" variant="benefits" />
      <Card testID="marketing" variant="marketing" />
      <Card testID="outlined" variant="outlined" padding="dense" />
    </>,
  );
  expect(getStyle('benefits')).toMatchObject({ borderTopLeftRadius: 32, borderTopRightRadius: 0 });
  // The exact list of keys proves that no border or shadow slips in. It also depends on the order
  // in which the styles are merged: base first, background last.
  expect(Object.keys(getStyle('marketing'))).toEqual(['borderRadius', 'padding', 'backgroundColor']);
  expect(getStyle('outlined')).toMatchObject({ borderWidth: 1, padding: 8 });
});

it('is one button that looks pressed only while it is pressed', () => {
  const onPress = jest.fn();
  render(<Card.Navigational variant="benefits" accessibilityLabel="Offer" onPress={onPress} />);
  const atRest = getStyle('card-navigational').backgroundColor;
  const button = screen.getByRole('button', { name: 'Offer' });

  // `pressIn` and `pressOut` are fired by themselves, since the pressed look hangs on these two
  // events and not on `onPress`.
  fireEvent(button, 'pressIn');
  expect(getStyle('card-navigational').backgroundColor).not.toBe(atRest);
  fireEvent(button, 'pressOut');
  expect(getStyle('card-navigational').backgroundColor).toBe(atRest);

  fireEvent.press(button);
  expect(onPress).toHaveBeenCalledTimes(1);
});

it('ignores presses while disabled', () => {
  const onPress = jest.fn();
  render(<Card.Navigational disabled onPress={onPress} />);
  fireEvent.press(screen.getByRole('button', { disabled: true }));
  expect(onPress).not.toHaveBeenCalled();
});

it.each([
  ['ios', 'switch'],
  ['android', 'checkbox'],
] as const)('tells %s that it is a %s and whether it is checked', (os, role) => {
  jest.replaceProperty(Platform, 'OS', os);
  render(
    <Card.Selectable selected disabled>
      <Text>Dessert</Text>
    </Card.Selectable>,
  );
  expect(screen.getByRole(role, { checked: true, disabled: true })).toHaveTextContent('Dessert');
});

it('shows its check mark while selected, unless that is hidden', () => {
  // The check mark sits in an `aria-hidden` view. Without this option the queries would skip it,
  // and the checks for null would pass even with the mark drawn.
  const hidden = { includeHiddenElements: true };
  const { rerender } = render(<Card.Selectable selected disabled />);
  expect(screen.getByTestId('card-selectable-selected-icon', hidden)).toBeTruthy();

  rerender(<Card.Selectable selected hideSelectedIcon />);
  expect(screen.queryByTestId('card-selectable-selected-icon', hidden)).toBeNull();

  rerender(<Card.Selectable />);
  expect(screen.queryByTestId('card-selectable-selected-icon', hidden)).toBeNull();
});

it('stays see-through when transparent, whatever its state', () => {
  // Selected and disabled at once, so a background from either state would show up. The radius of
  // 12 shows that the base styles still apply.
  render(<Card.Selectable variant="transparent" selected disabled />);
  expect(getStyle('card-selectable')).toMatchObject({ backgroundColor: '#ffffff00', borderRadius: 12 });
});
