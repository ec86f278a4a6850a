/** The screens as events name them. */
export const SCREEN_NAME = {
  HOME: 'Home',
  STORE: 'Store',
  UPSELL: 'Upsell',
  PROMOTION: 'Promotion',
  PRODUCT_DETAILS: 'ProductDetails',
  CART: 'Cart',
  UNKNOWN: 'UNKNOWN',
  PROFILE: 'Profile',
} as const;

/** What lies over the screen when something happens. */
export const TOP_LAYER = {
  CART: 'Cart',
  NO_POPUP: 'NoPopUp',
  PRODUCT_CUSTOMIZATION: 'ProductCustomization',
  PRODUCT_DETAILS: 'ProductDetails',
} as const;

/** Where a product was opened from. */
export const SOURCE = {
  LIST: 'LIST',
  CAROUSEL: 'CAROUSEL',
  WIDGET: 'WIDGET',
  POPUP: 'POPUP',
  CUSTOMIZATION_DRAWER: 'CUSTOMIZATION_DRAWER',
  RECIPE_PREVIEW: 'RECIPE_PREVIEW',
} as const;

/** Sent in place of a value that is missing. */
export const EMPTY_VALUES = {
  NO_WIDGET: 'no-widget',
  NO_CATEGORY: 'no-category',
  NO_SUBCATEGORY: 'no-subcategory',
  NO_FILTERS: 'no-filters',
} as const;
