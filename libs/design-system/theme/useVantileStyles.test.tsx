/*
 * Runs the style hook, the theme provider and the styled component together against real brand
 * themes. The hook tests go through a small harness that can change the brand between renders of
 * one mounted hook, which is what shows when resolved styles are kept and when they are made anew.
 * The component tests render a plain view and compare its flattened style.
 */
import { render, renderHook, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { createVantileStyledComponent } from './createVantileStyledComponent';
import { createStylesConfig, type StylesConfig } from './stylesConfig';
import { themeMap } from './themeMap';
import { useVantileStyles } from './useVantileStyles';
import { useVantileTheme, VantileThemeProvider } from './VantileThemeProvider';

/**
 * The wrapper reads `brand` from this closure at each render, so a new value takes effect only
 * with the rerender that follows it. The hook stays mounted meanwhile and keeps its memoised
 * styles.
 */
const renderInBrand = <Result,>(useResult: () => Result, initial?: string) => {
  let brand = initial;
  const wrapper = ({ children }: { children: ReactNode }) => (
    <VantileThemeProvider brand={brand}>{children}</VantileThemeProvider>
  );
  const hook = renderHook(useResult, { wrapper });
  return {
    ...hook,
    switchTo: (next: string) => {
      brand = next;
      hook.rerender(undefined);
    },
  };
};

describe('useVantileStyles', () => {
  it('resolves token paths, functions and records, and hands literals on', () => {
    const config = createStylesConfig({
      box: {
        padding: 'global.spacing.sm2',
        paddingTop: 'components.accordion.spacing.header.padding',
        color: 'alias.color.neutral.foreground.default',
        // A function can calculate with tokens, which a path cannot: `xs` is 8 here, so the margin
        // becomes -8.
        marginTop: (theme) => -theme.global.spacing.xs,
        opacity: 'global.opacity.0',
        shadowOffset: { width: 'global.shadow.md.shadowOffset.width', height: 'global.shadow.md.shadowOffset.height' },
        transform: [{ scale: 1.5 }],
        width: '100%',
        flexDirection: 'row',
        height: 48,
      },
    });

    // The opacity token is 0 and must survive as a number, so the lookup may fall back to the path
    // only on null or undefined. `100%` and `row` name nothing in the theme and come back
    // unchanged, as does the transform, because arrays are not searched for paths.
    expect(renderInBrand(() => useVantileStyles(config), 'dunmoric').result.current.box).toEqual({
      padding: 16,
      paddingTop: 8,
      color: '#242424',
      marginTop: -8,
      opacity: 0,
      shadowOffset: { width: 0, height: 2 },
      transform: [{ scale: 1.5 }],
      width: '100%',
      flexDirection: 'row',
      height: 48,
    });
  });

  it('leaves a path that the theme lacks as it is', () => {
    // The cast is needed because the types reject a path that does not exist.
    const config = { box: { padding: 'global.spacing.huge' } } as unknown as StylesConfig<'box'>;
    expect(renderInBrand(() => useVantileStyles(config)).result.current.box.padding).toBe('global.spacing.huge');
  });

  it('keeps resolved styles over a change of brand until a dependency changes', () => {
    const config = createStylesConfig({ title: { fontFamily: 'global.fontFamily.headline' } });
    // Read by the hook at each render, so it stands in for a component property that the styles
    // depend on.
    let isNested = false;
    const { result, switchTo } = renderInBrand(
      () => ({
        lasting: useVantileStyles(config).title.fontFamily,
        keyed: useVantileStyles(config, [isNested]).title.fontFamily,
        theme: useVantileTheme().global.fontFamily.headline,
      }),
      'brannoc',
    );
    const brannoc = 'Cubano-Normal';
    const korvane = 'RationalText-SemiBold';
    expect(result.current).toEqual({ lasting: brannoc, keyed: brannoc, theme: brannoc });

    switchTo('korvane');
    // Only the theme itself has moved on: `[]` and `[false]` are the same dependencies as before.
    expect(result.current).toEqual({ lasting: brannoc, keyed: brannoc, theme: korvane });

    isNested = true;
    // The brand is the same as in the last step, so this is a mere rerender. `[false]` has become
    // `[true]`, and `keyed` catches up with the theme, while `lasting` has no dependency that
    // could change.
    switchTo('korvane');
    expect(result.current).toEqual({ lasting: brannoc, keyed: korvane, theme: korvane });
  });
});

describe('VantileThemeProvider', () => {
  // An unknown brand name and a missing one both end at the default theme. The check is on
  // identity, so a copy of the theme would fail.
  it.each([
    ['korvane', themeMap.korvane],
    ['jub', themeMap.vantile],
    [undefined, themeMap.vantile],
  ])('gives brand %s its theme', (brand, theme) => {
    expect(renderInBrand(useVantileTheme, brand).result.current).toBe(theme);
  });

  it('is not needed for the default theme', () => {
    expect(renderHook(useVantileTheme).result.current).toBe(themeMap.vantile);
  });
});

describe('createVantileStyledComponent', () => {
  const StyledView = createVantileStyledComponent(View);
  const base = { height: 10, opacity: 1 };

  // In the third case the flags stand in the opposite order to their styles, which shows that the
  // order of the styles decides. In the last, `contentContainerStyle` ends in `Style` but has no
  // `contentContainer` flag beside it, so it must not count as a state.
  it.each([
    ['an inactive state', { pressed: false, pressedStyle: { opacity: 0.5 } }, base],
    ['an active state', { pressed: true, pressedStyle: { opacity: 0.5 } }, { height: 10, opacity: 0.5 }],
    [
      'two active states, of which the later wins',
      { pressedStyle: { opacity: 0.5 }, disabledStyle: { opacity: 0.2 }, disabled: true, pressed: true },
      { height: 10, opacity: 0.2 },
    ],
    ['a style without a flag', { contentContainerStyle: { opacity: 0.5 } }, base],
  ])('lays state styles over the base style: %s', (_, states, expected) => {
    const ref = jest.fn();
    // The base style is a nested list with a null in it, which has to be flattened before the
    // comparison can hold.
    render(<StyledView testID="box" fRef={ref} style={[{ height: 10 }, [null, { opacity: 1 }]]} {...states} />);

    expect(screen.getByTestId('box').props.style).toEqual(expected);
    expect(ref).toHaveBeenCalledWith(expect.anything());
  });
});
