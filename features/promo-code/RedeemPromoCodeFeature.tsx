import { ScreenEntryProvider } from '@app/providers/entryProviders';
import { RedeemPromoCodeScreen } from './RedeemPromoCodeScreen';

/** The host mounts the form as a view. It fills a whole screen, and so needs the insets of one. */
export const RedeemPromoCodeFeature = () => (
  <ScreenEntryProvider>
    <RedeemPromoCodeScreen />
  </ScreenEntryProvider>
);
