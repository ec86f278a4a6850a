/** The server's form of an amount: whole units and billionths. It may leave out either where it is 0. */
export interface Money {
  units?: number;
  nanos?: number;
}

export const convertMoneyToNumber = ({ units = 0, nanos = 0 }: Money) => units + nanos / 1_000_000_000;
