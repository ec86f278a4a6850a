import { useT9n } from '@libs/i18n/useT9n';
import { useHasSubscription } from './useHasSubscription';
import { WebsiteItem } from './WebsiteItem';

export const OrderHistory = () => {
  const { translateRaw } = useT9n('profile');
  if (!useHasSubscription()) return null;

  return (
    <WebsiteItem
      leadingIcon="DocumentOutline24"
      title={translateRaw('accountSettings.orderHistory', undefined, 'Order history')}
      page="order_history"
    />
  );
};
