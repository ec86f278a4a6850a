/*
 * Checks that the nudge shows itself only once it has been placed, and that its ways out reach the
 * owner. A place needs two answers, which the tests give by hand: the trigger's position through a
 * mocked measureInWindow, and the card's size through a layout event.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type HostInstance, Platform, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Nudge } from './Nudge';

const layOut = (testID: string, width: number, height: number) =>
  fireEvent(screen.getByTestId(testID), 'layout', { nativeEvent: { layout: { x: 0, y: 0, width, height } } });

const getStyle = (testID: string) => StyleSheet.flatten(screen.getByTestId(testID).props.style);

const measureInWindow = jest.spyOn(View.prototype as unknown as HostInstance, 'measureInWindow');
// The trigger is 40 by 40 at (20, 300), so its centre is at x = 40 and its lower edge at y = 340.
// Setting this before each test also undoes the silent version that one test puts in.
beforeEach(() => measureInWindow.mockImplementation((answer) => answer(20, 300, 40, 40)));

const renderNudge = (visible: boolean) => (
  <Nudge visible={visible} title="Get it every week" trigger={<Text>Subscribe</Text>} />
);

it('stays invisible until it knows its place, at each opening', () => {
  const { rerender } = render(renderNudge(true));
  expect(getStyle('nudge-content-container')).toMatchObject({ opacity: 0 });

  layOut('nudge-content-container', 288, 120);
  // The card begins 16 below the trigger: 340 + 16 = 356. Centred on x = 40 it would start at 40 -
  // 144 = -104, so it's held at 16 instead. The pointer fills the gap above the card, hence its
  // top of -16.
  expect(getStyle('nudge-content-container')).toMatchObject({ opacity: 1, left: 16, top: 356 });
  expect(getStyle('nudge-pointer')).toMatchObject({ top: -16, left: 16, borderTopColor: 'transparent' });

  act(() => rerender(renderNudge(false)));
  expect(screen.getByText('Subscribe')).toBeOnTheScreen();
  expect(screen.queryByText('Get it every week')).toBeNull();

  // The place found at the first opening must not be reused: the card is invisible again until a
  // new layout event.
  rerender(renderNudge(true));
  expect(getStyle('nudge-content-container')).toMatchObject({ opacity: 0 });
});

it('adds the status bar that Android leaves out of its measuring', () => {
  const platform = jest.replaceProperty(Platform, 'OS', 'android');
  const insets = jest.mocked(useSafeAreaInsets);
  // The mock is shared with the other tests, so its former behaviour is kept here and put back at
  // the end.
  const original = insets.getMockImplementation();
  insets.mockReturnValue({ top: 24, right: 0, bottom: 0, left: 0 });
  render(renderNudge(true));
  layOut('nudge-content-container', 288, 120);
  expect(getStyle('nudge-content-container')).toMatchObject({ left: 16, top: 356 + 24 });
  insets.mockImplementation(original);
  platform.restore();
});

it('stays invisible when its trigger has no place', () => {
  // The callback is never called, so the card's size alone must not make it visible.
  measureInWindow.mockImplementation(() => {});
  render(renderNudge(true));
  layOut('nudge-content-container', 288, 120);
  expect(getStyle('nudge-content-container')).toMatchObject({ opacity: 0 });
});

it('asks to be closed by its scrim and its close button', () => {
  const onDismiss = jest.fn();
  // Nothing turns visible off, so the nudge is still there after the first press and the second
  // way out can be tried too.
  const { rerender } = render(<Nudge visible onDismiss={onDismiss} buttons={[{ title: 'Got it' }]} />);
  fireEvent.press(screen.getByRole('button', { name: 'Dismiss nudge' }));
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(onDismiss).toHaveBeenCalledTimes(2);
  expect(screen.getByRole('button', { name: 'Got it' })).toBeOnTheScreen();
  expect(screen.queryByTestId('nudge-title')).toBeNull();

  rerender(<Nudge visible hideCloseButton />);
  expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
});
