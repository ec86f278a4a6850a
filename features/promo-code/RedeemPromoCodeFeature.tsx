import { ScreenEntryProvider } from '@app/providers/entryProviders';
import { RedeemPromoCodeScreen } from './RedeemPromoCodeScreen';

/** The form as a view of the host's; it needs the insets of a whole screen. */
export const RedeemPromoCodeFeature = () => (
  <ScreenEntryProvider>
    <RedeemPromoCodeScreen />
  </ScreenEntryProvider>
);
