export const ANALYTICS_EVENTS = {
  SWITCH_BRAND_VARIATION: 'Navigation_SwitchBrandVariation',
  ADDONS_CTA_CLICK: 'SelectMeals_AddonsCTAClick',
  DELIVERY_STATUS_CLICK: 'DeliveryTracking_StatusClick',
  UNPAUSE_SUBMIT: 'Unpause_Submit',
  RATE_MEALS_CTA_CLICK: 'SelectMeals_RateMealsCTAClick',
  CHANGE_MEALS_CTA_CLICK: 'SelectMeals_ChangeMealsCTAClick',
  HOMEPAGE_DISPLAY: 'Landing_HomepageDisplay',
  ORDER_CARD_DISPLAY: 'Landing_OrderCardDisplay',
} as const;

export const EVENT_CATEGORY = {
  CHOOSE_ADDONS: 'ChooseAddons',
  DELIVERY_TRACKING: 'DeliveryTracking',
  UNPAUSE_SUBMIT: 'unpauseSubmit',
  REVIEW_MEALS: 'reviewMeals',
  CHANGE_MEALS: 'changeMeals',
  LANDING: 'landing',
  WEEKLY_ORDER_CARD: 'weeklyOrderCard',
} as const;

/** The names that the home uses in its events. The other shopping screens have those in `shop/analytics`. */
export const SCREEN_NAME = { DELIVERIES: 'My Deliveries', HOME: 'Home' } as const;
