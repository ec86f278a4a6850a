import { fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { InlineMessage } from './InlineMessage';

it('ends with its link and leaves closing to its owner', () => {
  const onPress = jest.fn();
  const onPressClose = jest.fn();
  render(
    <InlineMessage link={{ title: 'Change day', onPress }} onPressClose={onPressClose}>
      Your box is late.
    </InlineMessage>,
  );
  expect(screen.getByText('Your box is late. Change day')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('link', { name: 'Change day' }));
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect([onPress, onPressClose].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);

  screen.rerender(<InlineMessage hideCloseButton>Your box is late.</InlineMessage>);
  expect(screen.queryByRole('button')).toBeNull();
  expect(screen.getByText('Your box is late.')).toBeOnTheScreen();
});

it('is read out as soon as it appears, if it has something to announce', () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mockClear();
  render(<InlineMessage announcement="Not saved">The recipe could not be saved.</InlineMessage>);
  expect(announce.mock.calls).toEqual([['Not saved']]);
});
