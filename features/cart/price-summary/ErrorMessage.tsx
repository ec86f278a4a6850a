import { Icon, Link, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { View } from 'react-native';
import { stylesConfig } from './PriceSummary.styles';

interface Props {
  onTryAgain: () => void;
}

/** Shown in place of the prices when they could not be loaded. */
export const ErrorMessage = ({ onTryAgain }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('cart');
  return (
    <View style={styles.error} testID="error-message">
      <Icon icon="CircleExclamationMarkOutline24" testID="error-message-icon" />
      <Text style={styles.errorText} accessibilityLiveRegion="polite" testID="error-message-text">
        {translateRaw('cart.revamp.pricing-info.pricing-error')}
      </Text>
      <Link type="body-md-bold" onPress={onTryAgain} testID="error-message-link">
        {translateRaw('cart.revamp.pricing-info.retry')}
      </Link>
    </View>
  );
};
