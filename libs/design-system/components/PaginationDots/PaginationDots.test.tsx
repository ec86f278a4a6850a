import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { PaginationDots } from './PaginationDots';

const getColors = () =>
  screen
    .getAllByTestId('pagination-dots-dot', { includeHiddenElements: true })
    .map(({ props }) => StyleSheet.flatten(props.style).backgroundColor);

it('fills the active dot, and none when there is no such dot', () => {
  const { rerender } = render(<PaginationDots numberOfDots={3} activeDotIndex={1} />);
  const [first, active, last] = getColors();
  expect(first).toBe(last);
  expect(active).not.toBe(first);

  rerender(<PaginationDots numberOfDots={3} activeDotIndex={3} />);
  expect(getColors()).toEqual([first, first, first]);
});
