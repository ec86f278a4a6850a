import type { Brand } from '@bridge/brands';

/** Supplied with the build, each written out: that is how the bundler puts them in. The project's .env names them all. */
export const ITERABLE_API_URL = `${process.env.EXPO_PUBLIC_CRM_API_HOST}/api/`;

export const LIVE_BRAND_API_KEYS: Record<Brand, string | undefined> = {
  tovalo: process.env.EXPO_PUBLIC_CRM_KEY_TOVALO,
  korvane: process.env.EXPO_PUBLIC_CRM_KEY_KORVANE,
  pellatra: process.env.EXPO_PUBLIC_CRM_KEY_PELLATRA,
  simbrel: process.env.EXPO_PUBLIC_CRM_KEY_SIMBREL,
  dunmoric: process.env.EXPO_PUBLIC_CRM_KEY_DUNMORIC,
  brannoc: process.env.EXPO_PUBLIC_CRM_KEY_BRANNOC,
  ambrivo: process.env.EXPO_PUBLIC_CRM_KEY_AMBRIVO,
  wendrillo: process.env.EXPO_PUBLIC_CRM_KEY_WENDRILLO,
  jub: process.env.EXPO_PUBLIC_CRM_KEY_JUB,
};

const stagingKey = process.env.EXPO_PUBLIC_CRM_KEY_STAGING;

export const STAGING_BRAND_API_KEYS: Record<Brand, string | undefined> = {
  tovalo: stagingKey,
  korvane: stagingKey,
  pellatra: stagingKey,
  simbrel: stagingKey,
  dunmoric: stagingKey,
  brannoc: stagingKey,
  ambrivo: stagingKey,
  wendrillo: stagingKey,
  jub: stagingKey,
};
