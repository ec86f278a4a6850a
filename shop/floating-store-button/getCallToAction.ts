import type { TranslationParams } from '@libs/i18n/translations';
import { StoreStackRoutes } from '../navigation/storeStackRoutes';
import { askForMeals } from '../selection/useMealSelectionInfo';
import type { FloatingStoreButtonScreen } from './useFloatingStoreButtonConfiguration';

interface Situation {
  screen: FloatingStoreButtonScreen;
  isSkippedWeek: boolean;
  isBelowMinimum: boolean;
  mealsNeededToReachMinimum: number;
  /** The add-on market comes next. */
  isUpsellNext: boolean;
  isReadyToEat: boolean;
  /** Something came into the box or left it since the customer came to this screen. */
  hasItemCountChanged: boolean;
}

interface CallToAction {
  key: string;
  params?: TranslationParams;
}

const CONTINUE = { key: 'store.autosave.top-bar-second-step-button' };
const DONE = { key: 'store.autosave.top-bar-goto-menu-button' };
const SKIP = { key: 'store.skip-button-short' };
const UNSKIP = { key: 'store.delivery.skipped.unskip-week' };
const REVIEW_ORDER = { key: 'store.editableOrderSummary.floatingButton.review-order' };

/** The text that tells the customer what comes next. */
export const getCallToAction = (situation: Situation): CallToAction => {
  const { screen, isReadyToEat, hasItemCountChanged } = situation;
  if (situation.isSkippedWeek) return UNSKIP;
  if (situation.isBelowMinimum) return askForMeals(situation.mealsNeededToReachMinimum);
  switch (screen) {
    case StoreStackRoutes.ProductDetails:
      return CONTINUE;
    case StoreStackRoutes.Upsell:
      if (isReadyToEat) return REVIEW_ORDER;
      return hasItemCountChanged ? DONE : SKIP;
    default:
      return situation.isUpsellNext ? CONTINUE : DONE;
  }
};
