/*
 * Reads the onboarding's remote content, translates the button labels and gives every slide an id.
 * Titles and alternative texts stay as they came, since Slide translates them itself.
 */
import type { FeatureContent } from '@bridge/remote-config/contentSchemas';
import { StoreModuleFeatureFlagKeys } from '@bridge/remote-config/flagKeys';
import { useFeatureContent } from '@bridge/remote-config/useFeatureContent';
import { useT9n } from '@libs/i18n/useT9n';

type Content = FeatureContent<typeof StoreModuleFeatureFlagKeys.NEW_APP_ONBOARDING>;

/**
 * Makes the id certain, so that analytics can rely on one for each slide.
 */
export type OnboardingSlide = Content['steps'][number] & { id: string };

/**
 * Stands in while there is no data: switched off and without slides, so nothing shows until
 * content arrives.
 */
const defaultContent: Content = { isEnabled: false, skipCTA: '', nextCTA: '', backCTA: '', exploreCTA: '', steps: [] };
/**
 * Built once outside the hook, so each render passes the same object.
 */
const onboardingContent = { key: StoreModuleFeatureFlagKeys.NEW_APP_ONBOARDING, defaultContent };

/** The slides that the company wants to show, with the labels in the customer's language. */
export const useContent = () => {
  const { translateRaw } = useT9n('apponboarding');
  const { data: content = defaultContent } = useFeatureContent(onboardingContent);

  return {
    isEnabled: content.isEnabled,
    skipCTA: translateRaw(content.skipCTA),
    nextCTA: translateRaw(content.nextCTA),
    backCTA: translateRaw(content.backCTA),
    exploreCTA: translateRaw(content.exploreCTA),
    steps: content.steps.map((step, index): OnboardingSlide => ({ ...step, id: step.id ?? String(index) })),
  };
};
