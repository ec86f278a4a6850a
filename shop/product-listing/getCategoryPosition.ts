interface Entry {
  id: string;
}

/** Where a category stands among the tabs, from 1. */
export const getCategoryPosition = (category: Entry | undefined, categories: readonly Entry[]): number | undefined => {
  const index = categories.findIndex(({ id }) => id === category?.id);
  return index < 0 ? undefined : index + 1;
};
