import { type BenefitsActions, handleBenefitsAnswer } from '@bridge/repositories/handleBenefitsAnswer';
import { type BenefitsDrawerScreens, NavigationDataAccess } from '@bridge/repositories/nativeNavigation';
import { useMutation } from '@tanstack/react-query';

interface Options extends BenefitsActions {
  week: string;
  subscriptionId: string;
  screenName: BenefitsDrawerScreens;
}

/** The host's own drawer with the benefits of a week: `mutate` opens it, and the actions follow what the host answers. */
export const useOpenBenefitsDrawer = ({ week, subscriptionId, screenName, ...actions }: Options) =>
  useMutation({
    mutationFn: () => NavigationDataAccess.events.openBenefitsDrawer({ week, subscriptionId, screenName }),
    onSuccess: (answer) => handleBenefitsAnswer(answer, actions),
  });
