import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Divider } from './Divider';

it.each([
  [
    <Divider key="horizontal" style={{ height: 9, opacity: 0.5 }} />,
    { borderTopWidth: 1, borderLeftWidth: 0, width: '100%', height: 0, marginVertical: 0, opacity: 0.5 },
  ],
  [
    <Divider key="vertical" variant="vertical" spacing="global.spacing.sm2" />,
    { borderTopWidth: 0, borderLeftWidth: 1, width: 0, height: '100%', marginVertical: 0, marginHorizontal: 16 },
  ],
])('is a line with room on both sides: $key', (divider, style) => {
  render(divider);
  expect(StyleSheet.flatten(screen.getByTestId('divider').props.style)).toMatchObject(style);
});
