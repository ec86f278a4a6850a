import { getJson } from './json';
import { type LocalizedParams, marketQuery } from './marketParams';
import { RequestIds } from './requestIds';
import { type Getter, type RestQueryOptions, useRestQuery } from './useRestQuery';

interface ProductsParams {
  /** Of product families. */
  handles: readonly string[];
}

const getProducts: Getter<ProductsParams & LocalizedParams, unknown> = ({ handles, ...market }, queryKey, fetch) =>
  getJson(fetch, queryKey, '/products-service/products', {
    query: { ...marketQuery(market), families: handles.join(','), take: 'all' },
  });

/** The boxes on sale in these families. */
export const useProducts = <Selected = unknown>(
  params: ProductsParams,
  options?: RestQueryOptions<unknown, Selected>,
) => useRestQuery({ requestId: RequestIds['products.products'], params, get: getProducts }, options);
