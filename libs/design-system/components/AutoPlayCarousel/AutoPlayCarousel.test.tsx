/*
 * Checks when the carousel moves and where to, using fake timers and a spy in place of the list's
 * scrolling. As the spy moves nothing, the active index changes only when a test sends a scroll
 * event itself.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { AccessibilityInfo, FlatList, Text } from 'react-native';
import { AutoPlayCarousel } from './AutoPlayCarousel';

const WIDTH = 300;
/**
 * Stubbed on the prototype, so it catches the calls of whichever list instance is rendered.
 */
const scrollToOffset = jest.spyOn(FlatList.prototype, 'scrollToOffset').mockImplementation(() => {});

beforeEach(() => {
  jest.useFakeTimers();
  scrollToOffset.mockClear();
});
afterEach(() => jest.useRealTimers());

const renderCarousel = (props: Partial<ComponentProps<typeof AutoPlayCarousel<string>>> = {}) => {
  const data = ['Gnocchi', 'Ramen', 'Curry'];
  render(<AutoPlayCarousel data={data} renderItem={({ item }) => <Text>{item}</Text>} {...props} />);
  // Layout never happens by itself in a test; without this event the items would keep the window's
  // width and the offsets would not be multiples of 300.
  fireEvent(screen.getByTestId('carousel-app-container'), 'layout', { nativeEvent: { layout: { width: WIDTH } } });
};

/**
 * Index 2 becomes an x of 600, as if the list had come to show the third item.
 */
const scrollTo = (index: number) =>
  fireEvent.scroll(screen.getByTestId('carousel-app'), {
    nativeEvent: { contentOffset: { x: index * WIDTH, y: 0 }, contentSize: {}, layoutMeasurement: {} },
  });
const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
const getOffsets = () => scrollToOffset.mock.calls.map(([{ offset }]) => offset);

it('moves on by itself after each full interval and starts over after the last item', () => {
  renderCarousel();
  wait(4499);
  expect(getOffsets()).toEqual([]);
  wait(1);
  expect(getOffsets()).toEqual([WIDTH]);

  scrollTo(2);
  // From index 2 the next one is (3 + 3) % 3 = 0, hence the offset 0.
  wait(4500);
  expect(getOffsets()).toEqual([WIDTH, 0]);
});

it('stands still while paused, except for the arrows', () => {
  renderCarousel();
  fireEvent.press(screen.getByRole('button', { name: 'Pause autoplay' }));
  // Back from index 0 gives (-1 + 3) % 3 = 2, so the offset is 600.
  fireEvent.press(screen.getByRole('button', { name: 'Previous' }));
  wait(20_000);
  expect(getOffsets()).toEqual([2 * WIDTH]);

  fireEvent.press(screen.getByRole('button', { name: 'Start autoplay' }));
  wait(4500);
  // No scroll event followed the arrow, so the index is still 0 and autoplay goes to 300, not on
  // from 600.
  expect(getOffsets()).toEqual([2 * WIDTH, WIDTH]);
});

it('does not play by itself while a screen reader is on, until told to', async () => {
  jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled').mockResolvedValueOnce(true);
  renderCarousel();
  // Lets the promised screen reader answer arrive and render before the clock moves.
  await act(async () => undefined);
  wait(20_000);
  expect(getOffsets()).toEqual([]);

  fireEvent.press(screen.getByRole('button', { name: 'Start autoplay' }));
  wait(4500);
  expect(getOffsets()).toEqual([WIDTH]);
});

// Each wait of 900 stays under the 1000 interval, so one missed restart would add an offset. The
// swipe ends at index 0, where it began, and thus tests the explicit restart rather than one
// caused by a new index.
it('counts anew after an arrow, the end of a swipe and a new item', () => {
  renderCarousel({ showPlayPause: false, autoPlayIntervalMs: 1000 });
  const end = { nativeEvent: { contentOffset: { x: 0, y: 0 } } };
  wait(900);
  fireEvent.press(screen.getByRole('button', { name: 'Next' }));
  wait(900);
  fireEvent(screen.getByTestId('carousel-app'), 'momentumScrollEnd', end);
  wait(900);
  scrollTo(1);
  wait(900);
  expect(getOffsets()).toEqual([WIDTH]);
  expect(screen.queryByTestId('carousel-app-play-pause')).toBeNull();
});

it('does nothing without items', () => {
  renderCarousel({ data: [] });
  fireEvent.press(screen.getByRole('button', { name: 'Next' }));
  wait(4500);
  expect(getOffsets()).toEqual([]);
});
