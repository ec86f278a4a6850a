import { useMutateArtificialDelay, useMutateCountry } from '@app/operations/appConfigMutations';
import { useMutateRefreshAuthToken, useMutateSignIn, useMutateSignOut } from '@app/operations/authMutations';
import { useMutatePlan } from '@app/operations/useMutatePlan';
import { useRefresh } from '@app/operations/useRefresh';
import { DISCOUNT_TYPES, useFormatDiscount } from '@libs/i18n/useFormatDiscount';
import { subscriptionModalActionHandlers } from '@shop/add-on-subscription/subscriptionModalActionHandlers';
import {
  AddonSubscriptionModalType,
  useAddonSubscriptionModal,
} from '@shop/add-on-subscription/useAddonSubscriptionModal';
import { FoodBasedRewardType, isFoodBasedReward } from '@shop/benefits/campaigns';
import { splitProducts } from '@shop/product-listing/splitProducts';
import { useProductListing } from '@shop/product-listing/useProductListing';

/**
 * What a screen may do, in groups, for whoever wants it as a unit. It stands above the features whose members it
 * gathers: no feature imports it, and a group joins it with its feature.
 */
export const AppConfigOperations = { useMutateCountry, useMutateArtificialDelay };
export const AuthOperations = { useMutateRefreshAuthToken, useMutateSignOut, useMutateSignIn };
export const PlanOperations = { useMutatePlan };
export const RefreshOperations = { useRefresh };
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
