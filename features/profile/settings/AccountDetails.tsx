import { useT9n } from '@libs/i18n/useT9n';
import { multiSubscriptionEligible } from '@libs/network/data/customer/subscriptionPredicates';
import { useCustomerSubscriptions } from '@libs/network/data/customer/subscriptions';
import type { CustomerSubscription } from '@libs/network/data/customer/subscriptionTypes';
import { Section } from '../elements/Section';
import { SettingsItem } from '../elements/SettingsItem';
import { openHostScreen } from '../hostEvents';
import { Benefits } from './Benefits';
import { useHasSubscription } from './useHasSubscription';
import { WebsiteItem } from './WebsiteItem';

const MyProfile = () => {
  const { translateRaw } = useT9n('main');
  return (
    <SettingsItem
      leadingIcon="ProfileOutline24"
      title={translateRaw('myProfile')}
      accessibilityHint={translateRaw('myProfileHint')}
      onPress={() => openHostScreen('openMyProfile')}
    />
  );
};

/** The host's recipes belong to one plan; with several it couldn't tell which. */
const hasSeveralPlans = ({ items = [] }: { items?: CustomerSubscription[] }) =>
  multiSubscriptionEligible(items).length > 1;

const useMyRecipes = () => ({
  isMyRecipesEnabled: !useCustomerSubscriptions({}, { select: hasSeveralPlans }).data,
  navigateToMyRecipes: () => openHostScreen('triggerNavigateToMyRecipes'),
});

const MyRecipes = () => {
  const { translateRaw } = useT9n('profile');
  const { isMyRecipesEnabled, navigateToMyRecipes } = useMyRecipes();
  if (!isMyRecipesEnabled) return null;

  return (
    <SettingsItem
      leadingIcon="RecipeCardOutline24"
      title={translateRaw('accountSettings.myRecipes')}
      onPress={navigateToMyRecipes}
    />
  );
};

const OrderHistory = () => {
  const { translateRaw } = useT9n('profile');
  if (!useHasSubscription()) return null;

  return (
    <WebsiteItem
      leadingIcon="DocumentOutline24"
      title={translateRaw('accountSettings.orderHistory')}
      page="order_history"
    />
  );
};

export const AccountDetails = () => (
  <Section>
    <MyProfile />
    <Benefits />
    <MyRecipes />
    <OrderHistory />
  </Section>
);
