import type { ShoppableProductDetailsFragment } from '@graphql';
import { createContext, type ReactNode, useContext } from 'react';

/** Whether the week's box can be changed, or is skipped. */
export type DetailsVariant = 'EDIT' | 'PAUSED';

/** Where the customer came from, for events. */
export interface TrackingParams {
  /** The place in the list, from 1. */
  recipePosition?: number;
  widgetName?: string;
  source?: string;
  topLayer?: string;
}

interface DetailsData {
  /** The chosen variation of the product, where there is one. */
  productDetails?: ShoppableProductDetailsFragment;
  variant: DetailsVariant;
  /** The product that was opened, also while a variation of it is shown. */
  id: string;
  planId: string;
  /** The week of the delivery. */
  deliveryId: string;
  subscriptionId: string;
  customerId: string;
  trackingParams: TrackingParams;
}

const outside: DetailsData = {
  productDetails: undefined,
  variant: 'EDIT',
  id: '',
  planId: '',
  deliveryId: '',
  subscriptionId: '',
  customerId: '',
  trackingParams: { recipePosition: 0, widgetName: '' },
};

const DataContext = createContext(outside);

export const DataContextProvider = DataContext.Provider;

/** The product whose details the enclosing screen or drawer shows. */
export const useData = () => useContext(DataContext);

interface Props extends Partial<DetailsData> {
  children?: ReactNode;
}

export const DataProvider = ({
  productDetails,
  variant = outside.variant,
  id = outside.id,
  planId = outside.planId,
  deliveryId = outside.deliveryId,
  subscriptionId = outside.subscriptionId,
  customerId = outside.customerId,
  trackingParams = outside.trackingParams,
  children,
}: Props) => {
  const data = { productDetails, variant, id, planId, deliveryId, subscriptionId, customerId, trackingParams };
  return <DataContextProvider value={data}>{children}</DataContextProvider>;
};
