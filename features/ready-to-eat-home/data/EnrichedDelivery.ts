import type { HomeDeliveryEdgeFragment, HomeDeliveryMenuFragment } from '@graphql';
import type { BenefitDistribution, WalletPromise } from '@libs/network/data/wallet/types';

export type DeliveryNode = NonNullable<HomeDeliveryEdgeFragment['node']>;
export type DeliveryState = DeliveryNode['state'];

export type ProductEdge = NonNullable<HomeDeliveryMenuFragment['products']>['edges'][number];
export type MarketAddonEdge = NonNullable<HomeDeliveryMenuFragment['marketAddons']>['edges'][number];

/** What a delivery's card shows of the menu. */
export interface CardProducts {
  meals: ProductEdge[];
  addons: {
    selectedAddons: ProductEdge[];
    /** Offered while the customer has chosen none. */
    marketAddons: MarketAddonEdge[];
  };
}

/** A coming delivery with all that its card shows. */
export interface EnrichedDelivery extends Omit<DeliveryNode, 'menu'> {
  menu: { products: CardProducts };
  /** Whether the store lists the week: it would open on another one. */
  isInStore: boolean;
  /** What the customer gets cheaper in this week. */
  benefits: BenefitDistribution['deliveries'][number] | null;
  /** All grants of the customer: the same list on every delivery. */
  promises: WalletPromise[] | null;
}
