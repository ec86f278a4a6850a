import { Brand } from './brands';

/**
 * What a release is built with. Each name is written out, since the bundler puts the values in their places; .env holds
 * those of the simulator.
 */
export const settings = {
  gateway: `${process.env.EXPO_PUBLIC_GATEWAY}`,
  pictures: `${process.env.EXPO_PUBLIC_PICTURES}`,
  pictureHosts: `${process.env.EXPO_PUBLIC_PICTURE_HOSTS}`,
  trustedWebsites: `${process.env.EXPO_PUBLIC_TRUSTED_WEBSITES}`,
  programsWebsite: `${process.env.EXPO_PUBLIC_PROGRAMS_WEBSITE}`,
  programsWebsiteStaging: `${process.env.EXPO_PUBLIC_PROGRAMS_WEBSITE_STAGING}`,
  sisterBrandWebsite: `${process.env.EXPO_PUBLIC_SISTER_BRAND_WEBSITE}`,
  climateScoresPage: `${process.env.EXPO_PUBLIC_CLIMATE_SCORES_PAGE}`,
  crmApiHost: `${process.env.EXPO_PUBLIC_CRM_API_HOST}`,
  crmStagingKey: process.env.EXPO_PUBLIC_CRM_KEY_STAGING,
  crmKeys: {
    tovalo: process.env.EXPO_PUBLIC_CRM_KEY_TOVALO,
    korvane: process.env.EXPO_PUBLIC_CRM_KEY_KORVANE,
    pellatra: process.env.EXPO_PUBLIC_CRM_KEY_PELLATRA,
    simbrel: process.env.EXPO_PUBLIC_CRM_KEY_SIMBREL,
    dunmoric: process.env.EXPO_PUBLIC_CRM_KEY_DUNMORIC,
    brannoc: process.env.EXPO_PUBLIC_CRM_KEY_BRANNOC,
    ambrivo: process.env.EXPO_PUBLIC_CRM_KEY_AMBRIVO,
    wendrillo: process.env.EXPO_PUBLIC_CRM_KEY_WENDRILLO,
    jub: process.env.EXPO_PUBLIC_CRM_KEY_JUB,
  } satisfies BrandSettings,
  pushIntegrations: {
    tovalo: process.env.EXPO_PUBLIC_PUSH_INTEGRATION_TOVALO,
    korvane: process.env.EXPO_PUBLIC_PUSH_INTEGRATION_KORVANE,
    pellatra: process.env.EXPO_PUBLIC_PUSH_INTEGRATION_PELLATRA,
    simbrel: process.env.EXPO_PUBLIC_PUSH_INTEGRATION_SIMBREL,
    dunmoric: process.env.EXPO_PUBLIC_PUSH_INTEGRATION_DUNMORIC,
    brannoc: process.env.EXPO_PUBLIC_PUSH_INTEGRATION_BRANNOC,
    ambrivo: process.env.EXPO_PUBLIC_PUSH_INTEGRATION_AMBRIVO,
    wendrillo: process.env.EXPO_PUBLIC_PUSH_INTEGRATION_WENDRILLO,
    jub: process.env.EXPO_PUBLIC_PUSH_INTEGRATION_JUB,
  } satisfies BrandSettings,
};

type BrandSettings = Record<Brand, string | undefined>;

/** The entries of a list that is separated by blanks; "{brand}" in one stands for all brands, one after the other. */
export const readList = (list: string): string[] =>
  list
    .split(' ')
    .flatMap((entry) =>
      entry.includes('{brand}') ? Object.values(Brand).map((brand) => entry.replace('{brand}', brand)) : entry,
    );
