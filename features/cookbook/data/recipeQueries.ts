import { queryClient } from '@bridge/queryClient';
import { useLocalizeParams } from '@libs/network/data/marketParams';
import { RequestIds } from '@libs/network/data/requestIds';
import { type RestQueryOptions, useRestQuery } from '@libs/network/data/useRestQuery';
import { useFetch } from '@libs/network/rest/useFetch';
import { useInfiniteQuery } from '@tanstack/react-query';
import { getExternalRecipeDetail, getExternalRecipes, type RecipesFilter } from './recipeRequests';
import type { ExternalRecipe, ExternalRecipesPage } from './recipeSchemas';

const MINUTE = 60_000;
const listTimes = { staleTime: 5 * MINUTE, gcTime: 10 * MINUTE };
const detailTimes = { staleTime: 10 * MINUTE, gcTime: 15 * MINUTE };

const listId = RequestIds['external-recipes.list'];

/** One page. */
export const useGetExternalRecipes = (params: RecipesFilter = {}, options?: RestQueryOptions<ExternalRecipesPage>) =>
  useRestQuery({ requestId: listId, params, get: getExternalRecipes }, { ...listTimes, ...options });

/** Page after page. Its key says so, since a single page is kept in another form. */
export const useGetExternalRecipesInfinite = (params: RecipesFilter = {}) => {
  const fetch = useFetch();
  const request = { ...params, ...useLocalizeParams() };
  return useInfiniteQuery(
    {
      queryKey: [listId, request, 'pages'],
      queryFn: ({ pageParam }) => {
        const pageRequest = { ...request, cursor: pageParam };
        return getExternalRecipes(pageRequest, [listId, pageRequest], fetch);
      },
      initialPageParam: undefined as string | undefined,
      getNextPageParam: ({ pagination }) => (pagination.has_more && pagination.next_cursor) || undefined,
      ...listTimes,
    },
    queryClient,
  );
};

export const useGetExternalRecipeDetail = (params: { id: string }, options?: RestQueryOptions<ExternalRecipe>) =>
  useRestQuery(
    { requestId: RequestIds['external-recipes.detail'], params, get: getExternalRecipeDetail },
    { ...detailTimes, ...options },
  );

/** Without an id nothing is asked. */
export const useRecipeDetail = (id: string | undefined, options?: RestQueryOptions<ExternalRecipe>) =>
  useGetExternalRecipeDetail({ id: id ?? '' }, { enabled: Boolean(id), ...options });
