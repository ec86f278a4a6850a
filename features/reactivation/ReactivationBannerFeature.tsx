import { type BarPlace, ReactivationBannerCollapsed } from './banner/ReactivationBannerCollapsed';
import { DiscountErrorDialog } from './promo-code/DiscountErrorDialog';
import { PromoCodeModal } from './promo-code/PromoCodeModal';
import { PromoCodeSwapModal } from './promo-code/PromoCodeSwapModal';
import { useReactivationBannerContext } from './ReactivationBannerProvider';

/** Lies over the deliveries feed: the bar that shows once the banner is scrolled away, and the dialogs about vouchers. */
export const ReactivationBannerFeature = (place: BarPlace) => {
  const { subscription } = useReactivationBannerContext();
  return (
    <>
      {subscription && <ReactivationBannerCollapsed {...place} />}
      <PromoCodeSwapModal />
      <DiscountErrorDialog />
      <PromoCodeModal />
    </>
  );
};
