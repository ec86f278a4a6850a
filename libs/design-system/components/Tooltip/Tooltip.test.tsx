import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { InfoTooltip } from './InfoTooltip';
import { Tooltip } from './Tooltip';

it.each([
  ['press', 'Dismiss tooltip'],
  ['accessibilityTap', 'Dismiss tooltip'],
  ['accessibilityEscape', 'Dismiss tooltip'],
  // That is where the screen reader stands.
  ['accessibilityEscape', 'Sold out, tooltip'],
])('opens at a press on its trigger and closes at a %s on "%s"', (event, target) => {
  render(<Tooltip content="Sold out" trigger={<Text>Why?</Text>} />);
  expect(screen.queryByText('Sold out')).toBeNull();

  fireEvent.press(screen.getByText('Why?'));
  fireEvent.press(screen.getByText('Sold out'));
  expect(screen.getByLabelText('Sold out, tooltip')).toBeOnTheScreen();

  fireEvent(screen.getByLabelText(target), event);
  expect(screen.queryByText('Sold out')).toBeNull();
});

it.each([
  [undefined, '#ffffff'],
  ['light' as const, '#242424'],
])('explains behind an information icon; variant %s', (variant, color) => {
  render(
    <InfoTooltip content="By its sugar" infoIconAccessibilityLabel="About the grade" {...(variant && { variant })} />,
  );
  fireEvent.press(screen.getByLabelText('About the grade'));
  const text = screen.getByTestId('subscribe-add-on-info-tooltip-content');
  expect(StyleSheet.flatten(text.props.style).color).toBe(color);
});
