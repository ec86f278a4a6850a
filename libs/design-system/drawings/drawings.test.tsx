import { readFileSync } from 'node:fs';
import { render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Path, Svg } from 'react-native-svg';
import type { DrawingProps } from './Drawing';
import { icons } from './icons';
import { flags, logos } from './pictures';

const loadPathKit = () =>
  require('pathkit-wasm')({ wasmBinary: readFileSync(require.resolve('pathkit-wasm/bin/pathkit.wasm')) });

it('draws every name: something to see, and nothing of it cut off', async () => {
  const PathKit = await loadPathKit();
  const drawings: Record<string, ComponentType<DrawingProps>> = { ...icons, ...flags, ...logos };

  const faults = Object.entries(drawings).filter(([, Drawing]) => {
    const { UNSAFE_getAllByType, UNSAFE_getByType } = render(<Drawing />);
    const whole = PathKit.NewPath();
    for (const { props } of UNSAFE_getAllByType(Path)) {
      const path = PathKit.FromSVGString(props.d);
      const line = { width: props.strokeWidth, cap: PathKit.StrokeCap.ROUND, join: PathKit.StrokeJoin.ROUND };
      whole.addPath(props.stroke ? path.stroke(line) : path);
    }
    const { fLeft, fTop, fRight, fBottom } = whole.computeTightBounds();
    const cutOff = Math.min(fLeft, fTop) < -0.01 || Math.max(fRight, fBottom) > 24.01;
    const empty = Math.max(fRight - fLeft, fBottom - fTop) < 10;
    return cutOff || empty || UNSAFE_getByType(Svg).props.viewBox !== '0 0 24 24';
  });

  expect(faults.map(([name]) => name)).toEqual([]);
});

it('takes its size from the name and its colour, style and label from the caller', () => {
  const { StarFilled40: Star } = icons;
  render(<Star color="#b30000" accessible accessibilityLabel="Rated" style={[{ margin: 4 }]} testID="star" />);

  expect(screen.getByRole('image', { name: 'Rated' })).toBe(screen.getByTestId('star'));
  expect(screen.getByTestId('star')).toHaveStyle({ width: 40, height: 40, margin: 4 });
  expect(screen.UNSAFE_getByType(Path).props.fill).toBe('#b30000');
});

it('keeps one component for a name, and none for a name that is not there', () => {
  expect(icons.StarFilled40).toBe(icons.StarFilled40);
  expect('LoyaltySubmark24' in icons).toBe(false);
  expect((icons as Record<string, unknown>).LoyaltySubmark24).toBeUndefined();
});
