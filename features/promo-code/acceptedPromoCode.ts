/** The one code that the form takes, in upper case. */
export const ACCEPTED_PROMO_CODE = 'MAPLEJAM';
