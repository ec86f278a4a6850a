import { createContext, use } from 'react';
import type { useReactivationBanner } from './useReactivationBanner';

export const ReactivationBannerContext = createContext<ReturnType<typeof useReactivationBanner> | undefined>(undefined);

export const useReactivationBannerContext = () => {
  const banner = use(ReactivationBannerContext);
  if (!banner) throw new Error('useReactivationBannerContext must be used within ReactivationBannerProvider');
  return banner;
};
