import { flagLayers } from './pictureLayers';
import { pictures } from './pictures';

export type CountryFlagIconName = keyof typeof flagLayers;

export const flags = pictures<CountryFlagIconName>(flagLayers);
