import { localStorage } from '@bridge/localStorage';
import { CashCreditModuleFeatureFlagKeys } from '@bridge/remote-config/flagKeys';
import { useFeatureIsEnabled } from '@bridge/remote-config/useFeatureIsEnabled';
import { useSyncExternalStore } from 'react';
import { useCashBalance } from './useCashBalance';

/** Kept on the device, whoever is signed in. */
export const STORAGE_KEY = 'cashCreditSettingsBannerClosedBefore';

const listeners = new Set<() => void>();

const watch = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};
const readWasDismissed = () => localStorage.getBoolean(STORAGE_KEY) ?? false;

const dismissBanner = () => {
  localStorage.set(STORAGE_KEY, true);
  for (const listener of listeners) listener();
};

/** Whether the banner was closed before. The host's storage reports no changes, so `dismissBanner` tells who shows it. */
export const useBannerStorage = () => ({
  wasDismissed: useSyncExternalStore(watch, readWasDismissed),
  dismissBanner,
});

/** While the balance is unknown, the banner doesn't show. */
export const useCashCreditBannerVisibility = () => {
  const isExplained = useFeatureIsEnabled(CashCreditModuleFeatureFlagKeys.CASH_CREDIT_SETTINGS_ONBOARDING);
  const { wasDismissed } = useBannerStorage();
  const { balance = 0, refetch } = useCashBalance();
  return { shouldShow: isExplained && !wasDismissed && balance > 0, refetch };
};
