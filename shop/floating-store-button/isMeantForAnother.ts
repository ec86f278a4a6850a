/** The longest time between the two taps of an impatient finger. */
const DOUBLE_TAP = 300;

let last = { stack: '', screen: '', time: 0 };

/**
 * Whether a press was meant for the button that the one before has just taken away: the next screen has its own at the
 * same place, and a second tap on "Continue" would end the order there.
 */
export const isMeantForAnother = (stack: string, screen: string) => {
  const time = performance.now();
  const isMeant = stack === last.stack && screen !== last.screen && time - last.time < DOUBLE_TAP;
  last = { stack, screen: isMeant ? last.screen : screen, time };
  return isMeant;
};
