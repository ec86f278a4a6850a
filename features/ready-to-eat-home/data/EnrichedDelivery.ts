import type { HomeDeliveryEdgeFragment, HomeDeliveryMenuFragment } from '@graphql';
import type { BenefitDistribution, WalletPromise } from '@libs/network/data/wallet/types';

export type DeliveryNode = NonNullable<HomeDeliveryEdgeFragment['node']>;
export type DeliveryState = DeliveryNode['state'];

export type ProductEdge = NonNullable<HomeDeliveryMenuFragment['products']>['edges'][number];
export type MarketAddonEdge = NonNullable<HomeDeliveryMenuFragment['marketAddons']>['edges'][number];

/** The products of a delivery's card. */
export interface CardProducts {
  meals: ProductEdge[];
  addons: {
    selectedAddons: ProductEdge[];
    /** Suggestions, for a customer who has chosen no add-ons. */
    marketAddons: MarketAddonEdge[];
  };
}

/** A delivery with the products and benefits of its card. */
export interface EnrichedDelivery extends Omit<DeliveryNode, 'menu'> {
  menu: { products: CardProducts };
  /** Whether the store lists this week. If not, no button may lead there: the store would open on another week. */
  isInStore: boolean;
  /** The customer's benefits in this week. */
  benefits: BenefitDistribution['deliveries'][number] | null;
  /** All benefits that the customer was promised: the same list on every delivery. */
  promises: WalletPromise[] | null;
}
