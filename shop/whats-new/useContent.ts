import { StoreModuleFeatureFlagKeys } from '@bridge/remote-config/flagKeys';
import { useFeatureContent } from '@bridge/remote-config/useFeatureContent';
import { useT9n } from '@libs/i18n/useT9n';

/** Title and description of the picture are keys of texts. */
interface Step {
  id?: string;
  title: string;
  image: string;
  altText: string;
}

export interface OnboardingSlide extends Step {
  id: string;
}

const onboardingContent = {
  key: StoreModuleFeatureFlagKeys.NEW_APP_ONBOARDING,
  defaultContent: { isEnabled: false, skipCTA: '', nextCTA: '', backCTA: '', exploreCTA: '', steps: [] as Step[] },
};

/** The slides that the company wants to show, with the labels in the customer's language. */
export const useContent = () => {
  const { translateRaw } = useT9n('apponboarding');
  const { data } = useFeatureContent(onboardingContent);
  // Content that is switched off may hold nothing else, and this stands beside the whole store.
  const content = { ...onboardingContent.defaultContent, ...data };

  return {
    isEnabled: content.isEnabled,
    skipCTA: translateRaw(content.skipCTA),
    nextCTA: translateRaw(content.nextCTA),
    backCTA: translateRaw(content.backCTA),
    exploreCTA: translateRaw(content.exploreCTA),
    steps: content.steps.map((step, index): OnboardingSlide => ({ ...step, id: step.id ?? String(index) })),
  };
};
