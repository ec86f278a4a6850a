import { useT9n } from '@libs/i18n/useT9n';
import type { PriceDescription } from './rows/PriceRow';

/** What is left of a text such as "Premium discount ({{ discount }})" for a discount without a code. */
const EMPTY_BRACKETS = /\s*\(\s*\)/;

/** Gives a function that writes the label of a row. */
export const useDescriptionText = () => {
  const cart = useT9n('cart');
  const benefit = useT9n('benefit');
  return (descriptions: readonly PriceDescription[]): string =>
    descriptions
      .map(({ label, options, count, isLoyaltyCampaignAddon }) => {
        const text = (isLoyaltyCampaignAddon ? benefit : cart).translateRaw(label, options).replace(EMPTY_BRACKETS, '');
        return count ? `${count} ${text}` : text;
      })
      .join(', ');
};
