import type { RefObject } from 'react';
import type { FlatList } from 'react-native';

/** Steps through a list whose items are as wide as the list, from the last to the first and back. */
export const useNavigationFullWidth = <Item>(
  itemWidth: number,
  itemCount: number,
  list: RefObject<FlatList<Item> | null>,
) => {
  const scrollToIndex = (index: number) => {
    if (itemCount === 0) return;
    const offset = ((index + itemCount) % itemCount) * itemWidth;
    list.current?.scrollToOffset({ offset, animated: true });
  };

  return {
    snapToInterval: itemWidth,
    getItemLayout: (_: unknown, index: number) => ({ length: itemWidth, offset: index * itemWidth, index }),
    playNext: (index: number) => scrollToIndex(index + 1),
    playPrev: (index: number) => scrollToIndex(index - 1),
  };
};
