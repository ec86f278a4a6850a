import type { Translations } from '@libs/i18n/translations';

/** The one code that the form takes, in upper case. */
const ACCEPTED_PROMO_CODE = 'MAPLEJAM';

/** Letters count in either case. Blanks around a code count as part of it. */
export const checkPromoCode = (code: string, translateRaw: Translations['translateRaw']) => {
  if (!code.trim())
    return {
      isAccepted: false,
      message: translateRaw('promo-code.missing'),
    };
  return code.toUpperCase() === ACCEPTED_PROMO_CODE
    ? { isAccepted: true, message: translateRaw('promo-code.applied') }
    : {
        isAccepted: false,
        message: translateRaw('promo-code.invalid'),
      };
};
