import type { ScreenWidget } from '@shop/screen-configuration/screenConfiguration';

/** Whether the server wants a widget among the products of the list. */
export const isInterjectingWidget = (widget: ScreenWidget) => 'placement' in widget;

/** A widget whose place can't be read goes to the end. */
const placeOf = ({ placement }: ScreenWidget) => {
  const index = placement?.index;
  return typeof index === 'number' && index >= 0 ? index : Number.MAX_SAFE_INTEGER;
};

/** Puts widgets among products, each before the one whose place it names. */
export const placeInterjectingWidgets = <Product>(products: Product[], widgets: ScreenWidget[]) => {
  const items: (Product | ScreenWidget)[] = [];
  let placed = 0;
  for (const widget of [...widgets].sort((a, b) => placeOf(a) - placeOf(b))) {
    const place = Math.min(placeOf(widget), products.length);
    items.push(...products.slice(placed, place), widget);
    placed = place;
  }
  return items.concat(products.slice(placed));
};
