import { StoreModuleFeatureFlagKeys } from '@bridge/remote-config/flagKeys';
import { useFeatureIsEnabled } from '@bridge/remote-config/useFeatureIsEnabled';
import { CategoryHeader } from '../categories/CategoryHeader';

/** What stands above the first product, and scrolls away with it. */
export const StorefrontListHeader = () =>
  useFeatureIsEnabled(StoreModuleFeatureFlagKeys.QLMB_STOREFRONT_DESELECT_MEALS_CTA) ? <CategoryHeader /> : null;
