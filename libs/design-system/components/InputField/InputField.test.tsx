/*
 * Checks where the label stands, when the placeholder shows, which colours a condition gives and
 * what can be edited. The fields are rendered without a theme provider, and the expected sizes and
 * colours are read from the vantile theme, so they follow its tokens. The label moves by an
 * animation, so its style is read through a helper that first runs the fake clock.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { StyleSheet } from 'react-native';
import { getAnimatedStyle } from 'react-native-reanimated';
import { findToken } from '../../theme/resolveStyles';
import { themeMap } from '../../theme/themeMap';
import type { TextFieldHandle } from '../TextField/TextField';
import { InputField } from './InputField';

const theme = themeMap.vantile;
const { color } = theme.components.inputField;
const { bodyM, bodyXs } = theme.global.fontSize.body;

// getLabelStyle moves the clock by hand, which needs fake timers; the real ones come back after
// each test.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const getInput = () => screen.getByTestId('input-field');
const getStyle = (testID: string) => StyleSheet.flatten(screen.getByTestId(testID).props.style);
/**
 * Runs the clock 300 ms on before reading, so that the label's animation has come to its end. The
 * text is found more than once, also among hidden elements, and the second match is the one whose
 * animated style is read.
 */
const getLabelStyle = () => {
  act(() => jest.advanceTimersByTime(300));
  const [, label] = screen.getAllByText('Promo code', { includeHiddenElements: true });
  return getAnimatedStyle(label as never) as Record<string, unknown>;
};

// No value is given, so the field keeps the typed text itself: after 'FRESH' the label stays small
// through the blur, until clear() on the ref lets it down. The calls expected at the end hold
// 'FRESH' alone, so clearing through the ref must not report to onChangeText.
it('floats its label while in focus and for as long as there is typed text', () => {
  const ref = createRef<TextFieldHandle>();
  const onChangeText = jest.fn();
  const field = <InputField ref={ref} label="Promo code" placeholder="GREENS" onChangeText={onChangeText} />;
  const { rerender } = render(field);
  expect(getLabelStyle()).toMatchObject({ fontSize: bodyM });
  expect(getInput().props.placeholder).toBeUndefined();

  fireEvent(getInput(), 'focus');
  expect(getLabelStyle()).toMatchObject({ fontSize: bodyXs });
  expect(getInput().props.placeholder).toBe('GREENS');

  fireEvent.changeText(getInput(), 'FRESH');
  fireEvent(getInput(), 'blur');
  expect(getLabelStyle()).toMatchObject({ fontSize: bodyXs });

  act(() => ref.current?.clear());
  rerender(<InputField ref={ref} label="Promo code" state="negative" />);
  expect(getLabelStyle()).toMatchObject({ fontSize: bodyM });
  expect(onChangeText.mock.calls).toEqual([['FRESH']]);
});

it('floats its label over the text that its owner gives it', () => {
  const { rerender } = render(<InputField label="Promo code" value="GREENS" />);
  expect(getLabelStyle()).toMatchObject({ fontSize: bodyXs });

  // The owner's value counts over what was typed: 'GREEN' is entered, yet the empty value lets the
  // label down.
  fireEvent.changeText(getInput(), 'GREEN');
  rerender(<InputField label="Promo code" value="" />);
  expect(getLabelStyle()).toMatchObject({ fontSize: bodyM });
});

it('shows its placeholder only in focus, also without a label', () => {
  render(<InputField placeholder="GREENS" />);
  expect(getInput().props.placeholder).toBeUndefined();
  fireEvent(getInput(), 'focus');
  expect(getInput().props.placeholder).toBe('GREENS');
});

it('tells its owner of the focus that it also needs itself', () => {
  const onFocus = jest.fn();
  render(<InputField label="Promo code" onFocus={onFocus} />);
  fireEvent(getInput(), 'focus');
  expect(onFocus).toHaveBeenCalledTimes(1);
  expect(getLabelStyle()).toMatchObject({ fontSize: bodyXs });
});

// Conditions can come together, and the rows fix which one wins: disabled over negative, and
// readOnly over disabled, except that the icon keeps its disabled colour.
it.each([
  [{}, { border: color.border.default, text: color.text.default, hint: color.hint.default, icon: color.icon.default }],
  [
    { state: 'negative' },
    {
      border: color.border.negative.default,
      text: color.text.default,
      hint: color.hint.negative.default,
      icon: color.icon.negative.default,
    },
  ],
  [
    { disabled: true, state: 'negative' },
    { border: color.border.disabled, text: color.text.disabled, hint: color.hint.disabled, icon: color.icon.disabled },
  ],
  [
    { disabled: true, readOnly: true },
    { border: color.border.readOnly, text: color.text.readOnly, hint: color.hint.readOnly, icon: color.icon.disabled },
  ],
] as const)('with %j takes the colours of that condition', (props, expected) => {
  // The icon is a function that is given a token path, not a finished colour, so findToken looks
  // the path up in the theme before the comparison.
  const drawIcon = jest.fn((_: { color: string }) => null);
  render(<InputField {...props} hintText="Hint" negativeText="Error" trailingIcon={drawIcon} />);

  expect({
    border: getStyle('input-field-container').borderColor,
    text: getStyle('input-field').color,
    hint: getStyle('input-field-hint-error-text').color,
    icon: findToken(theme, drawIcon.mock.lastCall?.[0].color ?? ''),
  }).toEqual(expected);
  // Both texts are passed, and the hint is the one expected in each condition, the negative one
  // too.
  expect(screen.getByTestId('input-field-hint-error-text')).toHaveTextContent('Hint');
});

it.each([{ disabled: true }, { readOnly: true }])('with %j can be read but not edited', (props) => {
  const onChangeText = jest.fn();
  render(<InputField {...props} label="Promo code" value="GREENS" onChangeText={onChangeText} />);
  fireEvent.changeText(screen.getByLabelText('Promo code'), 'FRESH');
  expect(onChangeText).not.toHaveBeenCalled();
  expect(getInput()).toBeDisabled();
});
