/** A meal or an add-on in a strip of pictures. */
export interface CarouselItem {
  id: string;
  name?: string;
  image?: string;
  /** The id that the product's details are opened with. */
  shoppableProductId: string;
}

/** As the last item of a strip, these are shown as its "Browse all" card. */
export const editMealsButton: CarouselItem = { id: 'editMealsButtonId', shoppableProductId: '' };
export const editAddonsButton: CarouselItem = { id: 'editAddonsButtonId', shoppableProductId: '' };
