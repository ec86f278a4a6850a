interface Choice {
  /** All ids are those of shoppable products. */
  baseId: string;
  chosenId: string;
  addOnIds: readonly string[];
}

/** What a customer made of a product, for events: another variation of it, add-ons to it, or both. */
export const describeChoice = ({ baseId, chosenId, addOnIds }: Choice) => {
  const hasVariation = chosenId !== '' && chosenId !== baseId;
  const hasAddOns = addOnIds.length > 0;
  const itemSelected = hasVariation ? 'Recipe Customization' : hasAddOns ? 'Add-on Pairing' : '';
  return {
    customized_recipe_id: [...addOnIds, ...(hasVariation ? [chosenId] : [])].join(','),
    item_selected: hasVariation && hasAddOns ? 'Both' : itemSelected,
  };
};
