/*
 * Checks what a button shows and how it answers to presses. Screen readers see the outer element
 * while the colours sit on the face inside it, so the helpers look up each separately:
 * `renderButton` returns the element with the role, and `getFace` and `getLabelColor` read
 * flattened styles from within.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { PixelRatio, StyleSheet } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { VantileThemeProvider } from '../../theme/VantileThemeProvider';
import { Button, type ButtonProps } from './Button';

/**
 * The face is `aria-hidden`, so queries for its content must ask for hidden elements.
 */
const hidden = { includeHiddenElements: true };

const renderButton = (props: Partial<ButtonProps>) => {
  render(
    <VantileThemeProvider brand="dunmoric">
      <Button {...props}>Save</Button>
    </VantileThemeProvider>,
  );
  return screen.getByRole('button', { name: 'Save' });
};

const isHost = ({ type }: ReactTestInstance) => typeof type === 'string';
/**
 * `findAll` begins with the button's own host element, so index 1 is the first one inside it, the
 * face. Another host element wrapped around the face would shift this.
 */
const getFace = () => StyleSheet.flatten(screen.getByTestId('button').findAll(isHost)[1]?.props.style);
const getLabelColor = () => StyleSheet.flatten(screen.getByText('Save', hidden).props.style).color;

// A disabled primary button fades its background and keeps a white label, whereas a disabled
// secondary one fades border and label alike. The ending `66` is 102 of 255, an opacity of 40%.
it.each<[Partial<ButtonProps>, object, string]>([
  [{}, { backgroundColor: '#c10500', borderRadius: 4, paddingVertical: 12 }, '#ffffff'],
  [{ disabled: true, size: 'sm' }, { backgroundColor: '#c1050066', paddingVertical: 8 }, '#ffffff'],
  [{ variant: 'secondary' }, { borderColor: '#c10500', borderWidth: 1 }, '#c10500'],
  [{ variant: 'secondary', disabled: true }, { borderColor: '#c1050066', borderWidth: 1 }, '#c1050066'],
  [{ variant: 'tertiary', appearance: 'negative', loading: true }, { backgroundColor: '#ffccca' }, '#b30000'],
])('%j has its face and label colour', (props, face, color) => {
  renderButton(props);
  expect(getFace()).toMatchObject(face);
  expect(getLabelColor()).toBe(color);
});

it('shows a press while it lasts, unless disabled', () => {
  const button = renderButton({});
  fireEvent(button, 'pressIn');
  expect(getFace().backgroundColor).toBe('#7e0300');
  fireEvent(button, 'pressOut');
  expect(getFace().backgroundColor).toBe('#c10500');
});

it('keeps its label in place while loading and still takes presses', () => {
  // A scale other than 1 is needed to show that the spinner grows with the font; the width of 36
  // expected below holds for 1.5.
  jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(1.5);
  const onPress = jest.fn();
  const button = renderButton({ loading: true, onPress });

  expect(button).toHaveAccessibilityValue({ text: 'Loading' });
  // The label must be transparent and not removed, since it still gives the button its width.
  const [row] = button.findAll((node) => isHost(node) && StyleSheet.flatten(node.props.style)?.opacity === 0);
  expect(row).toHaveTextContent('Save');
  expect(screen.getByTestId('button-spinner-outer-circle', hidden)).toHaveStyle({ width: 36 });
  fireEvent.press(button);
  expect(onPress).toHaveBeenCalledTimes(1);
  jest.restoreAllMocks();
});

it('takes no press while disabled', () => {
  const onPress = jest.fn();
  const button = renderButton({ disabled: true, onPress });
  fireEvent.press(button);
  expect(onPress).not.toHaveBeenCalled();
  expect(button).toBeDisabled();
});
