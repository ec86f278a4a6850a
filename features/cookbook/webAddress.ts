import { z } from 'zod';

const WebAddressSchema = z.url({ protocol: /^https?$/ });

/** Anything else that parses as an address may run code or open another app. */
export const isWebAddress = (text: string): boolean => WebAddressSchema.safeParse(text).success;
