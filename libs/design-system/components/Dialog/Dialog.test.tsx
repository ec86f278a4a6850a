import { fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, Modal, Text, View } from 'react-native';
import { Dialog } from './Dialog';

const buttons = [
  { title: 'Discard', onPress: jest.fn() },
  { title: 'Keep', testID: 'keep' },
];

it('shows only while visible', () => {
  render(<Dialog title="Discard your changes?" />);
  expect(screen.queryByText('Discard your changes?')).toBeNull();
});

it('asks to be closed in every way that there is, and leaves it to its owner', () => {
  const onDismiss = jest.fn();
  render(<Dialog visible title="Discard your changes?" onDismiss={onDismiss} />);

  const scrim = screen.getByRole('button', { name: 'Dismiss dialog' });
  fireEvent.press(scrim);
  fireEvent(scrim, 'accessibilityTap');
  fireEvent(scrim, 'accessibilityEscape');
  fireEvent(screen.getByTestId('dialog-title'), 'accessibilityEscape');
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  screen.UNSAFE_getByType(Modal).props.onRequestClose();

  expect(onDismiss).toHaveBeenCalledTimes(6);
  expect(screen.getByRole('header', { name: 'Discard your changes?' })).toBeOnTheScreen();
});

it('holds its buttons in their order, each with its own properties', () => {
  render(
    <Dialog visible hideCloseButton image={<View />} buttons={buttons}>
      <Text>Any content</Text>
    </Dialog>,
  );

  expect(screen.getAllByRole('button').map(({ props }) => props.accessibilityLabel)).toEqual([
    'Dismiss dialog',
    'Discard',
    'Keep',
  ]);
  fireEvent.press(screen.getByRole('button', { name: 'Discard' }));
  expect(buttons[0]?.onPress).toHaveBeenCalledTimes(1);
  expect(screen.getByTestId('keep')).toBeOnTheScreen();
});

it('moves the screen reader to the title after every layout', () => {
  jest.useFakeTimers();
  const focus = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockImplementation(() => {});
  render(<Dialog visible title="Discard your changes?" />);

  for (const height of [200, 300]) {
    fireEvent(screen.getByTestId('dialog-title'), 'layout', { nativeEvent: { layout: { height } } });
    jest.runAllTimers();
  }

  expect(focus.mock.calls.map(([, event]) => event)).toEqual(['focus', 'focus']);
  jest.useRealTimers();
});
