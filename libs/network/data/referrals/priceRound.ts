interface RoundOptions {
  decimals?: number;
  isCents?: boolean;
  /** Gives a text with exactly that many decimals. */
  useString?: boolean;
  /** Drops the zeros at the end of the text's fraction. */
  cutZeros?: boolean;
}

export function priceRound(value: number, options: RoundOptions & { useString: true }): string;
export function priceRound(value: number, options?: RoundOptions & { useString?: false }): number;
export function priceRound(
  value: number,
  { decimals = 2, isCents = false, useString = false, cutZeros = false }: RoundOptions = {},
): number | string {
  const factor = 10 ** decimals;
  const rounded = Math.round((isCents ? value / 100 : value) * factor) / factor;
  if (!useString) return rounded;
  const text = rounded.toFixed(decimals);
  return cutZeros && decimals > 0 ? text.replace(/\.?0+$/, '') : text;
}
