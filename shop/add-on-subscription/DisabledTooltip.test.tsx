import { DisabledReason } from '@graphql';
import { NumberStepper } from '@libs/design-system';
import { TranslationContext } from '@libs/i18n/translations';
import { NavigationRouteContext } from '@react-navigation/native';
import { render, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { StoreCategory } from '../storefront/StoreCategory';
import { useStorefrontStore } from '../storefront/useStorefrontStore';
import { DisabledTooltip } from './DisabledTooltip';

const { ItemAddonModular, ItemAddonTypeMaxLimitReached } = DisabledReason;
const MODULAR = 'This product can only be modified together with the main recipe';
const wines = { id: 'wines', name: 'Wines', itemCount: 14 };
const market: StoreCategory = { id: 'market', name: 'Market', itemCount: 112, subcategories: [wines] };

it.each([
  ['a control that works', { disabled: false, reason: ItemAddonModular }, null],
  ['one that waits for a save', { disabled: true }, null],
  ['one that the server refuses', { disabled: true, reason: ItemAddonModular }, MODULAR],
])('explains only a control that the gateway refuses: %s', async (_, props, text) => {
  render(
    <DisabledTooltip {...props}>
      <Text>More</Text>
    </DisabledTooltip>,
  );
  await userEvent.press(screen.getByText('More'));
  expect(screen.queryByTestId('disabled-tooltip-content')?.props.children ?? null).toBe(text);
});

it('keeps the minus of a stepper reachable for screen readers while its plus is disabled, and gives the reason as a hint', () => {
  render(
    <DisabledTooltip disabled reason={ItemAddonModular} hasWorkingControls>
      <NumberStepper value={2} disabledIncrement />
    </DisabledTooltip>,
  );
  expect(screen.getByTestId('disabled-tooltip-trigger').props.accessible).toBe(false);
  expect(screen.getByRole('adjustable')).toHaveProp('accessibilityHint', MODULAR);
});

const NAMED = 'features.ProductCard.tooltip-warning.reached-max-units-type: Wines';
const UNNAMED = 'features.ProductCard.tooltip-warning.reached-max-units-kind: undefined';

it.each([
  ['in its subcategory', 'Storefront', wines, NAMED],
  ['in the whole market', 'Storefront', undefined, UNNAMED],
  ['in the cart, whatever the store shows', 'Cart', wines, UNNAMED],
])('names the kind of add-on that is full %s', async (_, name, subcategory, text) => {
  useStorefrontStore.getState().setSelectedCategory(market, subcategory);
  render(
    <TranslationContext value={() => ({ translateRaw: (key, params) => `${key}: ${params?.category}` })}>
      <NavigationRouteContext value={{ key: name, name }}>
        <DisabledTooltip disabled reason={ItemAddonTypeMaxLimitReached}>
          <Text>More</Text>
        </DisabledTooltip>
      </NavigationRouteContext>
    </TranslationContext>,
  );
  await userEvent.press(screen.getByText('More'));
  expect(screen.getByText(text)).toBeOnTheScreen();
});
