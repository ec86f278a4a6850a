import { openInHost, withPayload } from '../events';
import { NATIVE_NAVIGATION_RESULT_QUERY_KEY } from './keys';

export enum EditDeliveryResult {
  DeliverySkipped = 'DeliverySkipped',
  DeliveryUnskipped = 'DeliveryUnskipped',
  DeliveryResized = 'DeliveryResized',
  DeliveryDonated = 'DeliveryDonated',
  ChooseMeals = 'ChooseMeals',
  DeliveryRescheduled = 'DeliveryRescheduled',
  Cancelled = 'Cancelled',
}

export enum BenefitsDrawerResult {
  DeliveryUnskipped = 'DeliveryUnskipped',
  NavigateToCategory = 'NavigateToCategory',
  DrawerClosed = 'DrawerClosed',
  BenefitsUpdated = 'BenefitsUpdated',
}

export enum BenefitsDrawerScreens {
  Cart = 'CART',
  BrowseCategoryDetails = 'CATEGORY_DETAILS',
  CrossSelling = 'CROSS_SELLING',
  LoyaltyJourney = 'Loyalty Journey',
  StoreFront = 'STOREFRONT',
  Home = 'Home',
  Upsell = 'Upsell',
}

export enum MealSelectionDoneType {
  MealKitDone = 'MealKitDone',
  ReadyToEatDone = 'ReadyToEatDone',
}

export interface DeliveryAnswer {
  result: EditDeliveryResult;
  /** The change concerns that one week only; told by the delivery drawer of the cart. */
  isOneOff?: boolean;
}

export interface BenefitsAnswer {
  result: BenefitsDrawerResult;
  categoryId?: string;
  subcategoryId?: string;
}

interface DeliveryReference {
  subscriptionId: string;
  week: string;
}

const NavigationEvents = {
  closeCountrySelection: 'closeCountrySelection',
  openEditDeliveryDrawer: 'openEditDeliveryDrawer',
  openEditDeliveryMainDrawer: 'openEditDeliveryMainDrawer',
  openTrackDeliveryDrawer: 'openTrackDeliveryDrawer',
  openCookingStepsScreen: 'openCookingStepsScreen',
  openPastDeliveriesScreen: 'openPastDeliveriesScreen',
  openKorvaneFormWebview: 'openKorvaneFormWebview',
  openStorefrontScreen: 'openStorefrontScreen',
  openBenefitsDrawer: 'openBenefitsDrawer',
  openRateTab: 'openRateTab',
  openRafTab: 'openRafTab',
  openPostMealSelectionFlow: 'openPostMealSelectionFlow',
  openNotificationsTab: 'openNotificationsTab',
  unskipDelivery: 'unskipDelivery',
  openReactivationWebview: 'openReactivationWebview',
} as const;

type NavigationEvent = keyof typeof NavigationEvents;

const signal = (event: NavigationEvent) => () => openInHost(event);

const request =
  <Argument, Answer = unknown>(event: NavigationEvent) =>
  (argument: Argument): Promise<Answer> =>
    openInHost<Answer>(event, withPayload(argument));

/** A result that no screen knows changes nothing: without a word, the host's engineers would take the answer for lost. */
const requestChange =
  <Argument>(event: NavigationEvent) =>
  async (argument: Argument): Promise<DeliveryAnswer> => {
    const answer = await openInHost<DeliveryAnswer>(event, withPayload(argument));
    if (answer && !Object.values(EditDeliveryResult).includes(answer.result)) {
      console.error(`[HostBridge] The answer to ${event} has no result that the layer knows:`, answer);
    }
    return answer;
  };

/** Each opens one of the host's own screens and settles once the customer is done with it. */
export const NavigationDataAccess = {
  repositoryKey: NATIVE_NAVIGATION_RESULT_QUERY_KEY,
  events: {
    NavigationEvents,
    closeCountrySelection: signal('closeCountrySelection'),
    openPastDeliveriesScreen: signal('openPastDeliveriesScreen'),
    openRateTab: signal('openRateTab'),
    openRafTab: signal('openRafTab'),
    openNotificationsTab: signal('openNotificationsTab'),
    openEditDeliveryDrawer: requestChange<DeliveryReference>('openEditDeliveryDrawer'),
    openEditDeliveryMainDrawer: requestChange<DeliveryReference>('openEditDeliveryMainDrawer'),
    openTrackDeliveryDrawer: request<DeliveryReference & { link: string }>('openTrackDeliveryDrawer'),
    openCookingStepsScreen: request<{ recipeId: string }, { isRated: boolean }>('openCookingStepsScreen'),
    openKorvaneFormWebview: request<{ url: string }>('openKorvaneFormWebview'),
    openStorefrontScreen: request<Record<string, unknown>>('openStorefrontScreen'),
    openBenefitsDrawer: request<DeliveryReference & { screenName: BenefitsDrawerScreens }, BenefitsAnswer | undefined>(
      'openBenefitsDrawer',
    ),
    openPostMealSelectionFlow: request<{ type: MealSelectionDoneType; week: string }>('openPostMealSelectionFlow'),
    unskipDelivery: requestChange<{ week: string }>('unskipDelivery'),
    openReactivationWebview: (queryParameters: Record<string, string> = {}) =>
      openInHost(NavigationEvents.openReactivationWebview, withPayload({ queryParameters })),
  },
};
