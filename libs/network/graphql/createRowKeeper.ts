import { replaceEqualDeep } from '@tanstack/react-query';

/**
 * Remembers the last rows, and gives back the same object for each that came out the same. Every answer of the gateway
 * describes everything anew, and a row that is the same object doesn't redraw.
 */
export const createRowKeeper = <Row>(getKey: (row: Row) => string) => {
  let kept = new Map<string, Row>();
  return (rows: Row[]): Row[] => {
    const next = rows.map((row) => replaceEqualDeep(kept.get(getKey(row)), row));
    kept = new Map(next.map((row) => [getKey(row), row]));
    return next;
  };
};
