import { createContext, type PropsWithChildren, use } from 'react';
import { type ReactivationBannerInputs, useReactivationBanner } from './useReactivationBanner';

const ReactivationBannerContext = createContext<ReturnType<typeof useReactivationBanner> | undefined>(undefined);

/** Around everything that offers a cancelled plan anew: the banner, its dialogs and the button. */
export const ReactivationBannerProvider = ({ children, ...inputs }: PropsWithChildren<ReactivationBannerInputs>) => (
  <ReactivationBannerContext value={useReactivationBanner(inputs)}>{children}</ReactivationBannerContext>
);

export const useReactivationBannerContext = () => {
  const banner = use(ReactivationBannerContext);
  if (!banner) throw new Error('useReactivationBannerContext must be used within ReactivationBannerProvider');
  return banner;
};
