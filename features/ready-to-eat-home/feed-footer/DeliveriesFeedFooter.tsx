import { OptionalPart } from '@app/error-boundary/OptionalPart';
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
    <OptionalPart name="ThisWeeksMenuCard">
      {isSubscriptionCancelled && upcomingMenu && <ThisWeeksMenuCard upcomingMenu={upcomingMenu} />}
    </OptionalPart>
    <OptionalPart name="LoyaltyBanner">
      <LoyaltyBanner onPress={() => askHost(NavigationDataAccess.events.openRafTab)} />
    </OptionalPart>
  </>
);
