import { useProductControls } from '@shop/product-card/selection/useProductControls';
import { use } from 'react';
import { IsBoxLoadingContext } from './data/CartDataContext';

/**
 * The buttons of a product in the cart. All of them wait until the box is there: a save sends the whole box, and that of the
 * cache would undo what was changed on the website.
 */
export const useCartControls = (options: Parameters<typeof useProductControls>[0]) => {
  const isBoxLoading = use(IsBoxLoadingContext);
  const { add, increase, decrease } = useProductControls(options);
  return {
    add: { isDisabled: isBoxLoading, onPress: add },
    increase: { ...increase, isDisabled: increase.isDisabled || isBoxLoading },
    decrease: { ...decrease, isDisabled: decrease.isDisabled || isBoxLoading },
  };
};
