import { Brand } from '@bridge/brands';
import { readList, settings } from '@bridge/settings';

/** The simulator sets an address here before the first picture shows: all pictures then come from there. */
export const imageService: { address?: string } = {};

/** The brand's own address at the image service. */
export const getRoot = (brand: Brand): string =>
  imageService.address ?? settings.pictures.replace('{brand}', brand === Brand.jub ? Brand.tovalo : brand);

/** Hosts of the brands' websites: pictures there keep their path at the image service. */
export const websiteHosts: readonly string[] = readList(settings.pictureHosts);
