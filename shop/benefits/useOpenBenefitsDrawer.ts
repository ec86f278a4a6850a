import { type BenefitsActions, handleBenefitsAnswer } from '@bridge/repositories/handleBenefitsAnswer';
import { type BenefitsDrawerScreens, NavigationDataAccess } from '@bridge/repositories/nativeNavigation';
import { renewPrices } from '@libs/network/data/renewPrices';
import { useMutation } from '@tanstack/react-query';
import { useShowCategory } from '../storefront/useShowCategory';

interface Options extends BenefitsActions {
  week: string;
  subscriptionId: string;
  screenName: BenefitsDrawerScreens;
}

/**
 * The host's own drawer with the benefits of a week: `mutate` opens it, and the actions follow what the host answers.
 * Without actions of the caller's own, a category that was picked opens, and what the benefits cost or save is loaded anew.
 */
export const useOpenBenefitsDrawer = ({ week, subscriptionId, screenName, ...actions }: Options) => {
  const showCategory = useShowCategory(week);
  return useMutation({
    mutationFn: () => NavigationDataAccess.events.openBenefitsDrawer({ week, subscriptionId, screenName }),
    onSuccess: (answer) =>
      handleBenefitsAnswer(answer, {
        onNavigateToCategory: showCategory,
        onBenefitsUpdated: () => void renewPrices(),
        ...actions,
      }),
  });
};
