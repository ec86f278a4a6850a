import type { ShoppableProductCardFragment } from '@graphql';
import type { ProductLabel } from '../useProductLabel';

/** What a screen reader says of a card that is one element: what it is first, then which product. */
export const getSpokenCard = (
  kind: string,
  { name, headline }: Pick<ShoppableProductCardFragment['product'], 'name' | 'headline'>,
  label: ProductLabel | undefined,
) => [kind, name, headline, label?.text].filter(Boolean).join(', ');
