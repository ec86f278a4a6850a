import { useFeatureContent } from '@bridge/remote-config/useFeatureContent';
import type { GetCartQuery } from '@graphql';
import { useGetCartQuery } from '@shop/selection/useGetCartQuery';

const UpsellAddonsFeature = { key: 'add-ons_in_cart', defaultContent: {} } as const;

/** Loads a week's cart once the host has said what to suggest beside it. */
export const useDataLoader = (selectedWeek: string) => {
  const { data: { addonsCarouselCount, slug = '' } = {}, isLoading } = useFeatureContent(UpsellAddonsFeature);
  const { data, previousData, loading, error, refetch } = useGetCartQuery({
    variables: {
      upsellAddOnsCategory: slug,
      upsellAddOnsCount: addonsCarouselCount,
      includeUpsellAddOns: Boolean(slug && addonsCarouselCount),
      selectedWeek,
    },
    skip: isLoading,
    fetchPolicy: 'cache-first',
    notifyOnNetworkStatusChange: false,
  });
  // A host that answers late brings suggestions, and must not take the open cart away.
  const cart = (data ?? previousData) as GetCartQuery | undefined; // Nobody asks for parts of it.
  return { data: cart, loading: !cart && (loading || isLoading), error, refetch };
};
