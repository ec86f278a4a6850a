import type { ShoppableProductCardFragment } from '@graphql';
import type { ProductLabel } from '../useProductLabel';

/** What a screen reader says of a card that is one element to it. */
export const getSpokenProduct = (
  { name, headline }: Pick<ShoppableProductCardFragment['product'], 'name' | 'headline'>,
  label: ProductLabel | undefined,
) => [name, headline, label?.text].filter(Boolean).join(', ');
