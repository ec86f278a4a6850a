import { BackHandler } from 'react-native';

interface Navigation {
  canGoBack: () => boolean;
  goBack: () => void;
}

/** What Android's back key does: from a stack's first screen, the host leads on. iOS has no such way out. */
export const goBackOrLeave = (navigation: Navigation): void =>
  navigation.canGoBack() ? navigation.goBack() : BackHandler.exitApp();
