import type { DatesFragment } from '@graphql';
import { describeWeek } from '../storefront/describeWeek';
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
    const deliveryState = node.state?.type ?? '';
    const item: WeekItem = {
      ...week,
      ...describeWeek({ dates: node.dates, deliveryState, locale }),
      // The answer has no word on it, and it may be off for other reasons.
      isEditable: deliveryState === week.deliveryState ? week.isEditable : deliveryState === 'DeliveryStateUpcoming',
    };
    updateWeekItem(node.id, item);
    return item;
  });
  return updated[0];
};
