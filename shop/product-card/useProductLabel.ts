import type { LabelFragment } from '@graphql';
import { useT9n } from '@libs/i18n/useT9n';

export interface ProductLabel {
  text: string;
  /** Token paths, or colours as the gateway sends them. */
  backgroundColor: string;
  foregroundColor: string;
  borderColor?: string;
}

const soldOutColors = {
  backgroundColor: 'global.color.cherry.100',
  foregroundColor: 'global.color.cherry.600',
  borderColor: 'global.color.cherry.600',
} as const;

/** What the picture of a product is marked with: the product's own label, or that it is sold out. */
export const useProductLabel = (
  data: Pick<LabelFragment, 'text' | 'style'> | null | undefined,
  showSoldOut: boolean,
): ProductLabel | undefined => {
  const { translateRaw } = useT9n('recipe-detail');
  const text = (showSoldOut ? translateRaw('recipe-detail.sold-out-label') : data?.text)?.toUpperCase();

  if (!text) return undefined;
  if (showSoldOut) return { text, ...soldOutColors };
  return {
    text,
    backgroundColor: data?.style?.backgroundColor || 'alias.color.button.background.primary.default',
    foregroundColor: data?.style?.foregroundColor || 'alias.color.button.foreground.primary.default',
  };
};
