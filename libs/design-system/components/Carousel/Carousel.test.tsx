/*
 * Checks the carousel's arithmetic and the props it hands to its list, without real scrolling.
 * Items are 100 wide, and a gap of 8 makes them 108 apart.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { Carousel } from './Carousel';
import { getItemIndex } from './pagingList';

const carousel = {
  data: ['Gnocchi', 'Ramen', 'Curry'],
  renderItem: ({ item }: { item: string }) => <Text>{item}</Text>,
  itemWidth: 100,
};

// The switch happens at half the distance: 53 / 108 is just under 0.5 and rounds to 0, while 54 /
// 108 is exactly 0.5 and rounds up to 1.
it.each([
  [53, 0],
  [54, 1],
  [216, 2],
])('at an offset of %d, item %d of those 108 apart is active', (offset, index) => {
  expect(getItemIndex(offset, 108)).toBe(index);
});

it('snaps from item to item with the gap between them, whatever gap the caller styles', () => {
  render(<Carousel {...carousel} itemGap="global.spacing.xs" contentContainerStyle={{ gap: 99, padding: 4 }} />);

  const { props } = screen.getByTestId('carousel');
  expect(props.snapToInterval).toBe(108);
  // The third item starts after two steps of 108, at 216. Its length is 100, as the gap isn't part
  // of the item.
  expect(props.getItemLayout(null, 2)).toEqual({ length: 100, offset: 216, index: 2 });
  // The caller's gap of 99 gives way to the 8 used for snapping; the padding is kept.
  expect(StyleSheet.flatten(props.contentContainerStyle)).toEqual({ gap: 8, padding: 4 });
});

it('reports nothing at first, and the current item to a new listener', () => {
  const [first, second] = [jest.fn(), jest.fn()];
  const { rerender } = render(<Carousel {...carousel} onSwipe={first} />);
  rerender(<Carousel {...carousel} onSwipe={second} />);

  // The first listener was there on mount, which isn't reported. The second arrives as a new
  // function, so it is told the current index 0.
  expect(first).not.toHaveBeenCalled();
  expect(second.mock.calls).toEqual([[0]]);
});

it('has a dot for each item, or none', () => {
  const hidden = { includeHiddenElements: true };
  const { rerender } = render(<Carousel {...carousel} />);
  expect(screen.getAllByTestId('carousel-pagination-dots-dot', hidden)).toHaveLength(3);
  rerender(<Carousel {...carousel} hidePaginationDots />);
  expect(screen.queryByTestId('carousel-pagination-dots', hidden)).toBeNull();
});
