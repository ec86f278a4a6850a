import { Badge } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { SettingsItem } from '../elements/SettingsItem';
import { useBenefits } from './useBenefits';

export const Benefits = () => {
  const { translateRaw } = useT9n('profile');
  const { isEnabled, navigateToBenefits } = useBenefits();
  if (!isEnabled) return null;

  const title = translateRaw('settings.wallet.title', undefined, 'Wallet');
  const hint = translateRaw('Navigate to benefits screen', undefined, 'Navigate to benefits screen');
  return (
    <SettingsItem
      leadingIcon="CirclePercentageOutline24"
      title={title}
      label={
        <Badge
          size="xs"
          variant="negative"
          content={translateRaw('settings.wallet.badge', undefined, 'New')}
          accessibilityHint={translateRaw('New benefits notification', undefined, 'New benefits notification')}
          testID="wallet-show-badge"
        />
      }
      accessibilityLabel={`${title} - ${hint}`}
      accessibilityHint={hint}
      onPress={navigateToBenefits}
    />
  );
};
