import { type CategoryFragment, type DeliveryFragment, FilterChoice, type FilterFragment } from '@graphql';
import { DATE_FORMATS } from '@libs/i18n/useFormatDate';
import type { StoreCategory } from './StoreCategory';
import { FilterChoiceEnum, type StoreFilter } from './StoreFilter';
import type { ProcessedInitialStoreData } from './useGetInitialStoreQuery';
import { describeDates, type WeekItem } from './WeekItem';

const PROMISE_TYPES: Record<string, string | undefined> = { addons: 'PROMISE_TYPE_ADDON_BASKET' };

const SKIPPED_STATES = ['DeliveryStatePaused', 'DeliveryStateDonated'];

const toWeekItem = ({ week, dates, flags, state }: DeliveryFragment, locale: string): WeekItem => ({
  id: week,
  ...describeDates(dates, locale, DATE_FORMATS.DATE_PADDED),
  deliveryState: state.type,
  isSkipped: SKIPPED_STATES.includes(state.type),
  isEditable: flags.isMealChoiceEnabled,
});

const toStoreCategory = ({ id, name, itemCount, subcategories }: CategoryFragment): StoreCategory => ({
  id,
  name: name ?? '',
  itemCount,
  unfilteredItemCount: itemCount, // Nothing is filtered yet.
  subcategories: subcategories ?? [],
  applicablePromiseType: PROMISE_TYPES[id],
});

const toStoreFilter = ({ name, type, choice, options }: FilterFragment): StoreFilter => ({
  title: name,
  type,
  choice: choice === FilterChoice.Single ? FilterChoiceEnum.Single : FilterChoiceEnum.Multi,
  options: options.map((option) => ({ title: option.name, type: option.type })),
});

export const selectAllFromInitialStoreData = (data: ProcessedInitialStoreData | undefined, locale: string) => ({
  productsForSelectedDelivery: data?.processedProductsForSelectedDelivery ?? [],
  weeks: (data?.processedDeliveryList ?? []).map((delivery) => toWeekItem(delivery, locale)),
  categories: (data?.processedCategoryList ?? []).map(toStoreCategory),
  filters: (data?.processedFilterList ?? []).map(toStoreFilter),
});
