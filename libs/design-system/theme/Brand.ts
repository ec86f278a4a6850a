/**
 * The looks that exist. Not the host's list of brands: that one has a brand without a look of its own, and lacks the
 * second look of Korvane and the design system's default.
 */
export enum Brand {
  dunmoric = 'dunmoric',
  simbrel = 'simbrel',
  korvane = 'korvane',
  korvaneform = 'korvaneform',
  brannoc = 'brannoc',
  pellatra = 'pellatra',
  tovalo = 'tovalo',
  wendrillo = 'wendrillo',
  ambrivo = 'ambrivo',
  vantile = 'vantile',
}
