import { BackHandler } from 'react-native';

interface Navigation {
  canGoBack: () => boolean;
  goBack: () => void;
}

/** Does what Android's back key does: from a stack's first screen it leaves the app, or nothing happens on iOS. */
export const goBackOrLeave = (navigation: Navigation): void =>
  navigation.canGoBack() ? navigation.goBack() : BackHandler.exitApp();
