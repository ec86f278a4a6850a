import { Brand } from '@bridge/brands';
import { NavigationDataAccess } from '@bridge/repositories/nativeNavigation';
import { Linking } from 'react-native';

/** Turns the target address of a banner or card into what a tap on it does. */
export interface NavigationHandler {
  canHandle: (address: string) => boolean;
  handle: (address: string) => () => void;
}

const SUPPORTED_PATHS = ['store', 'referral', 'loyalty'];

export const extractPathAndQuery = (link: string, prefix: string) => link.replace(prefix, '');

export const isSupportedDeeplink = (link: string, prefix: string) => {
  const path = extractPathAndQuery(link, prefix);
  return SUPPORTED_PATHS.some((supported) => path.startsWith(supported));
};

export const navigateToDeeplink = async (link: string): Promise<void> => {
  try {
    if (await Linking.canOpenURL(link)) await Linking.openURL(link);
    else console.warn('Cannot open URL:', link);
  } catch (error) {
    console.error('Error opening deep link:', error);
  }
};

export const createDeepLinkNavigationHandler = (brand: Brand = Brand.korvane): NavigationHandler => {
  const prefix = `${brand}://`;
  return {
    canHandle: (address) => address.startsWith(prefix),
    handle: (address) => () => {
      if (isSupportedDeeplink(address, prefix)) void navigateToDeeplink(address);
      else console.warn('Unsupported deeplink pattern:', address);
    },
  };
};

export const openKorvaneFormWebView = (url: string): void => {
  // The page is the host's: if it can't be opened, there is nothing left to do here.
  NavigationDataAccess.events.openKorvaneFormWebview({ url }).catch(() => undefined);
};

export const createWebViewNavigationHandler = (): NavigationHandler => ({
  canHandle: (address) => address.startsWith('http'),
  handle: (address) => () => openKorvaneFormWebView(address),
});

/** False when the operating system has nothing to open the address with. */
export const openUrl = async (address: string): Promise<unknown> =>
  (await Linking.canOpenURL(address)) ? Linking.openURL(address) : false;
