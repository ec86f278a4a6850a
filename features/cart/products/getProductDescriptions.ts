import { ProductSubscriptionStatus } from '@graphql';
import type { IconName } from '@libs/design-system';
import type { Translations } from '@libs/i18n/translations';
import type { EnrichedProductItem } from '../data/EnrichedProductItem';

/** The handle of a product's label contains this when the product ships separately. */
const DROPSHIPPING_LABEL_HANDLE = 'ships-separately';

export interface ProductDescription {
  text: string;
  icon?: IconName;
  /** In cents. */
  price?: number;
  subRows?: string[];
}

type Translate = Translations['translateRaw'];

const describeAddon = (
  { product, price, selection, pairedNames }: EnrichedProductItem,
  translateRaw: Translate,
): ProductDescription[] => {
  const lines: ProductDescription[] = [];
  const { subscription, pairedWith } = selection ?? {};
  if (price && Number(price.totalAmount) === 0) lines.push({ text: translateRaw('cart.loyalty.benefits.fxfl') });
  if (subscription?.quantity && subscription.status === ProductSubscriptionStatus.Subscribed) {
    const subscriptionQuantity = subscription.quantity;
    lines.push({
      icon: 'CircleRepeatOutline16',
      text: translateRaw('cart.revamp.extra.subscription', { subscriptionQuantity }),
    });
  }
  if (pairedWith?.length) {
    const isOne = pairedNames.length === 1;
    lines.push({
      text: `${translateRaw('cart.revamp.extra.pairing')} ${isOne ? pairedNames[0] : ''}`,
      subRows: isOne ? [] : pairedNames,
    });
  }
  if (product.product.label?.handle.includes(DROPSHIPPING_LABEL_HANDLE)) {
    lines.push({ text: translateRaw('cart.revamp.dropshipping') });
  }
  return lines;
};

const describeMeal = ({ product, price }: EnrichedProductItem): ProductDescription[] => {
  const variations = product.customization?.group?.variations;
  const chosen = variations?.find((variation) => variation?.id === product.id);
  const ingredient = chosen?.customization?.ingredient?.name;
  const surcharge = price?.totalAmount ? Number(price.totalAmount) : undefined;
  if (ingredient) return [{ icon: 'ArrowsUpDown45Outline16', text: ingredient, price: surcharge }];
  const { label } = product.product;
  return price && label ? [{ text: label.text, price: surcharge }] : [];
};

/** The lines under a product's name, such as its variation, its subscription or the meals that it was chosen with. */
export const getProductDescriptions = (item: EnrichedProductItem, translateRaw: Translate): ProductDescription[] =>
  item.product.isAddon ? describeAddon(item, translateRaw) : describeMeal(item);
