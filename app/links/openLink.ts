import { Linking } from 'react-native';

/** Opens an address that came from a server, in the browser or another app. If that fails, the log says so. */
export const openLink = (address: string | null | undefined): void => {
  if (address) Linking.openURL(address).catch((error) => console.error('Error opening link:', error));
  else console.warn('[Link] There is no address to open');
};
