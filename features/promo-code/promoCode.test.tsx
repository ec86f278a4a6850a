/*
 * Sends three inputs in a row through one rendered form, so each outcome has to replace the one
 * before.
 */
import { Brand } from '@bridge/brands';
import { renderRoot } from '@simulator/testing/renderRoot';
import { screen } from '@testing-library/react-native';

it('tells whether a code counts, each time that it is sent', async () => {
  const { user } = await renderRoot('RedeemPromoCodeView', { brand: Brand.korvane });
  // Clears the field first, because typing adds to its text. The query throws unless exactly one
  // message is there.
  const send = async (code: string) => {
    await user.clear(screen.getByTestId('promo-code-input'));
    if (code) await user.type(screen.getByTestId('promo-code-input'), code);
    await user.press(screen.getByRole('button', { name: 'Redeem Code' }));
    return screen.getByTestId(/^promo-code-(success|error)-message$/).props.testID;
  };
  // Two blanks count as no code, hence the other message.
  expect(await send('  ')).toBe('promo-code-error-message');
  expect(screen.getByText('Please enter a valid promo code')).toBeOnTheScreen();
  expect(await send('maplejam')).toBe('promo-code-success-message');
  expect(await send('maplejam ')).toBe('promo-code-error-message');
  expect(screen.getByText('Invalid promo code. Please try again.')).toBeOnTheScreen();
});
