/*
 * Translates the snap texts, handing the English text for the key along with each request to
 * translateRaw.
 */
import { useT9n } from '@libs/i18n/useT9n';

/** No brand has texts of its own yet. */
const english = {
  'snap.onboarding.newBadge': 'New',
  'snap.onboarding.slide1.title': 'Say hello to Snap',
  'snap.onboarding.slide1.body': 'Something new has come to your app, and it is ready for you.',
  'snap.onboarding.slide2.title': 'Made for busy days',
  'snap.onboarding.slide2.body': 'Good food should never be more than a few taps away.',
  'snap.onboarding.slide3.title': 'Ready when you are',
  'snap.onboarding.slide3.body': 'Take a look around, and make it part of your week.',
};

/**
 * Taken from the table itself, so a key that has no English text doesn't compile when passed to
 * the hook's translateRaw.
 */
export type SnapTextKey = keyof typeof english;

export const useSnapTranslations = () => {
  const { translateRaw } = useT9n('snap');
  return { translateRaw: (key: SnapTextKey) => translateRaw(key, undefined, english[key]) };
};
