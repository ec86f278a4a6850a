import { useT9n } from '@libs/i18n/useT9n';

const key = 'recipe-detail.error-handler.server-response-error';

/** For a product that can't be shown. */
export const useErrorTexts = () => {
  const { translateRaw } = useT9n('recipe-detail');
  return {
    title: translateRaw(`${key}.title`, undefined, 'Oops, we encountered a problem!'),
    message: translateRaw(`${key}.description`, undefined, 'Please try again later.'),
    action: translateRaw(`${key}.action`, undefined, 'Retry'),
  };
};
