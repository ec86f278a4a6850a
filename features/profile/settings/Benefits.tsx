import { BenefitsModuleFeatureFlagKeys } from '@bridge/remote-config/flagKeys';
import { useFeatureIsEnabled } from '@bridge/remote-config/useFeatureIsEnabled';
import { Badge } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { accessibleAndNonCancelled, isProgramSubscription } from '@libs/network/data/customer/subscriptionPredicates';
import { useCustomerSubscriptions } from '@libs/network/data/customer/subscriptions';
import type { CustomerSubscription } from '@libs/network/data/customer/subscriptionTypes';
import { SettingsItem } from '../elements/SettingsItem';
import { openHostScreen } from '../hostEvents';

/** The wallet holds the benefits of one running plan; programmes have none. */
const hasWallet = ({ items = [] }: { items?: CustomerSubscription[] }) =>
  items.length === 1 && accessibleAndNonCancelled(items).length === 1 && !items.some(isProgramSubscription);

const useIsStandaloneWalletEnabled = () => useFeatureIsEnabled(BenefitsModuleFeatureFlagKeys.STANDALONE_WALLET);

const useBenefits = () => {
  const isWalletEnabled = useIsStandaloneWalletEnabled();
  const { data: isEligible = false } = useCustomerSubscriptions({}, { select: hasWallet });
  return {
    isEnabled: isEligible && isWalletEnabled,
    navigateToBenefits: () => openHostScreen('triggerNavigateToBenefits'),
  };
};

export const Benefits = () => {
  const { translateRaw } = useT9n('profile');
  const { isEnabled, navigateToBenefits } = useBenefits();
  if (!isEnabled) return null;

  const title = translateRaw('settings.wallet.title');
  const hint = translateRaw('Navigate to benefits screen');
  return (
    <SettingsItem
      leadingIcon="CirclePercentageOutline24"
      title={title}
      label={
        <Badge
          size="xs"
          variant="negative"
          content={translateRaw('settings.wallet.badge')}
          accessibilityHint={translateRaw('New benefits notification')}
          testID="wallet-show-badge"
        />
      }
      accessibilityLabel={`${title} - ${hint}`}
      accessibilityHint={hint}
      onPress={navigateToBenefits}
    />
  );
};
