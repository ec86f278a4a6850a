import { registerView } from '@app/registration/registerRoot';

registerView('RedeemPromoCode', () => require('./RedeemPromoCodeFeature').RedeemPromoCodeFeature);
