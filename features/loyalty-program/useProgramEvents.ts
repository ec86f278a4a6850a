import { Tribe } from '@libs/observability/analytics/analyticsEvents';
import { useTrackEvent } from '@libs/observability/analytics/useTrackEvent';
import { useEffect, useEffectEvent } from 'react';
import type { Program } from './routes';

type Element = 'loyaltyProgramOnboardingInfo' | 'loyaltyProgramOnboardingConfirm';

/** Reports that a screen shows the programme, and gives back how to report a press on its button. */
export const useProgramEvents = (element: Element, { programId, programStructure }: Partial<Program>) => {
  const trackEvent = useTrackEvent();

  const track = (eventName: string, userAction: string) =>
    trackEvent(
      {
        eventName,
        eventCategory: 'loyaltyProgram',
        eventAction: `${element}|${userAction}`,
        eventLabel: '',
        screenName: 'Loyalty Journey',
        tribe: Tribe.HabitBuilding,
      },
      { element, program_id: programId, user_action: userAction, reward_structure: programStructure },
    );

  const reportDisplay = useEffectEvent(() => track('Achievements_ProgramOnboardingDisplay', 'display'));
  // biome-ignore lint/correctness/useExhaustiveDependencies: another programme is another display
  useEffect(() => reportDisplay(), [programId, programStructure]);

  return { trackClick: () => track('Achievements_ProgramOnboardingClick', 'click') };
};
