import type { ProductFilteringChoiceFilter, ShoppableProductCardFragment } from '@graphql';
import { useGetStoreProductsQuery } from '../storefront/useGetStoreProductsQuery';
import type { OpeningProducts } from '../storefront/useStorefrontSetup';

export interface ListingParams {
  planId?: string;
  selectedWeekId: string;
  selectedCategory?: string;
  /** Narrows the category down. */
  selectedSubcategory?: string;
  selectedFilters?: ProductFilteringChoiceFilter[];
  selectedSorting?: string;
  /** What came with the store's opening answer. */
  initialData?: OpeningProducts;
}

export type ProductListingResult =
  | { status: 'loading' }
  | { status: 'error'; error: Error; retry: () => void }
  | { status: 'success'; data: ShoppableProductCardFragment[] };

const getCategory = ({ selectedCategory, selectedSubcategory }: ListingParams) =>
  selectedSubcategory || selectedCategory || undefined;

/** The opening products, if they are what this listing asks for. */
const getOpeningProducts = (params: ListingParams) => {
  const { initialData: opening, selectedWeekId, selectedFilters, selectedSorting } = params;
  const isAskedFor =
    opening?.weekId === selectedWeekId &&
    opening.categoryId === getCategory(params) &&
    !selectedFilters?.length &&
    !selectedSorting;
  return isAskedFor && opening.products.length > 0 ? opening : undefined;
};

const getVariables = (params: ListingParams) => {
  const categoryId = getCategory(params);
  return {
    selectedWeek: params.selectedWeekId,
    filter: { category: categoryId ? { categoryId } : undefined, filter: params.selectedFilters },
    sort: params.selectedSorting ? { type: params.selectedSorting } : undefined,
  };
};

export const useGetStoreProducts = (params: ListingParams) => {
  const opening = getOpeningProducts(params);
  const query = useGetStoreProductsQuery({ variables: getVariables(params), skip: opening?.isComplete ?? false });
  // A long category shows its first products while the others are on their way.
  // A query that is skipped again still holds the products of the week before.
  if (opening && (opening.isComplete || !query.data))
    return { ...query, data: opening.products, error: undefined, loading: false };
  return query;
};

/** The products of a week's category under the filters. */
export const useProductListing = (params: ListingParams): ProductListingResult => {
  const { data, loading, error, retry } = useGetStoreProducts(params);
  if (loading) return { status: 'loading' };
  if (error || !data) return { status: 'error', error: error ?? new Error('Unknown error'), retry };
  return { status: 'success', data };
};
