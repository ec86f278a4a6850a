/*
 * Registers the promo code form as soon as it is imported.
 */
import { registerView } from '@app/registration/registerRoot';
import { RedeemPromoCodeFeature } from './RedeemPromoCodeFeature';

registerView('RedeemPromoCode', () => RedeemPromoCodeFeature);
