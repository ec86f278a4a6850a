import { hostModule } from '../hostModule';
import { getMaestroTestName, isE2ETesting } from '../launchArguments';
import { OnboardingModuleFeatureFlagKeys } from './flagKeys';

export interface FeatureToggleParameters {
  featureKey: string;
  /** What the host may target a flag by. */
  attributes?: Record<string, unknown>;
}

/** The flags that are on in an end-to-end run, by the name of its test. */
const testAnswers: Record<string, readonly string[] | undefined> = {
  onboarding_screen_v2_test: [OnboardingModuleFeatureFlagKeys.WELCOME_CAROUSEL_V2_FEATURE_FLAG],
};

export const isFeatureToggleEnabledForTest = (key: string, attributes?: Record<string, unknown>): boolean => {
  const testName = getMaestroTestName();
  console.log(
    `Checking feature toggle: ${key} for test name: ${testName}`,
    attributes ? `with attributes: ${JSON.stringify(attributes)}` : 'without attributes',
  );
  const enabled = testAnswers[testName ?? ''];
  if (!enabled) {
    console.warn(`No feature toggles defined for test name: ${testName}. Returning false for ${key}.`);
    return false;
  }
  return enabled.includes(key);
};

/** Anything but true is off: a host may answer null for a flag that it doesn't know. */
export const SharedModulesFeatureToggle = {
  isEnabled: async (parameters: FeatureToggleParameters): Promise<boolean> =>
    isE2ETesting()
      ? isFeatureToggleEnabledForTest(parameters.featureKey, parameters.attributes)
      : (await hostModule('SharedModulesFeatureToggleProvider').isEnabled(parameters)) === true,
};
