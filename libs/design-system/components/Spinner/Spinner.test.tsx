/*
 * Checks the spinner's diameter under font scaling, its announcements and its endless turn. Fake
 * timers are set up for each test, so time moves only when a test advances it.
 */
import { act, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, PixelRatio } from 'react-native';
import { Spinner } from './Spinner';

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

// The large size is 64: a scale of 1.5 gives 96, but 3 gives 128 and not 192, as growth stops at
// double.
it.each([
  [1.5, 96],
  [3, 128],
])('grows with a font scale of %d when asked', (fontScale, width) => {
  jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(fontScale);
  render(<Spinner size="lg" allowAccessibilityScaling />);
  expect(screen.getByTestId('spinner-outer-circle')).toHaveStyle({ width, height: width });
  screen.rerender(<Spinner size="lg" />);
  expect(screen.getByTestId('spinner-outer-circle')).toHaveStyle({ width: 64 });
});

it('says that it loads, once for each label', () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mockClear();
  render(<Spinner />);
  screen.rerender(<Spinner size="lg" />);
  screen.rerender(<Spinner accessibilityLabel="Saving" />);
  // Three renders make two announcements, because a new size leaves the label as it was.
  expect(announce.mock.calls).toEqual([['Loading'], ['Saving']]);
});

it('turns without end', () => {
  render(<Spinner />);
  const getAngle = () =>
    Number.parseFloat(screen.getByTestId('spinner-outer-circle').props.jestAnimatedStyle.value.transform[0].rotate);
  const turnFor = (duration: number) => act(() => jest.advanceTimersByTime(duration));

  turnFor(500);
  const angle = getAngle();
  // The turn eases in, so a quarter of its 2000 ms covers only an eighth of the circle: 2 × 0.25²
  // × 360 = 45 degrees.
  expect(Math.abs(angle - 45)).toBeLessThan(10);
  // Another 2000 ms is one full round, which leads back to the same angle.
  turnFor(2000);
  expect(Math.abs(getAngle() - angle)).toBeLessThan(10);
});
