import { replaceEqualDeep } from '@tanstack/react-query';
import type { EnrichedProductItem } from './EnrichedProductItem';

/**
 * Remembers the last rows, and gives back the same object for each that came out the same. Every answer of the gateway
 * describes all products anew, and a row that is the same object doesn't redraw.
 */
export const createRowKeeper = () => {
  let kept = new Map<string, EnrichedProductItem>();
  return (rows: EnrichedProductItem[]): EnrichedProductItem[] => {
    const next = rows.map((row) => replaceEqualDeep(kept.get(row.product.id), row));
    kept = new Map(next.map((row) => [row.product.id, row]));
    return next;
  };
};
