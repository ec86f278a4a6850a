import { useFeatureAnswer } from './useFeatureAnswer';

/** Whether the host has a feature switched on; false until it answers. Each component asks for itself. */
export const useFeatureIsEnabled = (featureKey: string, attributes?: Record<string, unknown>): boolean =>
  // Held as false from the start: nothing redraws for a feature that is off, and every card of a listing asks.
  useFeatureAnswer(featureKey, attributes, false) ?? false;
