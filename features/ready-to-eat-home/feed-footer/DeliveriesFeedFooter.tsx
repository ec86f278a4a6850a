import { NavigationDataAccess } from '@bridge/repositories/nativeNavigation';
import { askHost } from '../askHost';
import type { DeliveryMenu } from '../data/useDeliveryMenuByWeek';
import { LoyaltyBanner } from './LoyaltyBanner';
import { ThisWeeksMenuCard } from './ThisWeeksMenuCard';

interface Props {
  isSubscriptionCancelled: boolean;
  upcomingMenu?: DeliveryMenu;
}

export const DeliveriesFeedFooter = ({ isSubscriptionCancelled, upcomingMenu }: Props) => (
  <>
    {isSubscriptionCancelled && upcomingMenu && (
      <ThisWeeksMenuCard upcomingMenu={upcomingMenu} isSubscriptionCancelled={isSubscriptionCancelled} />
    )}
    <LoyaltyBanner onPress={() => askHost(NavigationDataAccess.events.openRafTab)} />
  </>
);
