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

/** The host's storage tells nobody of a change, and the account header follows the banner. */
export const useBannerStorage = () => ({
  wasDismissed: useSyncExternalStore(watch, readWasDismissed),
  dismissBanner,
});

/** Not before the balance is known. */
export const useCashCreditBannerVisibility = () => {
  const isExplained = useFeatureIsEnabled(CashCreditModuleFeatureFlagKeys.CASH_CREDIT_SETTINGS_ONBOARDING);
  const { wasDismissed } = useBannerStorage();
  const { balance = 0, refetch } = useCashBalance();
  return { shouldShow: isExplained && !wasDismissed && balance > 0, refetch };
};
