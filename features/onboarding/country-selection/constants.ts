/**
 * Names the trace and the test IDs of the country list.
 */
export const COUNTRY_SELECTION_TRACE_ID = 'qlmb_onboarding_country_selection';

export const COUNTRY_SELECTION_TEST_IDS = {
  list: 'country-selection',
  backButton: 'back-button',
  // Needs the locale too, because one country can fill several rows.
  container: (locale: string, country: string) => `country_selection_container_${locale}_${country}`,
  flagIcon: 'country_selection_flag_icon_test_id',
  checkmarkIcon: 'country_selection_checkmark_icon_test_id',
};
