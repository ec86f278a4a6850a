import { AnalyticsEventDestination, Tribe } from '@libs/observability/analytics/analyticsEvents';
import { useAnalyticsTracker } from '@libs/observability/analytics/useAnalyticsTracker';
import { useEffect, useEffectEvent } from 'react';
import type { Program } from './routes';

type Element = 'loyaltyProgramOnboardingInfo' | 'loyaltyProgramOnboardingConfirm';

/** Reports that a screen shows the programme, and gives back how to report a press on its button. */
export const useProgramEvents = (element: Element, { programId, programStructure }: Partial<Program>) => {
  const { trackAnalyticsEvent } = useAnalyticsTracker();

  const track = (eventName: string, userAction: string) =>
    void trackAnalyticsEvent({
      defaultParams: {
        eventName,
        eventCategory: 'loyaltyProgram',
        eventAction: `${element}|${userAction}`,
        eventLabel: '',
        screenName: 'Loyalty Journey',
        tribe: Tribe.HabitBuilding,
      },
      parameters: { element, program_id: programId, user_action: userAction, reward_structure: programStructure },
      destinations: [AnalyticsEventDestination.Firebase],
    });

  const reportDisplay = useEffectEvent(() => track('Achievements_ProgramOnboardingDisplay', 'display'));
  // biome-ignore lint/correctness/useExhaustiveDependencies: another programme is another display
  useEffect(() => reportDisplay(), [programId, programStructure]);

  return { trackClick: () => track('Achievements_ProgramOnboardingClick', 'click') };
};
