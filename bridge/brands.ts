/** The brand that the host runs as. The design system and the GraphQL schema have brand enumerations of their own. */
export enum Brand {
  korvane = 'korvane',
  ambrivo = 'ambrivo',
  dunmoric = 'dunmoric',
  simbrel = 'simbrel',
  pellatra = 'pellatra',
  tovalo = 'tovalo',
  brannoc = 'brannoc',
  wendrillo = 'wendrillo',
  jub = 'jub',
}

export enum BrandCategory {
  RTE = 'RTE',
  WLMealKit = 'WLMealKit',
  MealKit = 'MealKit',
}

/** The brand codes that remote services expect. */
export const REMOTE_BRANDS: Record<Brand, string> = {
  [Brand.korvane]: 'KORVANE',
  [Brand.ambrivo]: 'AMBRIVO',
  [Brand.dunmoric]: 'DUNMORIC',
  [Brand.simbrel]: 'SIMBREL',
  [Brand.pellatra]: 'PELLATRA',
  [Brand.tovalo]: 'TOVALO',
  [Brand.brannoc]: 'BRANNOC',
  [Brand.wendrillo]: 'WENDRILLO',
  [Brand.jub]: 'JUB',
};
