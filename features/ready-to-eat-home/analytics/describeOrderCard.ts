import type { EnrichedDelivery } from '../data/EnrichedDelivery';

type Described = Partial<Pick<EnrichedDelivery, 'id' | 'week' | 'state' | 'dates'>> & {
  cart?: { mealChoiceDone: boolean } | null;
};

const isPast = (date: string | null | undefined, now: number) => Boolean(date) && Date.parse(date as string) < now;

const getCutOffPhase = ({ dates, state }: Described, now: number) => {
  if (state?.type === 'DeliveryStateUltimateUnpause' && isPast(state.ultimateCutoffDate, now)) {
    return 'post-ultimate-cutoff';
  }
  return isPast(dates?.cutOffDate, now) ? 'post-personal-cutoff' : 'pre-cutoff';
};

/** Label and parameters of a card's display event. */
export const describeOrderCard = (delivery: Described, now = Date.now()) => {
  const parameters = {
    delivery_id: delivery.id,
    qv_week: delivery.week || 'unknown',
    week_status: delivery.state?.type || 'unknown',
    cut_off: getCutOffPhase(delivery, now),
    personal_cutoff_date: delivery.dates?.cutOffDate,
    meal_choice: String(delivery.cart?.mealChoiceDone ?? false),
  };
  const { week_status, qv_week, cut_off, personal_cutoff_date, meal_choice } = parameters;
  return { label: [week_status, qv_week, cut_off, personal_cutoff_date, meal_choice].join('|'), parameters };
};
