export type StepperSize = 'sm' | 'lg';

/** The least width of each part, and the least height of the buttons. */
export const STEPPER_SIZES = { sm: 40, lg: 48 } as const satisfies Record<StepperSize, number>;
