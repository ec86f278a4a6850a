/*
 * Checks how a value turns into stars, and what the accessibility actions, presses and the static
 * form do.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { RatingButton } from './RatingButton';

const hidden = { includeHiddenElements: true };
/**
 * Relies on the default test ID, which prefixes the ID of each kind of star.
 */
const count = (star: string) => screen.queryAllByTestId(`rating-button-star-${star}`, hidden).length;

// A fraction of any size gives one half star: 3.1 and 3.9 look alike. A value over the total, such
// as 7, fills all five.
it.each([
  [0, [0, 0, 5]],
  [3, [3, 0, 2]],
  [3.1, [3, 1, 1]],
  [3.9, [3, 1, 1]],
  [7, [5, 0, 0]],
])('shows %d as filled, half and empty stars: %j', (value, stars) => {
  render(<RatingButton value={value} />);
  expect([count('filled'), count('half-filled'), count('outline')]).toEqual(stars);
  expect(screen.getByLabelText(`Rating, ${value} of 5 stars`)).toBeTruthy();
});

// Steps are whole but stop at the ends, so 0.5 goes down to 0 and 4.5 up to 5. At an end, and for
// `activate`, there is no call.
it.each([
  [0, 'decrement', undefined],
  [0.5, 'decrement', 0],
  [3.5, 'increment', 4.5],
  [4.5, 'increment', 5],
  [5, 'increment', undefined],
  [3, 'activate', undefined],
])('at %d answers the action %s with %p', (value, actionName, expected) => {
  const onChange = jest.fn();
  render(<RatingButton type="interactive" value={value} onChange={onChange} />);
  fireEvent(screen.getByRole('adjustable'), 'accessibilityAction', { nativeEvent: { actionName } });
  expect(onChange.mock.calls).toEqual(expected === undefined ? [] : [[expected]]);
});

// The value stays 3 throughout, since nothing passes the requested one back.
it('asks for the number of a pressed star, and for none at a reset', () => {
  const onChange = jest.fn();
  render(<RatingButton type="interactive" value={3} onChange={onChange} />);
  expect(screen.getByRole('radio', { name: '3 of 5 stars' })).toBeSelected();

  fireEvent.press(screen.getByRole('radio', { name: '2 of 5 stars' }));
  fireEvent.press(screen.getByRole('button', { name: 'Reset rating' }));
  expect(onChange.mock.calls).toEqual([[2], [0]]);
});

// Even with `onChange` given, the static form offers no controls.
it('only displays in its static form', () => {
  render(<RatingButton value={3} onChange={jest.fn()} />);
  expect(screen.queryByRole('adjustable')).toBeNull();
  expect(screen.queryByRole('radio')).toBeNull();
  expect(screen.queryByTestId('rating-button-reset')).toBeNull();
});
