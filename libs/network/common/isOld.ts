/** Milliseconds. */
export const FRESH_FOR = 5 * 60_000;

/** Whether the gateway's answer of that time is asked for again once the customer comes back to the app. */
export const isOld = (answeredAt: number) => Date.now() - answeredAt > FRESH_FOR;
