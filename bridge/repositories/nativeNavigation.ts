import { sendEvent, withPayload } from '../events';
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

const signal = (event: NavigationEvent) => () => sendEvent(event);

const request =
  <Argument, Answer = unknown>(event: NavigationEvent) =>
  (argument: Argument): Promise<Answer> =>
    sendEvent<Answer>(event, withPayload(argument));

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
    openEditDeliveryDrawer: request<DeliveryReference, DeliveryAnswer>('openEditDeliveryDrawer'),
    openEditDeliveryMainDrawer: request<DeliveryReference, DeliveryAnswer | undefined>('openEditDeliveryMainDrawer'),
    openTrackDeliveryDrawer: request<DeliveryReference & { link: string }>('openTrackDeliveryDrawer'),
    openCookingStepsScreen: request<{ recipeId: string }, { isRated: boolean }>('openCookingStepsScreen'),
    openKorvaneFormWebview: request<{ url: string }>('openKorvaneFormWebview'),
    openStorefrontScreen: request<Record<string, unknown>>('openStorefrontScreen'),
    openBenefitsDrawer: request<DeliveryReference & { screenName: BenefitsDrawerScreens }, BenefitsAnswer | undefined>(
      'openBenefitsDrawer',
    ),
    openPostMealSelectionFlow: request<{ type: MealSelectionDoneType; week: string }>('openPostMealSelectionFlow'),
    unskipDelivery: request<{ week: string }, DeliveryAnswer>('unskipDelivery'),
    openReactivationWebview: (queryParameters: Record<string, string> = {}) =>
      sendEvent(NavigationEvents.openReactivationWebview, withPayload({ queryParameters })),
  },
};
