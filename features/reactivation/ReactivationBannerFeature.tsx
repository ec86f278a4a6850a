import { type BannerPlace, ReactivationBannerVariants } from './banner/ReactivationBannerVariants';
import { DiscountErrorDialog } from './promo-code/DiscountErrorDialog';
import { PromoCodeModal } from './promo-code/PromoCodeModal';
import { PromoCodeSwapModal } from './promo-code/PromoCodeSwapModal';
import { useReactivationBannerContext } from './reactivationBannerContext';

/** Offers a cancelled plan anew, over the top of a list that scrolls. */
export const ReactivationBannerFeature = (place: BannerPlace) => {
  const { subscription, isLoading } = useReactivationBannerContext();
  return (
    <>
      {(subscription || isLoading) && <ReactivationBannerVariants {...place} />}
      <PromoCodeSwapModal />
      <DiscountErrorDialog />
      <PromoCodeModal />
    </>
  );
};
