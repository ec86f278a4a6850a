const offsets = new Map<string | undefined, number>();

/**
 * The gateway's time: the machine's own until it is set, for everybody or for one customer, and running on from there.
 * Tokens do not follow it, since the layer judges them by the device's clock.
 */
export const now = (customerKey?: string) =>
  new Date(Date.now() + (offsets.get(customerKey) ?? offsets.get(undefined) ?? 0));

export const setClock = (moment: string, customerKey?: string) => {
  const offset = Date.parse(moment) - Date.now();
  if (Number.isNaN(offset)) throw new Error(`Not a moment: ${moment}`);
  offsets.set(customerKey, offset);
};

export const resetClock = () => offsets.clear();
