import { Brand } from '@bridge/brands';

const roots: Partial<Record<Brand, string>> = {
  [Brand.tovalo]: 'https://media.tovalo.example',
  [Brand.pellatra]: 'https://media.pellatra.example',
  [Brand.simbrel]: 'https://media.simbrel.example',
  [Brand.korvane]: 'https://media.korvane.example',
  [Brand.brannoc]: 'https://media.brannoc.example',
  [Brand.wendrillo]: 'https://media.wendrillo.example',
  [Brand.ambrivo]: 'https://media.ambrivo.example',
  [Brand.dunmoric]: 'https://media.dunmoric.example',
};

/** Set an address before the first picture shows, and every brand's pictures come from there. */
export const imageService: { address?: string } = {};

/** The brand's own address at the image service. */
export const getRoot = (brand: Brand): string =>
  imageService.address ?? roots[brand] ?? (roots[Brand.tovalo] as string);

/** Hosts of the brands' websites: pictures there keep their path at the image service. */
export const websiteHosts: readonly string[] = [
  ...Object.values(Brand).map((brand) => `cdn.${brand}.example`),
  'tovalo-website.s3.eu-west-1.example',
  'tovalo-website.s3-eu-west-1.example',
];
