export enum RewardCardType {
  FREE_SHIPPING = 'free-shipping',
  FREE_BREAKFAST = 'free-breakfast',
  FREE_DESSERT = 'free-dessert',
  FREE_SHAKE = 'free-shakes',
  FREE_JUICE = 'free_juice',
  PREMIUM_MEALS = 'premium-meals',
  ADD_ON = 'add-ons',
  BOX_DISCOUNT = 'box-discount',
  ERROR = 'not-loading',
}
