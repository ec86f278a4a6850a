import { logoLayers } from './pictureLayers';
import { pictures } from './pictures';

export type BrandIconName = keyof typeof logoLayers;

export const logos = pictures<BrandIconName>(logoLayers);
