/*
 * Checks how a row's type reaches its checkbox, what a paused row shows and which children the row
 * refuses. The rows are drawn through one helper that supplies a valid tooltip.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Text } from '../Text/Text';
import { SubscribeAddOn } from './SubscribeAddOn';

/**
 * The checkbox and the pause icon sit in an `aria-hidden` box, so queries must be told to look
 * there.
 */
const hidden = { includeHiddenElements: true };
/**
 * The props come after the tooltip and can take it away again, as the failure test does with
 * undefined.
 */
const renderRow = (props: Partial<ComponentProps<typeof SubscribeAddOn>>) =>
  render(<SubscribeAddOn label="Every week" infoTooltip={<SubscribeAddOn.InfoTooltip content="Info" />} {...props} />);

it.each([
  ['unselected', { checked: false, disabled: false }],
  ['selected', { checked: true, disabled: false }],
  ['disabled', { checked: false, disabled: true }],
] as const)(
  'shows "%s" in its checkbox, with and without a nudge, and takes presses',
  (type, { checked, disabled }) => {
    const onPressCheckbox = jest.fn();
    const nudge = <SubscribeAddOn.CheckboxNudge testID="nudge" />;
    // Runs each state through the plain checkbox and through the nudge's own, whose test id is
    // built from the nudge's.
    for (const [checkboxNudge, testID] of [
      [undefined, 'subscribe-add-on-checkbox'],
      [nudge, 'nudge-checkbox'],
    ] as const) {
      const { unmount } = renderRow({ type, checkboxNudge, onPressCheckbox });
      const checkbox = screen.getByTestId(testID, hidden);
      expect(checkbox.props.accessibilityState).toMatchObject({ checked, disabled });
      fireEvent.press(screen.getByLabelText('Every week'));
      // Clears the row away, so that the next round finds only one with this label.
      unmount();
    }
    // One press for each of the two rounds: a disabled row reports its presses as well.
    expect(onPressCheckbox).toHaveBeenCalledTimes(2);
  },
);

it('shows a pause icon in place of checkbox and nudge', () => {
  renderRow({ type: 'paused', checkboxNudge: <SubscribeAddOn.CheckboxNudge testID="nudge" /> });
  expect(screen.getByTestId('subscribe-add-on-pause-icon', hidden)).toBeTruthy();
  expect(screen.queryByTestId('nudge', hidden)).toBeNull();
});

it.each([
  ['without its tooltip', { infoTooltip: undefined }, 'SubscribeAddOn only accepts SubscribeAddOn.InfoTooltip.'],
  [
    'with another nudge',
    { checkboxNudge: <Text>!</Text> },
    'SubscribeAddOn only accepts SubscribeAddOn.CheckboxNudge.',
  ],
])('fails %s', (_, props, message) => {
  // React logs errors thrown while rendering; this keeps the expected ones out of the output.
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  expect(() => renderRow(props)).toThrow(message);
  // No row surrounds the nudge here, so the context is undefined and its hook throws.
  expect(() => render(<SubscribeAddOn.CheckboxNudge />)).toThrow(
    'SubscribeAddOn components must be used within <SubscribeAddOn />',
  );
  jest.restoreAllMocks();
});
