import { Badge } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { SettingsItem } from '../elements/SettingsItem';
import { useBenefits } from './useBenefits';

export const Benefits = () => {
  const { translateRaw } = useT9n('profile');
  const { isEnabled, navigateToBenefits } = useBenefits();
  if (!isEnabled) return null;

  const title = translateRaw('settings.wallet.title', undefined, 'Wallet');
  return (
    <SettingsItem
      leadingIcon="CirclePercentageOutline24"
      title={title}
      label={
        <Badge
          size="xs"
          variant="negative"
          content={translateRaw('settings.wallet.badge', undefined, 'New')}
          accessibilityHint="New benefits notification"
          testID="wallet-show-badge"
        />
      }
      accessibilityLabel={`${title} - Navigate to benefits screen`}
      accessibilityHint="Navigate to benefits screen"
      onPress={navigateToBenefits}
    />
  );
};
