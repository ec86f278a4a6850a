import type { DatesFragment } from '@graphql';
import { DATE_FORMATS, formatDate } from '@libs/i18n/useFormatDate';
import type { WeekItem } from '../storefront/WeekItem';

interface UpdatedDeliveryEdge {
  node?: { id: string; dates: DatesFragment; state?: { type: string } | null } | null;
}

interface Update {
  deliveryEdges: readonly UpdatedDeliveryEdge[];
  availableWeeks: readonly WeekItem[];
  updateWeekItem: (weekId: string, week: WeekItem) => void;
  locale: string;
}

/** Brings the store's weeks up to date with changed deliveries. Gives back the week of the first one, if it is listed. */
export const updateWeeks = ({ deliveryEdges, availableWeeks, updateWeekItem, locale }: Update) => {
  const updated = deliveryEdges.map(({ node }) => {
    const week = availableWeeks.find(({ id }) => id === node?.id);
    if (!node || !week) return undefined;
    const { deliveryDate, cutOffDate } = node.dates;
    const deliveryState = node.state?.type ?? '';
    const item: WeekItem = {
      ...week,
      deliveryDay: formatDate(deliveryDate, DATE_FORMATS.DAY, locale),
      deliveryDate: formatDate(deliveryDate, DATE_FORMATS.DATE, locale),
      cutOffDay: formatDate(cutOffDate, DATE_FORMATS.DAY, locale),
      cutOffDate: formatDate(cutOffDate, DATE_FORMATS.DATE, locale),
      closesAt: cutOffDate ?? undefined,
      deliveryState,
      isSkipped: deliveryState === 'DeliveryStatePaused',
      isEditable: deliveryState === 'DeliveryStateUpcoming',
    };
    updateWeekItem(node.id, item);
    return item;
  });
  return updated[0];
};
