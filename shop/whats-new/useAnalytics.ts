/*
 * Turns what happens on the slides into analytics events. Each of the returned functions converts
 * its card to the snake_case parameters and passes through send, which adds the fields common to
 * the whole onboarding and the list of destinations.
 */
import {
  AnalyticsEventDestination,
  type AnalyticsParameters,
  Tribe,
} from '@libs/observability/analytics/analyticsEvents';
import { useTrackEvent } from '@libs/observability/analytics/useTrackEvent';

interface Card {
  sequenceLen: number;
  /** From 1. */
  cardIndex: number;
  cardId: string;
}

/**
 * "finish" is a label but no movement: the card stays the one on which the customer finished.
 */
interface CardNavigation extends Card {
  action: 'click' | 'swipe';
  label: 'next' | 'previous' | 'finish';
}

const { Firebase, Adjust, Statsig } = AnalyticsEventDestination;

const describe = ({ sequenceLen, cardIndex, cardId }: Card) => ({
  sequence_len: sequenceLen,
  card_index: cardIndex,
  card_id: cardId,
});

export const useAnalytics = () => {
  const trackEvent = useTrackEvent();

  const send = (eventName: string, eventAction: string, eventLabel: string, parameters: AnalyticsParameters) => {
    const event = {
      eventName,
      eventAction,
      eventLabel,
      eventCategory: 'onboarding',
      screenName: 'Onboarding',
      tribe: Tribe.ShoppingExperience,
    };
    trackEvent(event, parameters, [Firebase, Adjust, Statsig]);
  };

  return {
    trackOnboardingCardView: (card: Card) => send('Onboarding_CardView', 'cardView', '', describe(card)),
    // Action and label go out twice, in the event itself and among the parameters. A swipe forward
    // to the second card has the label "next", interaction "swipe", navigation_direction "next"
    // and card_index 2.
    trackOnboardingCardNavigation: ({ action, label, ...card }: CardNavigation) =>
      send('Onboarding_CardNavigation', action, label, {
        ...describe(card),
        interaction: action,
        navigation_direction: label,
      }),
    trackOnboardingDismiss: (card: Card) => send('Onboarding_Dismiss', 'dismiss', '', describe(card)),
  };
};
