import { PlanDataAccess } from '@bridge/repositories/plan';
import { createStylesConfig, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { isCanceled } from '@libs/network/data/customer/subscriptionPredicates';
import { useCustomerSubscription } from '@libs/network/data/customer/subscriptions';
import type { CustomerSubscription } from '@libs/network/data/customer/subscriptionTypes';
import { View } from 'react-native';

const stylesConfig = createStylesConfig({ texts: { gap: 'global.spacing.xs' } });

const hasEnded = (subscription: CustomerSubscription) =>
  isCanceled(subscription) && !subscription.nextModifiableDeliveryWeek;

/** What the server offers on the home is for a coming box: who has cancelled reads why there is nothing. */
export const InactivePlan = () => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('reactivation');
  const { data: subscriptionId = '' } = PlanDataAccess.queries.useSubscriptionId();
  const { data: isInactive } = useCustomerSubscription(
    { subscriptionId },
    { enabled: !!subscriptionId, select: hasEnded },
  );
  if (!isInactive) return null;

  return (
    <View style={styles.texts}>
      <Text type="headline-md" accessibilityRole="header">
        {translateRaw('homepage.header.inactive_plan_title')}
      </Text>
      <Text>{translateRaw('homepage.header.inactive_plan_subtitle')}</Text>
    </View>
  );
};
