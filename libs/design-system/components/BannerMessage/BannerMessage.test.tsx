/*
 * Checks both banners through `BannerMessage`, rendered inside the theme provider because colours
 * are compared too. The navigational cases show that the row and its link never compete for a
 * press or for a screen reader's focus. The static cases cover the leading drawing and the name
 * given to the trailing icon.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { VantileThemeProvider } from '../../theme/VantileThemeProvider';
import { BannerMessage } from './BannerMessage';

const renderBanner = (banner: ReactElement) =>
  render(<VantileThemeProvider brand="dunmoric">{banner}</VantileThemeProvider>);

it('is one pressable row when it leads somewhere', () => {
  const onPress = jest.fn();
  renderBanner(
    <BannerMessage type="navigational" variant="benefits" onPress={onPress}>
      Your rewards
    </BannerMessage>,
  );
  const row = screen.getByRole('button', { name: 'Your rewards' });
  // `fireEvent` climbs from the chevron to the nearest press handler, here the row's, so one call
  // shows that pressing the chevron counts as pressing the row.
  fireEvent.press(screen.getByTestId('navigational-banner-message-chevron-icon'));
  expect(onPress).toHaveBeenCalledTimes(1);

  fireEvent(row, 'pressIn');
  expect(row).toHaveStyle({ backgroundColor: '#65B77D' });
});

it('shows a link in place of the chevron and keeps it within reach of screen readers', () => {
  const onPress = jest.fn();
  const onPressLink = jest.fn();
  renderBanner(
    <BannerMessage type="navigational" linkText="See details" onPressLink={onPressLink} onPress={onPress}>
      Your rewards
    </BannerMessage>,
  );
  fireEvent.press(screen.getByRole('link', { name: 'See details' }));
  expect(onPressLink).toHaveBeenCalledTimes(1);
  expect(onPress).not.toHaveBeenCalled();
  expect(screen.queryByTestId('navigational-banner-message-chevron-icon')).toBeNull();
  // With a link the row stops being one element and the text becomes one instead, so that message
  // and link can each be reached.
  expect(screen.getByTestId('navigational-banner-message').props.accessible).toBe(false);
  expect(screen.getByText('Your rewards').props.accessible).toBe(true);
});

it('finds its leading icon among icons and logos', () => {
  renderBanner(<BannerMessage leadingIcon="CircleRewardsFilled24">Free dessert</BannerMessage>);
  expect(screen.getByTestId('static-banner-message-leading-icon', { includeHiddenElements: true })).toBeTruthy();
  renderBanner(<BannerMessage leadingIcon="LoyaltySubmark24">Free dessert</BannerMessage>);
  // `screen` stands for the latest render, so this finds the logo and not the icon of the banner
  // before it.
  expect(screen.getByTestId('static-banner-message-leading-icon', { includeHiddenElements: true })).toBeTruthy();
});

// Without a label of its own the button goes by its alt text, which depends on whether there is a
// handler; a given label wins over both.
it.each([
  [{ icon: 'CloseOutline24' } as const, 'Trailing Icon'],
  [{ icon: 'CloseOutline24', onPress: () => {} } as const, 'Action Icon'],
  [{ icon: 'CloseOutline24', onPress: () => {}, accessibilityLabel: 'Remove code' } as const, 'Remove code'],
])('names its trailing icon: %j', (trailingIcon, name) => {
  renderBanner(<BannerMessage trailingIcon={trailingIcon}>Code applied</BannerMessage>);
  expect(screen.getByRole('button', { name })).toBeOnTheScreen();
});
