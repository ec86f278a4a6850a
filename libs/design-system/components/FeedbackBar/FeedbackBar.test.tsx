import { fireEvent, render, screen } from '@testing-library/react-native';
import { FeedbackBar } from './FeedbackBar';

it('has a button for its action and one to close it, or none', () => {
  const onPress = jest.fn();
  render(
    <FeedbackBar icon="CircleInfoOutline24" button={{ title: 'Try again', variant: 'secondary', onPress }}>
      Not saved
    </FeedbackBar>,
  );
  const button = screen.getByRole('button', { name: 'Try again' });
  expect(button).toHaveStyle({ alignSelf: 'center' });
  expect(button.props.testID).toBe('feedback-bar-button');
  fireEvent.press(button);
  expect(onPress).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));

  screen.rerender(<FeedbackBar hideCloseButton>Saved</FeedbackBar>);
  expect(screen.queryByRole('button')).toBeNull();
});
