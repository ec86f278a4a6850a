/**
 * The brands that have a theme. The host's list (`@bridge/brands`) is another one: it has "jub", which looks like
 * "vantile", and has neither that nor "korvaneform".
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
