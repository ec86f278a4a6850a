/** The text that asks for the meals which a box still lacks. */
export const askForMeals = (number: number) => ({
  key: `store.editableOrderSummary.floatingButton.select-x-more-${number > 1 ? 'meals' : 'meal'}`,
  params: { number },
});
