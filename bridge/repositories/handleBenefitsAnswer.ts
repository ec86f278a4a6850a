import { type BenefitsAnswer, BenefitsDrawerResult } from './nativeNavigation';

/** What a widget does after the customer has been in the host's benefits drawer. */
export interface BenefitsActions {
  onDeliveryUnskipped?: () => void;
  onNavigateToCategory?: (categoryId?: string, subcategoryId?: string) => void;
  onDrawerClosed?: () => void;
  onBenefitsUpdated?: () => void;
  /** Last, whatever the answer was. */
  onSuccess?: (answer?: BenefitsAnswer) => void;
}

export const handleBenefitsAnswer = (answer: BenefitsAnswer | null | undefined, actions: BenefitsActions): void => {
  if (answer) followAnswer(answer, actions);
  else {
    console.log('Benefits drawer returned undefined result');
    actions.onDrawerClosed?.();
  }
  actions.onSuccess?.(answer ?? undefined);
};

const followAnswer = ({ result, categoryId, subcategoryId }: BenefitsAnswer, actions: BenefitsActions) => {
  switch (result) {
    case BenefitsDrawerResult.DeliveryUnskipped:
      console.log('Delivery was unskipped');
      return actions.onDeliveryUnskipped?.();
    case BenefitsDrawerResult.NavigateToCategory:
      console.log('Category ID:', categoryId);
      console.log('Subcategory ID:', subcategoryId);
      return actions.onNavigateToCategory?.(categoryId, subcategoryId);
    case BenefitsDrawerResult.DrawerClosed:
      console.log('Benefits drawer was closed');
      return actions.onDrawerClosed?.();
    case BenefitsDrawerResult.BenefitsUpdated:
      console.log('Benefits were updated');
      return actions.onBenefitsUpdated?.();
    default:
      console.log('Unknown benefits drawer result received');
  }
};
