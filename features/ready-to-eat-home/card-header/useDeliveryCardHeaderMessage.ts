import { DATE_FORMATS, useFormatDate } from '@libs/i18n/useFormatDate';
import { useT9n } from '@libs/i18n/useT9n';
import type { EnrichedDelivery } from '../data/EnrichedDelivery';

/** The line below a delivery's state: until when it can be changed, or when it arrives. */
export const useDeliveryCardHeaderMessage = ({ state, dates }: Pick<EnrichedDelivery, 'state' | 'dates'>) => {
  const { translateRaw } = useT9n('home-page-meals');
  const formatDate = useFormatDate();

  switch (state.type) {
    case 'DeliveryStateUpcoming': {
      const date = formatDate(dates.cutOffDate, DATE_FORMATS.WEEKDAY_MONTH_DAY);
      return translateRaw('homepage.upcoming.supporting_text', { date });
    }
    case 'DeliveryStatePaused': {
      if (!state.isBeforeCutOff) return translateRaw('homepage.order.skipped_confirmation');
      const cutoffFormattedDate = formatDate(dates.cutOffDate, DATE_FORMATS.WEEKDAY_MONTH_DAY);
      return translateRaw('homepage.order.order_cutoff_disclaimer', { cutoffFormattedDate });
    }
    case 'DeliveryStatePacking':
    case 'DeliveryStateOnTheWay': {
      const formattedTime = formatDate(state.tracking?.estimatedDeliveryTime, DATE_FORMATS.TIME_ONLY);
      if (formattedTime) return translateRaw('homepage.order.delivery_estimation_text', { formattedTime });
      return state.type === 'DeliveryStatePacking'
        ? translateRaw('homepage.order.order_being_prepated_text')
        : translateRaw('homepage.order.out_for_delivery_text');
    }
    case 'DeliveryStateReadyToCook':
    case 'DeliveryStateReadyForFeedback':
      return translateRaw('homepage.order.enjoy_text');
    default:
      return undefined;
  }
};
