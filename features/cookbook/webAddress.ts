import { Linking } from 'react-native';
import { z } from 'zod';

const WebAddressSchema = z.url({ protocol: /^https?$/ });

/** Anything else that parses as an address may run code or open another app. */
export const isWebAddress = (text: string): boolean => WebAddressSchema.safeParse(text).success;

/** Leaves the app for the page that a recipe comes from. */
export const openRecipeAddress = async (address: string, logTag: string): Promise<void> => {
  try {
    if (!isWebAddress(address)) throw new Error('It is no web address');
    await Linking.openURL(address);
  } catch (error) {
    console.error(`[${logTag}] Failed to open recipe URL:`, error);
  }
};
