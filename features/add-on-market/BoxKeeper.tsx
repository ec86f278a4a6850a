import { AddonSubscriptionModal } from '@shop/add-on-subscription/AddonSubscriptionModal';
import { MealSelectionListener } from '@shop/selection/MealSelectionListener';

/** Saves what the customer changes in a week's box, and answers the strips under its add-ons. */
export const BoxKeeper = ({ weekId }: { weekId: string }) => (
  <>
    <MealSelectionListener deliveryId={weekId} />
    <AddonSubscriptionModal week={weekId} />
  </>
);
