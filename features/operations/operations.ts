/*
 * Collects hooks, constants and helpers from several modules into named groups. It adds no
 * behaviour: each group refers to the very functions and values that it imports. Hooks taken from
 * a group still have to follow the rules of hooks.
 */
import {
  useMutateArtificialDelay,
  useMutateCountry,
  useMutatePlan,
  useMutateRefreshAuthToken,
  useMutateSignIn,
  useMutateSignOut,
} from '@app/operations/hostMutations';
import { DISCOUNT_TYPES, useFormatDiscount } from '@libs/i18n/useFormatDiscount';
import { subscriptionModalActionHandlers } from '@shop/add-on-subscription/subscriptionModalActionHandlers';
import {
  AddonSubscriptionModalType,
  useAddonSubscriptionModal,
} from '@shop/add-on-subscription/useAddonSubscriptionModal';
import { FoodBasedRewardType, isFoodBasedReward } from '@shop/benefits/campaigns';
import { splitProducts } from '@shop/product-listing/splitProducts';
import { useProductListing } from '@shop/product-listing/useProductListing';
import { useRefresh } from './useRefresh';

/** What a screen may do, in groups, for code that wants it as a unit. It stands above all features, so none imports it. */
export const AppConfigOperations = { useMutateCountry, useMutateArtificialDelay };
export const AuthOperations = { useMutateRefreshAuthToken, useMutateSignOut, useMutateSignIn };
export const PlanOperations = { useMutatePlan };
/**
 * The refetchFunctions array given to useRefresh should keep its identity between renders, because
 * a new array also gives a new handleRefresh.
 */
export const RefreshOperations = { useRefresh };
/**
 * AddonSubscriptionModalType is imported as a value, not with "import type", because the group
 * holds it at run time.
 */
export const AddonSubscriptionModalOperations = {
  AddonSubscriptionModalType,
  subscriptionModalActionHandlers,
  useAddonSubscriptionModal,
};
export const DiscountsOperations = { DISCOUNT_TYPES, useFormatDiscount };
export const FoodBasedRewardsOperations = { FoodBasedRewardType, isFoodBasedReward };
export const ProductListingOperations = { splitProducts, useProductListing };

export type { ProductListingResult } from '@shop/product-listing/useProductListing';

export { useIsKorvaneFormOnlySubscription } from './useIsKorvaneFormOnlySubscription';
