import { type BarPlace, ReactivationBannerCollapsed } from './banner/ReactivationBannerCollapsed';
import { DiscountErrorDialog } from './promo-code/DiscountErrorDialog';
import { PromoCodeModal } from './promo-code/PromoCodeModal';
import { PromoCodeSwapModal } from './promo-code/PromoCodeSwapModal';
import { useReactivationBannerContext } from './reactivationBannerContext';

/** What lies over the list that the banner scrolls away with: the bar that takes its place, and its dialogs. */
export const ReactivationBannerFeature = (place: BarPlace) => {
  const { hasBanner } = useReactivationBannerContext();
  return (
    <>
      {hasBanner && <ReactivationBannerCollapsed {...place} />}
      <PromoCodeSwapModal />
      <DiscountErrorDialog />
      <PromoCodeModal />
    </>
  );
};
