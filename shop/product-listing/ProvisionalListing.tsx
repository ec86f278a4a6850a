import { ScreenState } from '@app/screen-state/ScreenState';
import { PlanDataAccess } from '@bridge/repositories/plan';
import { useT9n } from '@libs/i18n/useT9n';
import { isCanceled } from '@libs/network/data/customer/subscriptionPredicates';
import { useCustomerSubscription } from '@libs/network/data/customer/subscriptions';
import type { ComponentProps } from 'react';
import { ProvisionalScreen } from '../navigation/ProvisionalScreen';
import { ProductListingError } from './ProductListingError';

interface Props extends Pick<ComponentProps<typeof ProductListingError>, 'onRetry'> {
  /** Else it still loads. */
  hasFailed?: boolean;
}

/** In place of a whole screen of products, until it is known for whom and for which week. */
export const ProvisionalListing = ({ hasFailed, onRetry }: Props) => (
  <ProvisionalScreen>{hasFailed ? <Failure onRetry={onRetry} /> : <ScreenState isLoading />}</ProvisionalScreen>
);

/** Who has cancelled has no week to shop for, and trying again would not help. */
const Failure = ({ onRetry }: Pick<Props, 'onRetry'>) => {
  const { translateRaw } = useT9n('reactivation');
  const { data: subscriptionId = '' } = PlanDataAccess.queries.useSubscriptionId();
  const { data: hasEnded } = useCustomerSubscription(
    { subscriptionId },
    {
      enabled: subscriptionId !== '',
      retryOnMount: false, // That is the customer's to ask for.
      select: (subscription) => isCanceled(subscription) && !subscription.nextModifiableDeliveryWeek,
    },
  );
  if (!hasEnded) return <ProductListingError onRetry={onRetry} />;
  return (
    <ScreenState
      title={translateRaw('homepage.header.inactive_plan_title')}
      message={translateRaw('homepage.header.inactive_plan_subtitle')}
    />
  );
};
