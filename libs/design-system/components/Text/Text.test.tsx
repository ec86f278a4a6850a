/*
 * Checks what `Text` hands to the platform's text: style, role, font scaling and announcements.
 * The looks are compared after the theme has turned token paths into values.
 */
import { render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, StyleSheet } from 'react-native';
import { VantileThemeProvider } from '../../theme/VantileThemeProvider';
import { Text, type TextProps } from './Text';

/**
 * Finds the text by its own test id or the default one. The style is flattened because `Text` may
 * pass an array, in which later entries win.
 */
const renderText = (props: TextProps) => {
  render(
    <VantileThemeProvider brand="dunmoric">
      <Text {...props}>Fresh</Text>
    </VantileThemeProvider>,
  );
  const text = screen.getByTestId(props.testID ?? 'text');
  return { ...text.props, style: StyleSheet.flatten(text.props.style) };
};

// The last row shows that order: the caller's `fontSize` of 99 loses to the type's 16, while
// `textAlign`, which the type doesn't set, stays.
it.each<[TextProps, object]>([
  [{ type: 'headline-lg' }, { fontFamily: 'SonnyCond-Bold', fontSize: 24, lineHeight: 32 }],
  [{ type: 'body-md-bold' }, { fontFamily: 'SourceSans3-Bold', fontSize: 16, lineHeight: 24 }],
  [{ type: 'body-lg' }, { fontFamily: 'SourceSans3-Regular', fontSize: 20, lineHeight: 32 }],
  [{ decoration: 'link' }, { textDecorationLine: 'underline' }],
  [{ decoration: 'strikethrough' }, { textDecorationLine: 'line-through' }],
  [{}, { color: '#242424', textDecorationLine: 'none' }],
  [{ style: { color: 'components.badge.color.foreground' } }, { color: '#ffffff' }],
  [{ style: [{ margin: 4 }, [{ color: '#b30000' }]] }, { color: '#b30000', margin: 4 }],
  [{ style: { fontSize: 99, textAlign: 'center' } }, { fontSize: 16, textAlign: 'center' }],
])('%j looks like %j', (props, style) => {
  expect(renderText(props).style).toMatchObject(style);
});

it('says whether it is a headline and grows at most twofold, unless told otherwise', () => {
  expect(renderText({ type: 'headline-sm' })).toMatchObject({ accessibilityRole: 'header', maxFontSizeMultiplier: 2 });
  expect(renderText({ testID: 'plain' })).toMatchObject({ accessibilityRole: 'text', accessible: true });
  // Role and multiplier are defaults, so the caller's own values replace them.
  expect(renderText({ testID: 'own', accessibilityRole: 'link', maxFontSizeMultiplier: 1 })).toMatchObject({
    accessibilityRole: 'link',
    maxFontSizeMultiplier: 1,
  });
});

it('is read out on iOS, too, where it is a live region', () => {
  // Spying on a method that is already spied on returns the same spy, so its earlier calls are
  // cleared.
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mockClear();
  render(<Text accessibilityLiveRegion="polite">Please enter a valid address</Text>);
  render(<Text>Recipe link</Text>);
  // The whole list of calls is compared, so an announcement of the second text, which is no live
  // region, would fail. No platform is set here; the test counts on running as iOS.
  expect(announce.mock.calls).toEqual([['Please enter a valid address']]);
});
