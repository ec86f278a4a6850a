import type {
  CategoryFragment,
  DeliveryFragment,
  FilterFragment,
  GetStoreInitialDataQuery,
  ShoppableProductCardFragment,
} from '@graphql';
import { findFirstPlan, findFirstPlanItem } from './findFirstPlan';

export interface ProcessedInitialStoreData {
  processedDeliveryList: DeliveryFragment[];
  processedCategoryList: CategoryFragment[];
  processedFilterList: FilterFragment[];
  processedProductsForSelectedDelivery: ShoppableProductCardFragment[];
  planId: string;
}

type Response = GetStoreInitialDataQuery | undefined;

const isGiven = <T>(value: T | null | undefined): value is T => value !== null && value !== undefined;

const findMenu = (response: Response) => findFirstPlanItem(response)?.selectedDelivery?.edges[0]?.node?.menu;

/** The weeks that the customer can still do something about. */
export const extractDeliveryList = (response: Response): DeliveryFragment[] =>
  (findFirstPlanItem(response)?.deliveries?.edges ?? [])
    .map(({ node }) => node)
    .filter(isGiven)
    .filter(({ isPostCutOff }) => !isPostCutOff);

/** Sorting comes first among the filters. */
export const extractFilterList = (response: Response): FilterFragment[] => {
  const menu = findMenu(response);
  return [menu?.sorting, menu?.filters].flat().filter(isGiven);
};

export const extractInitialStoreData = (response: Response): ProcessedInitialStoreData => {
  const menu = findMenu(response);
  return {
    processedDeliveryList: extractDeliveryList(response),
    processedCategoryList: menu?.categories ?? [],
    processedFilterList: extractFilterList(response),
    processedProductsForSelectedDelivery: (menu?.products?.edges ?? []).map(({ node }) => node).filter(isGiven),
    planId: findFirstPlan(response)?.id ?? '',
  };
};
