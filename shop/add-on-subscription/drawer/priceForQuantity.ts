import type { AddonSubscriptionFragment } from '@graphql';

export type AddonData = AddonSubscriptionFragment;

const getPrices = (addonData?: AddonData) =>
  (addonData?.price && 'pricePerQuantity' in addonData.price && addonData.price.pricePerQuantity) || [];

/** The price of the whole line. Where there is none, the add-on is not sold in that quantity. */
export const getPriceForQuantity = (addonData: AddonData | undefined, quantity: number) =>
  getPrices(addonData).find((price) => price?.quantity === quantity);

export type QuantityPrice = NonNullable<ReturnType<typeof getPriceForQuantity>>;

/** `limit` is the highest quantity that can be subscribed to; without one the prices alone decide. */
export const isIncreaseDisabled = (
  addonData: AddonData | undefined,
  quantity: number,
  isSaving: boolean,
  limit?: number | null,
) => isSaving || (!!limit && quantity + 1 > limit) || !getPriceForQuantity(addonData, quantity + 1);

export const isDecreaseDisabled = (addonData: AddonData | undefined, quantity: number, isSaving: boolean) =>
  isSaving || quantity <= 1 || !getPriceForQuantity(addonData, quantity - 1);
