import { useFontScale } from '@libs/design-system';
import type { FloatingStoreButtonScreen } from './screenConfigurations';
import { useFloatingStoreButtonConfiguration } from './useFloatingStoreButtonConfiguration';

const HEIGHT = 80;

interface Options {
  screen: FloatingStoreButtonScreen;
}

/** What a list adds to its content so that its last rows come up from under the button. */
export const useFloatingButtonLayoutSyles = ({ screen }: Options) => {
  const { isFloating, spacingBetweenButtonAndContent } = useFloatingStoreButtonConfiguration(screen);
  const floatingButtonHeight = HEIGHT * useFontScale();
  const contentOffsetStyle = isFloating
    ? { paddingBottom: floatingButtonHeight + spacingBetweenButtonAndContent }
    : undefined;

  return { contentOffsetStyle, floatingButtonHeight };
};
