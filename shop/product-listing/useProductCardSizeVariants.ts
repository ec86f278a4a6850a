import type { ProductCardSize } from '../product-card/ProductCardData';
import { useTiravelVariation, Variations } from '../product-card/useTiravelVariation';

const withLargeCards = [Variations.VARIATION_1, Variations.VARIATION_2];

/** How large a brand's cards are in a listing. */
export const useProductCardSizeVariants = (): ProductCardSize =>
  withLargeCards.includes(useTiravelVariation().variation) ? 'large' : 'small';
