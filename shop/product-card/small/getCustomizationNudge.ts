import type { ShoppableProductCardFragment } from '@graphql';

export interface CustomizationNudge {
  state: 'customizable' | 'customized';
  /** A variation that is shown but no longer in the box can't say what it was changed to. */
  nudgeType: 'icon_and_text' | 'icon_only';
  ingredient?: string;
}

export const getCustomizationNudge = (
  customization: ShoppableProductCardFragment['customization'],
  isSelected: boolean,
): CustomizationNudge | undefined => {
  if (!customization?.group?.variations?.length) return undefined;
  const { isDefault, ingredient } = customization;
  return {
    state: !isDefault && isSelected ? 'customized' : 'customizable',
    nudgeType: isDefault || isSelected ? 'icon_and_text' : 'icon_only',
    ingredient: ingredient?.name,
  };
};
