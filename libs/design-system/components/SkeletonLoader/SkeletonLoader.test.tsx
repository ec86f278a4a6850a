/*
 * Checks the flattened style that each shape ends up with, and the rhythm of the sweep. The sweep
 * is read from the animated style of the loader's layer while fake timers move the clock, so the
 * waits in that test build on each other.
 */
import { act, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Dimensions, StyleSheet } from 'react-native';
import type { ReactTestRendererJSON } from 'react-test-renderer';
import { SkeletonLoader } from './SkeletonLoader';

// Props left out test the defaults, such as 24 for a circle. The last row passes a height of 1 and
// expects 16: the shape's own box wins, while the margin gets through.
it.each<[string, ReactElement, object]>([
  ['small square', <SkeletonLoader.Square key="shape" />, { width: 16, height: 16, borderRadius: 4 }],
  ['square', <SkeletonLoader.Square key="shape" size="32" />, { width: 32, borderRadius: 8 }],
  ['big square', <SkeletonLoader.Square key="shape" size="64" />, { height: 64, borderRadius: 12 }],
  ['circle', <SkeletonLoader.Circle key="shape" />, { width: 24, height: 24, borderRadius: 999 }],
  ['banner', <SkeletonLoader.Banner key="shape" size="240" />, { width: '100%', height: 240, borderRadius: 0 }],
  ['headline', <SkeletonLoader.Text key="shape" type="headline-xl" width={139} />, { width: 139, height: 40 }],
  [
    'rectangle whose height is its own',
    <SkeletonLoader.Rectangle key="shape" style={{ height: 1, margin: 4 }} />,
    { height: 16, margin: 4 },
  ],
])('draws a %s', (_, shape, style) => {
  const { toJSON } = render(shape);
  const tree = toJSON();
  expect(StyleSheet.flatten(!Array.isArray(tree) && tree?.props.style)).toMatchObject(style);
});

it('sweeps over the window for a second, rests for one and starts again', () => {
  jest.useFakeTimers();
  render(
    <SkeletonLoader>
      <SkeletonLoader.Rectangle />
    </SkeletonLoader>,
  );
  // Gives the shift in window widths: -1 is one window to the left, 1 is one to the right. It
  // relies on the moving layer being the loader's last child.
  const getShift = () => {
    const loader = screen.toJSON() as ReactTestRendererJSON;
    const layer = loader.children?.at(-1) as ReactTestRendererJSON;
    const [{ translateX }] = layer.props.jestAnimatedStyle.value.transform;
    return translateX / Dimensions.get('window').width;
  };
  const wait = (time: number) => act(() => jest.advanceTimersByTime(time));

  expect(getShift()).toBe(-1);
  wait(500);
  expect(getShift()).toBeCloseTo(0, 0);
  // The clock is now at 1100 ms, past the sweep of one second; at 1900 ms the band still rests,
  // and at 2150 ms the next round has begun on the left.
  wait(600);
  expect(getShift()).toBe(1);
  wait(800);
  expect(getShift()).toBe(1);
  wait(250);
  expect(getShift()).toBeLessThan(0);
  jest.useRealTimers();
});
