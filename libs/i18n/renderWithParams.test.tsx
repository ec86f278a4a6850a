/*
 * Checks how a template and its values become a row of text, and when the template comes back
 * unchanged.
 */
import { render } from '@testing-library/react-native';
import { Text } from 'react-native';
import { renderWithParams } from './renderWithParams';

const show = (template: string, params?: Parameters<typeof renderWithParams>[1]) =>
  render(<Text>{renderWithParams(template, params)}</Text>);

it('puts components into the placeholders of a text, and names where there is no value', () => {
  // React reports list children without keys through `console.error`.
  const log = jest.spyOn(console, 'error');
  // 0 is falsy, so "price" shows as a name; "date" stands only in the plain text, which stays.
  const params = { 'delivery date': <Text>4 March</Text>, price: 0, date: 'never' };
  const screen = show('date: {{ delivery date }}, {{price}}, {{terms}}', params);
  expect(screen.root).toHaveTextContent('date: 4 March, price, terms');
  expect(log).not.toHaveBeenCalled();
});

it('leaves a text without placeholders or without values alone', () => {
  expect(renderWithParams('Placed on {{date}}')).toBe('Placed on {{date}}');
  expect(renderWithParams('Placed', { Placed: 'x' })).toBe('Placed');
});
