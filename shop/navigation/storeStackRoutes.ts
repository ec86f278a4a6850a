/**
 * Names the store's screens; the parameter lists and links use these values.
 */
export enum StoreStackRoutes {
  Storefront = 'Storefront',
  ProductDetails = 'ProductDetails',
  Cart = 'Cart',
  Promotion = 'Promotion',
  /** The add-on market. */
  Upsell = 'Upsell',
  OrderConfirmation = 'OrderConfirmation',
}
