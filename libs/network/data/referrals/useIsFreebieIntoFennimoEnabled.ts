import { ReferralsModuleFeatureFlagKeys } from '@bridge/remote-config/flagKeys';
import { useFeatureIsEnabled } from '@bridge/remote-config/useFeatureIsEnabled';

/** Freebies are part of the referral programme, and its banners say so. */
export const useIsFreebieIntoFennimoEnabled = (): boolean =>
  useFeatureIsEnabled(ReferralsModuleFeatureFlagKeys.ENABLE_FREEBIE_INTO_FENNIMO);
