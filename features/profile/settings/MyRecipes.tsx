import { useT9n } from '@libs/i18n/useT9n';
import { multiSubscriptionEligible } from '@libs/network/data/customer/subscriptionPredicates';
import { useCustomerSubscriptions } from '@libs/network/data/customer/subscriptions';
import type { CustomerSubscription } from '@libs/network/data/customer/subscriptionTypes';
import { SettingsItem } from '../elements/SettingsItem';
import { openHostScreen } from '../hostEvents';

/** The host's recipes belong to one plan; with several it couldn't tell which. */
const hasSeveralPlans = ({ items = [] }: { items?: CustomerSubscription[] }) =>
  multiSubscriptionEligible(items).length > 1;

const useMyRecipes = () => ({
  isMyRecipesEnabled: !useCustomerSubscriptions({}, { select: hasSeveralPlans }).data,
  navigateToMyRecipes: () => openHostScreen('triggerNavigateToMyRecipes'),
});

export const MyRecipes = () => {
  const { translateRaw } = useT9n('profile');
  const { isMyRecipesEnabled, navigateToMyRecipes } = useMyRecipes();
  if (!isMyRecipesEnabled) return null;

  return (
    <SettingsItem
      leadingIcon="RecipeCardOutline24"
      title={translateRaw('accountSettings.myRecipes', undefined, 'My recipes')}
      onPress={navigateToMyRecipes}
    />
  );
};
