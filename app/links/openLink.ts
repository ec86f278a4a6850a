import { Linking } from 'react-native';

/** Hands a link of the server's to the system. One that leads nowhere is logged, and the customer stays. */
export const openLink = (address: string | null | undefined): void => {
  if (address) Linking.openURL(address).catch((error) => console.error('Error opening link:', error));
  else console.warn('[Link] There is no address to open');
};
