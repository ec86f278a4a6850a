export const RTEHomeModuleFeatureContentKeys = {
  COVID_19_FEATURE_CONTENT: 'qlmb_covid_19',
  MAX_FUTURE_WEEKS_CONFIG: 'qlmb_max_future_weeks',
} as const;

export const RTEStoreModuleFeatureContentKeys = { COLD_START_FILTERS: 'tiravel_exposed_filter_cold_start' } as const;

export const DynamicScreenFeatureContentKeys = { BENEFITS_REDIRECTION_CONFIG: 'benefits_redirection_config' } as const;

export const RCSFeatureContentKeys = { WEBSITE: 'qlmb_website' } as const;
