import type { CalendarIconVariant } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import type { DeliveryState } from '../data/EnrichedDelivery';

const titles: Partial<Record<DeliveryState['type'], string>> = {
  DeliveryStateUpcoming: 'homepage.upcoming.title',
  DeliveryStatePaused: 'homepage.skipped.title',
  DeliveryStateDonated: 'homepage.order.donated_text',
  DeliveryStateUltimateUnpause: 'Ultimate unpause',
  DeliveryStatePacking: 'homepage.order.shipping_soon_disclaimer',
  DeliveryStateOnTheWay: 'homepage.on_the_way.title',
  DeliveryStateReadyToCook: 'homepage.delivered.title',
  DeliveryStateReadyForFeedback: 'homepage.delivered.title',
};

const notDelivered: DeliveryState['type'][] = [
  'DeliveryStatePaused',
  'DeliveryStateDonated',
  'DeliveryStateUltimateUnpause',
];

interface HeaderState {
  calendarVariant: CalendarIconVariant;
  /** The date was moved because of a holiday. */
  isShifted: boolean;
  stateText?: string;
}

/** A delivery's state as its card shows it. A moved date is pointed out only for a box that is still to be packed. */
export const useDeliveryCardHeaderState = ({ type }: DeliveryState, isHolidayDelivery: boolean): HeaderState => {
  const { translateRaw } = useT9n('home-page-meals');
  if (type === 'DeliveryStateUpcoming' && isHolidayDelivery) {
    return { calendarVariant: 'shifts', isShifted: true, stateText: translateRaw('homepage.order.holiday_update') };
  }
  const title = titles[type];
  return {
    calendarVariant: notDelivered.includes(type) ? 'skipped' : 'brandActive',
    isShifted: false,
    stateText: title && translateRaw(title),
  };
};
