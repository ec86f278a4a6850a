import { assertNever } from '@app/typing/assertNever';
import { DisabledReason } from '@graphql';
import type { Translations } from '@libs/i18n/translations';

/** The namespace of the product card's texts. */
export const TRANSLATION_GROUP = 'features.ProductCard';

interface Options {
  translateRaw: Translations['translateRaw'];
  /** The namespace, with which the keys begin. */
  group: string;
  /** The name of the category that is full, where it is known. */
  category?: string;
}

/** Why the server doesn't allow a change of quantity, in the customer's words; empty when there is nothing to say. */
export const tooltipContent = (
  reason: DisabledReason | null | undefined,
  { translateRaw, group, category }: Options,
): string => {
  switch (reason) {
    case null:
    case undefined:
      return '';
    case DisabledReason.ItemAddonModular:
      return 'This product can only be modified together with the main recipe';
    case DisabledReason.ItemAddonNoNextQuantityOption:
      return 'This product does not have a next quantity option';
    case DisabledReason.ItemAddonMaxLimitReached:
    case DisabledReason.ItemMealkitMaxLimitReached:
      return translateRaw(`${group}.single-menu-screen.remove-meal`);
    case DisabledReason.ItemAddonTypeMaxLimitReached:
      return category
        ? translateRaw(`${group}.tooltip-warning.reached-max-units-type`, { category })
        : translateRaw(`${group}.tooltip-warning.reached-max-units-kind`);
    case DisabledReason.ItemLimitReached:
      return translateRaw(`${group}.multiple-up.selection-limit-reached`);
    case DisabledReason.ItemSoldOut:
      return translateRaw(`${group}.sold-out-disabled-cta-tooltip`);
    default:
      return assertNever(reason) ?? '';
  }
};
