import { useT9n } from '@libs/i18n/useT9n';
import type { WelcomePage } from './constants';

/** A page's texts. Not every brand has a subtitle. */
export const usePageTexts = ({ title, subtitle, body }: WelcomePage) => {
  const { translateRaw } = useT9n('onboarding2');
  const subtitleText = subtitle && translateRaw(subtitle);
  return {
    title: translateRaw(title),
    subtitle: subtitleText === subtitle ? undefined : subtitleText,
    body: translateRaw(body),
  };
};
