/*
 * Describes everything that the preview form can set: the shape of the parameters, the options for
 * each dropdown and the values at the start. The form reads the option lists, while the screen
 * keeps an object of this shape in its state and passes it to the cards.
 */
import { BrandCategory } from '@bridge/brands';
import { DisabledReason, ShoppableProductState } from '@graphql';
import type { ProductCardData, ProductCardSize } from '@shop/product-card/ProductCardData';

export interface CardParameters {
  /**
   * The type comes from the product card, but VARIANT_OPTIONS and the forms in PropsForm are
   * written by hand. A new variant needs an entry in both.
   */
  variant: ProductCardData['variant'];
  size: ProductCardSize;
  brandCategory: BrandCategory;
  /**
   * Used by the loading placeholders only.
   */
  animate: boolean;
  quantity: number;
  availability: ShoppableProductState;
  /** Empty: the control is allowed. */
  increaseDisabledReason: DisabledReason | '';
  decreaseDisabledReason: DisabledReason | '';
  showTotalPrice: boolean;
  customizationAndPairing: CustomizationAndPairing;
}

/**
 * Derived from the option list, so a value added there belongs to the type at once.
 */
type CustomizationAndPairing = (typeof customizationAndPairingOptions)[number]['value'];

export const VARIANT_OPTIONS = [
  { title: 'Edit', value: 'EDIT' },
  { title: 'Loading', value: 'LOADING' },
  { title: 'Skipped', value: 'SKIPPED' },
] as const;

/**
 * Built from the enum, so a new brand category appears in the form without a change here.
 */
export const brandCategoryOptions = Object.values(BrandCategory).map((value) => ({ title: value, value }));

export const sizeOptions = [
  { title: 'Small', value: 'small' },
  { title: 'Large', value: 'large' },
] as const;

export const availabilityOptions = [
  { title: 'Available', value: ShoppableProductState.Available },
  { title: 'Sold Out', value: ShoppableProductState.SoldOut },
  { title: 'Locked', value: ShoppableProductState.Locked },
] as const;

/**
 * The first option uses an empty string for "no reason", because a choice accepts only strings as
 * values.
 */
export const reasonOptions = [
  { title: '-', value: '' },
  { title: 'Sold Out', value: DisabledReason.ItemSoldOut },
  { title: 'Limit Reached', value: DisabledReason.ItemLimitReached },
  { title: '(Mealkit) Max Limit Reached', value: DisabledReason.ItemMealkitMaxLimitReached },
  { title: '(Addon) No Next Quantity Option', value: DisabledReason.ItemAddonNoNextQuantityOption },
  { title: '(Addon) Max Limit Reached', value: DisabledReason.ItemAddonMaxLimitReached },
  { title: '(Addon Type) Max Limit Reached', value: DisabledReason.ItemAddonTypeMaxLimitReached },
  { title: 'Modular Addon', value: DisabledReason.ItemAddonModular },
] as const;

/**
 * The end of a value carries meaning: isPaired tests for 'paired'. So
 * 'customized_icon_only_and_paired' and 'paired' add pairings, whereas 'customized_icon_only' and
 * the empty value don't. A new value must keep to this.
 */
export const customizationAndPairingOptions = [
  { title: '-', value: '' },
  { title: 'Customizable', value: 'customizable' },
  { title: 'Customizable and Paired', value: 'customizable_and_paired' },
  { title: 'Customizable (Icon Only)', value: 'customizable_icon_only' },
  { title: 'Customizable (Icon Only) and Paired', value: 'customizable_icon_only_and_paired' },
  { title: 'Customized', value: 'customized' },
  { title: 'Customized and Paired', value: 'customized_and_paired' },
  { title: 'Customized (Icon Only)', value: 'customized_icon_only' },
  { title: 'Customized (Icon Only) and Paired', value: 'customized_icon_only_and_paired' },
  { title: 'Paired', value: 'paired' },
] as const;

/** The samples have nothing to customise: that half of the choice changes no card. */
export const isPaired = (choice: CustomizationAndPairing) => choice.endsWith('paired');

/**
 * The tests count on this start: an Edit card at quantity 0, for which the form offers no reason
 * for a disabled decrease.
 */
export const initialParameters: CardParameters = {
  variant: 'EDIT',
  size: 'small',
  brandCategory: BrandCategory.RTE,
  animate: false,
  quantity: 0,
  availability: ShoppableProductState.Available,
  increaseDisabledReason: '',
  decreaseDisabledReason: '',
  showTotalPrice: false,
  customizationAndPairing: '',
};
