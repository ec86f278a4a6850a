import type { Enrollment } from '@libs/network/data/loyalty/loyaltyProgram';
import type { WeekItem } from '@shop/storefront/WeekItem';

type MilestoneType = Enrollment['milestones'][number]['type'];

const UPCOMING = 'DeliveryStateUpcoming';

/** For a kind of milestone that is introduced later, this version has neither text nor drawing. */
const isKnown = ({ type }: Enrollment['milestones'][number]) => type === 'normal' || type === 'one_off_reward';

/** Each coming box is one step of the loyalty programme. Finds the weeks whose step is a milestone. */
export const getWeeksWithMilestones = (weeks: readonly WeekItem[], enrollment?: Enrollment) => {
  const milestones = new Map<string, MilestoneType>();
  if (!enrollment) return milestones;
  const coming = weeks.filter(({ isEditable, deliveryState }) => isEditable && deliveryState === UPCOMING);
  for (const [index, { id }] of coming.entries()) {
    const step = enrollment.progress + index + 1;
    const milestone = enrollment.milestones.find(({ at_progress }) => at_progress === step);
    if (milestone && isKnown(milestone)) milestones.set(id, milestone.type);
  }
  return milestones;
};
