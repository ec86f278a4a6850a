/** A meal or an add-on in a strip of pictures. */
export interface CarouselItem {
  id: string;
  name?: string;
  image?: string;
  /** Leads to the details; empty where there are none. */
  shoppableProductId: string;
}

/** Appended to a strip, these become the card that leads to everything on offer. */
export const editMealsButton: CarouselItem = { id: 'editMealsButtonId', shoppableProductId: '' };
export const editAddonsButton: CarouselItem = { id: 'editAddonsButtonId', shoppableProductId: '' };
