import { readWeek } from '@libs/i18n/deliveryWeek';
import { useNextModifiableWeek } from '@shop/deliveries/useNextModifiableWeek';
import { usePlanToShopFor } from '@shop/deliveries/usePlanToShopFor';
import type { StoreStackParamsList } from '@shop/navigation/StoreStackParamsList';
import type { StoreStackRoutes } from '@shop/navigation/storeStackRoutes';
import { ProvisionalListing } from '@shop/product-listing/ProvisionalListing';
import { Upsell } from './market/Upsell';

interface Props {
  route: { params?: StoreStackParamsList[StoreStackRoutes.Upsell] };
}

/** The add-on market, for the week that was asked for or else the next that the customer can change. */
export const UpsellModule = ({ route: { params } }: Props) => {
  const { subscriptionId, isMissing, askAgain } = usePlanToShopFor();
  const namedWeek = readWeek(params?.weekId);
  const nextWeek = useNextModifiableWeek(subscriptionId, { isNeeded: !namedWeek });
  const week = namedWeek || nextWeek.data;

  if (subscriptionId && week) return <Upsell key={week} params={params} weekId={week} />;
  const hasNoWeek = nextWeek.isError || (nextWeek.isSuccess && !week);
  return (
    <ProvisionalListing hasFailed={isMissing || hasNoWeek} onRetry={isMissing ? askAgain : () => nextWeek.refetch()} />
  );
};
