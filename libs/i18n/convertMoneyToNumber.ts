/** The server's form of an amount: whole units and billionths. */
export interface Money {
  units: number;
  nanos: number;
}

export const convertMoneyToNumber = ({ units, nanos }: Money) => units + nanos / 1_000_000_000;
