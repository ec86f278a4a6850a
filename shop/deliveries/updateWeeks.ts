import type { DatesFragment } from '@graphql';
import { DATE_FORMATS } from '@libs/i18n/useFormatDate';
import { describeDates, type WeekItem } from '../storefront/WeekItem';

interface UpdatedDeliveryEdge {
  node?: { id: string; dates: DatesFragment; state?: { type: string } | null } | null;
}

interface Update {
  deliveryEdges: readonly UpdatedDeliveryEdge[];
  availableWeeks: readonly WeekItem[];
  updateWeekItem: (weekId: string, week: WeekItem) => void;
  locale: string;
}

/**
 * Brings the store's weeks up to date with changed deliveries. Gives back the week of the first one, if it is listed. A
 * week whose delivery is the same stays as it is: its dates would change their form, and it may be closed to changes for a
 * reason that this answer doesn't name.
 */
export const updateWeeks = ({ deliveryEdges, availableWeeks, updateWeekItem, locale }: Update) => {
  const updated = deliveryEdges.map(({ node }) => {
    const week = availableWeeks.find(({ id }) => id === node?.id);
    if (!node || !week) return undefined;
    const { dates } = node;
    const deliveryState = node.state?.type ?? '';
    const isSame =
      deliveryState === week.deliveryState &&
      dates.deliveryDate === week.dates?.deliveryDate &&
      dates.cutOffDate === week.dates?.cutOffDate;
    if (isSame) return week;

    const item: WeekItem = {
      ...week,
      ...describeDates(dates, locale, DATE_FORMATS.DATE),
      deliveryState,
      isSkipped: deliveryState === 'DeliveryStatePaused',
      isEditable: deliveryState === 'DeliveryStateUpcoming',
    };
    updateWeekItem(node.id, item);
    return item;
  });
  return updated[0];
};
