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

/** A single page of the list. */
export const useGetExternalRecipes = (params: RecipesFilter = {}, options?: RestQueryOptions<ExternalRecipesPage>) =>
  useRestQuery({ requestId: listId, params, get: getExternalRecipes }, { ...listTimes, ...options });

/** The whole list, page by page. "pages" keeps its key apart from that of a single page, cached differently. */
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

/** Sends no request while there is no id. */
export const useRecipeDetail = (id: string | undefined, options?: RestQueryOptions<ExternalRecipe>) =>
  useGetExternalRecipeDetail({ id: id ?? '' }, { enabled: Boolean(id), ...options });
