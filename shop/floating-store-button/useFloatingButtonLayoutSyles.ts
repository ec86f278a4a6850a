import { useFontScale } from '@libs/design-system';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  type FloatingStoreButtonScreen,
  useFloatingStoreButtonConfiguration,
} from './useFloatingStoreButtonConfiguration';

const HEIGHT = 80;

interface Options {
  screen: FloatingStoreButtonScreen;
}

/** What a list adds to its content so that its last rows come up from under the button. */
export const useFloatingButtonLayoutSyles = ({ screen }: Options) => {
  const { isFloating, spacingBetweenButtonAndContent } = useFloatingStoreButtonConfiguration(screen);
  const { bottom } = useSafeAreaInsets();
  const floatingButtonHeight = HEIGHT * useFontScale();
  const contentOffsetStyle = isFloating
    ? { paddingBottom: floatingButtonHeight + spacingBetweenButtonAndContent + bottom }
    : undefined;

  return { contentOffsetStyle, floatingButtonHeight };
};
