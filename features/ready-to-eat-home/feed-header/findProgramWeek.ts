import { endOfDay } from 'date-fns/endOfDay';
import { startOfDay } from 'date-fns/startOfDay';
import { subDays } from 'date-fns/subDays';
import type { DeliveryNode } from '../data/EnrichedDelivery';

const ONE_WEEK_BEFORE_TODAY = 7;
const DAYS_FROM_NOW = 1;

export type ProgramDelivery = Pick<DeliveryNode, 'week' | 'dates' | 'state'> & {
  cart?: { config?: { handle?: string | null } | null } | null;
};

/** The sister brand's boxes have "vms" in their handle. */
export const isProgramDelivery = ({ cart }: ProgramDelivery): boolean => {
  const handle = cart?.config?.handle?.toLowerCase();
  return Boolean(handle) && !handle?.includes('vms');
};

const bringsBox = ({ state }: ProgramDelivery) =>
  state.type !== 'DeliveryStatePaused' && state.type !== 'DeliveryStateFailed';

/** The week whose meal plan the customer may look for: that of the last seven days' box, or else of the next one. */
export const findProgramWeek = (deliveries: readonly ProgramDelivery[], now = new Date()): string | undefined => {
  const from = startOfDay(subDays(now, ONE_WEEK_BEFORE_TODAY)).getTime();
  const to = endOfDay(subDays(now, DAYS_FROM_NOW)).getTime();
  const counting = deliveries
    .filter((delivery) => isProgramDelivery(delivery) && bringsBox(delivery))
    .map(({ week, dates }) => ({ week, time: Date.parse(dates.deliveryDate) }));
  const recent = counting.find(({ time }) => time >= from && time <= to);
  return (recent ?? counting.find(({ time }) => time > now.getTime()))?.week;
};
