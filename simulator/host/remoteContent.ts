/** The content with which the company runs its apps, by key. The simulator's page can replace each entry. */
export const remoteContent: Record<string, unknown> = {
  tiravel_exposed_filter_cold_start: {
    cold_start_filters: [
      { position: 1, type: 'sort-by', option: 'recommended' },
      { position: 2, type: 'diet', option: 'quick' },
      { position: 3, type: 'main-protein', option: 'poultry' },
      { position: 4, type: 'diet', option: 'vegetarian' },
      { position: 5, type: 'main-protein', option: 'beef' },
      { position: 6, type: 'diet', option: 'high-protein' },
    ],
  },
};
