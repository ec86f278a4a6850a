/*
 * Checks the font scale and the spoken live regions against React Native's own modules, which are
 * spied on or changed in place. Both leave traces that outlast a test, so spies are restored after
 * each one and the window is put back by hand.
 */
import { act, render, renderHook, screen } from '@testing-library/react-native';
import { AccessibilityInfo, Dimensions, PixelRatio, StyleSheet } from 'react-native';
import { AccessibilityLiveRegionTextAndroid, AccessibilityLiveRegionTextIOS } from './AccessibilityLiveRegionText';
import { accessibilityScale, useFontScale } from './accessibilityScale';

afterEach(() => jest.restoreAllMocks());

// The scale is held between 1 and 2: 0.85 counts as 1 and leaves 24, 1.5 gives 36, and 3 counts as
// 2 and gives 48.
it.each([
  [0.85, 24],
  [1.5, 36],
  [3, 48],
])('at a font scale of %d, 24 becomes %d', (fontScale, expected) => {
  jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(fontScale);
  expect(accessibilityScale(24)).toBe(expected);
});

it('follows the font size that the customer changes while the app is open', () => {
  const window = Dimensions.get('window');
  const { result } = renderHook(useFontScale);
  for (const fontScale of [1, 1.5, 3]) {
    act(() => Dimensions.set({ window: { ...window, fontScale } }));
    expect(result.current).toBe(Math.min(fontScale, 2));
  }
  // Dimensions is shared by the whole test file, so a scale of 3 would otherwise leak into later
  // tests.
  act(() => Dimensions.set({ window }));
});

it('announces a label on iOS when it appears and whenever it changes', () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mockImplementation(() => {});
  const { rerender, toJSON } = render(<AccessibilityLiveRegionTextIOS accessibilityLabel="1" />);
  // The same label again must stay silent: the effect depends on the label, not on the render.
  rerender(<AccessibilityLiveRegionTextIOS accessibilityLabel="1" />);
  rerender(<AccessibilityLiveRegionTextIOS accessibilityLabel="2" />);

  expect(announce.mock.calls).toEqual([['1'], ['2']]);
  expect(toJSON()).toBeNull();
});

it('leaves the announcement to an invisible live region on Android', () => {
  render(<AccessibilityLiveRegionTextAndroid accessibilityLabel="2" />);

  const region = screen.getByLabelText('2');
  expect(region.props).toMatchObject({ accessible: true, accessibilityLiveRegion: 'assertive' });
  expect(StyleSheet.flatten(region.props.style)).toEqual({ position: 'absolute', width: 0, height: 0, opacity: 0 });
});
