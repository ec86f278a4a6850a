/*
 * Drives toasts through the real store with fake timers, in two roots mounted at once. A test
 * shows a toast, moves the clock and reads the store's title to learn whether it is still up. The
 * store outlives a test, but mounting the hosts clears the toast that the one before left.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { Toast } from './Toast';
import { type ToastMessage, useToastStore } from './toastStore';

const { showToast, setAnchorRef } = useToastStore.getState();

const show = (toast: Partial<ToastMessage>) => act(() => showToast({ id: 'test', variant: 'success', ...toast }));
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const getTitle = () => useToastStore.getState().activeToast?.title;
/**
 * Both roots draw the toast, so there are two matches; tapping one is enough, since hiding goes
 * through the shared store.
 */
const tap = () => fireEvent.press(screen.getAllByTestId('toast-touchable-opacity')[0] as never);

beforeEach(() => {
  jest.useFakeTimers();
  // Two roots, each with a host of its own for the one toast.
  render(
    <NavigationContainer>
      <Toast />
      <Toast />
    </NavigationContainer>,
  );
});

afterEach(() => jest.useRealTimers());

it('gives a newer toast its full time, whatever the earlier one was about to do', async () => {
  show({ title: 'first', duration: 1000 });
  // 1000 ms shown plus 290 of the 300 ms fade: the second toast comes 10 ms before the first would
  // be cleared.
  await wait(1290);
  show({ title: 'second', duration: 1000 });
  await wait(990);
  expect(getTitle()).toBe('second');
  // Now 1390 ms after the second came up, past its 1000 ms and the fade of 300.
  await wait(400);
  expect(getTitle()).toBeUndefined();
});

it('goes at a tap, unless it stays by itself or has an action', async () => {
  show({ title: 'plain' });
  tap();
  await wait(400);
  expect(getTitle()).toBeUndefined();

  show({ title: 'with an action', action: { label: 'Undo' } });
  tap();
  await wait(400);
  expect(getTitle()).toBe('with an action');
  fireEvent.press(screen.getAllByText('Undo')[0] as never);
  await wait(400);
  expect(getTitle()).toBeUndefined();

  show({ title: 'staying', autoHide: false });
  tap();
  // Twice the default duration of 5000 ms.
  await wait(10_000);
  expect(getTitle()).toBe('staying');
});

it('ends when another screen comes up, not when its own has loaded', () => {
  const comeUp = (screenKey: string) => act(() => setAnchorRef({ current: {} as never }, screenKey));
  show({ title: 'applied' });
  // Each call brings a new anchor object, so it is the equal key that keeps the toast the second
  // time.
  comeUp('store');
  comeUp('store');
  expect(getTitle()).toBe('applied');
  comeUp('cart');
  expect(getTitle()).toBeUndefined();
});

it('is read out once, however many roots show it', () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mockClear();
  show({ title: 'Not saved', description: 'Try again' });
  expect(announce.mock.calls).toEqual([['Not saved. Try again']]);
});
