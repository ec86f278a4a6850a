import { useFeatureAnswer } from './useFeatureAnswer';

/** Whether the host has a feature switched on; false until it answers. Each component asks for itself. */
export const useFeatureIsEnabled = (featureKey: string, attributes?: Record<string, unknown>): boolean =>
  useFeatureAnswer(featureKey, attributes) ?? false;
