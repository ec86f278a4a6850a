import { useT9n } from '@libs/i18n/useT9n';

export const useCookbookTitle = () =>
  useT9n('social-recipe-bridge').translateRaw('social-recipe-bridge.screen.header.title', undefined, 'Cookbook');
