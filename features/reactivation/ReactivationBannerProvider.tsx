import type { PropsWithChildren } from 'react';
import { ReactivationBannerContext } from './reactivationBannerContext';
import { type ReactivationBannerInputs, useReactivationBanner } from './useReactivationBanner';

/** Around everything that offers a cancelled plan anew: the banner, its dialogs and the button. */
export const ReactivationBannerProvider = ({ children, ...inputs }: PropsWithChildren<ReactivationBannerInputs>) => (
  <ReactivationBannerContext value={useReactivationBanner(inputs)}>{children}</ReactivationBannerContext>
);
