import { useFeatureContent } from '@bridge/remote-config/useFeatureContent';
import type { GetCartQuery } from '@graphql';
import { RequestIds } from '@libs/network/data/requestIds';
import { useGetCartQuery } from '@shop/selection/useGetCartQuery';
import { useQuery } from '@tanstack/react-query';

const UpsellAddonsFeature = { key: 'add-ons_in_cart', defaultContent: {} } as const;

/** Loads a week's cart, once the host has said which add-ons to suggest in it. */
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

  // A delivery that was moved comes at other hours. This query holds no data: it has the cart loaded again whenever the
  // REST records of deliveries are renewed (`renewDeliveries`), or, if the cart is closed then, when it next opens.
  useQuery({
    queryKey: [RequestIds['customer.delivery'], { cartOf: selectedWeek }],
    queryFn: () => refetch().then(() => null),
    initialData: null,
  });

  // If the host answers only after the cart has opened, the cart loads again, and stays on the screen meanwhile.
  const cart = (data ?? previousData) as GetCartQuery | undefined; // Complete: no part of it is deferred.
  return { data: cart, loading: !cart && (loading || isLoading), error, refetch };
};
