/** The home page of the sister brand's shop. */
export const SISTER_BRAND_SITE = 'https://www.korvaneform.example';
