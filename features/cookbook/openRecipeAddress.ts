import { Linking } from 'react-native';
import { isWebAddress } from './webAddress';

/** Leaves the app for the page that a recipe comes from. */
export const openRecipeAddress = async (address: string, logTag: string): Promise<void> => {
  try {
    if (!isWebAddress(address)) throw new Error('It is no web address');
    await Linking.openURL(address);
  } catch (error) {
    console.error(`[${logTag}] Failed to open recipe URL:`, error);
  }
};
