import type { ScreenWidget } from '@shop/screen-configuration/getScreenConfiguration';

/** One without a readable place goes to the end: the products matter more. */
const placeOf = ({ placement }: ScreenWidget) => {
  const index = placement?.index;
  return typeof index === 'number' && index >= 0 ? index : Number.MAX_SAFE_INTEGER;
};

/**
 * Puts the server's widgets among the products of a listing, each before the one whose place it names. Places count from
 * the first product that is not in the box; a widget that names none belongs elsewhere.
 */
export const placeInterjectingWidgets = <Product>(
  products: Product[],
  selectedCount: number,
  widgets: ScreenWidget[],
): (Product | ScreenWidget)[] => {
  const items: (Product | ScreenWidget)[] = [];
  let placed = 0;
  for (const widget of widgets.filter((it) => it.placement !== undefined).sort((a, b) => placeOf(a) - placeOf(b))) {
    const place = Math.min(selectedCount + placeOf(widget), products.length);
    items.push(...products.slice(placed, place), widget);
    placed = place;
  }
  return items.length === 0 ? products : items.concat(products.slice(placed));
};
