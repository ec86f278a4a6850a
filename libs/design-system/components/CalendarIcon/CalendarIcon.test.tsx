/*
 * Checks the texts, the spoken label and the crossing out of the date tile. Each date case
 * compares what is shown with what is said.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { CalendarIcon } from './CalendarIcon';

const hidden = { includeHiddenElements: true };
/**
 * No real layout happens in these tests, so the tile's size is sent by hand.
 */
const layout = { nativeEvent: { layout: { width: 64, height: 64, x: 0, y: 0 } } };
type Props = Partial<ComponentProps<typeof CalendarIcon>>;

// Half past midnight UTC on the 6th is still the 5th in America, and 23:30 on the 5th is already
// the 6th in much of Europe; the UTC day is expected in both cases. `xx-XX` has no entry and falls
// back to English.
it.each<[string, Props, string, string]>([
  ['2024-03-05T12:00:00Z', {}, 'TUE05MAR', 'Tuesday 5th March, Active'],
  // Late evening or early morning somewhere else.
  ['2024-03-06T00:30:00Z', {}, 'WED06MAR', 'Wednesday 6th March, Active'],
  ['2024-03-05T23:30:00Z', { variant: 'skipped' }, 'TUE05MAR', 'Tuesday 5th March, Skipped'],
  ['2024-01-01T12:00:00Z', { locale: 'de-AT' }, 'MO.01JÄN.', 'Montag 1. Jänner, Active'],
  ['2024-01-01T12:00:00Z', { locale: 'fr-CA' }, 'LUN.01JANV.', 'lundi 1er janvier, Active'],
  ['2024-01-01T12:00:00Z', { locale: 'xx-XX' }, 'MON01JAN', 'Monday 1st January, Active'],
])('shows and speaks the UTC day of %s with %j', (date, props, shown, spoken) => {
  render(<CalendarIcon date={new Date(date)} {...props} />);
  expect(screen.getByLabelText(spoken)).toHaveTextContent(shown);
});

it('is crossed out when skipped or disabled, once it knows its size', () => {
  const date = new Date('2024-03-05');
  const { rerender } = render(<CalendarIcon date={date} variant="skipped" />);
  expect(screen.queryByTestId('calendar-icon-diagonal', hidden)).toBeNull();

  fireEvent(screen.getByTestId('calendar-icon'), 'layout', layout);
  expect(screen.getByTestId('calendar-icon-diagonal', hidden)).toBeTruthy();

  // The measured size outlasts the rerender, so it is the variant alone that removes the strokes
  // here.
  rerender(<CalendarIcon date={date} variant="pastDeliveries" />);
  expect(screen.queryByTestId('calendar-icon-diagonal', hidden)).toBeNull();

  rerender(<CalendarIcon date={date} variant="pastDeliveries" disabled accessibilityHint="Opens the delivery" />);
  expect(screen.getByTestId('calendar-icon-diagonal', hidden)).toBeTruthy();
  // A disabled tile gets no label, even when a hint is passed.
  expect(screen.getByTestId('calendar-icon').props).not.toHaveProperty('accessibilityLabel');
});
