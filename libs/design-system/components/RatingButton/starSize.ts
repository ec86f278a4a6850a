/**
 * Names the star sizes and gives the width of each.
 */
export type StarSize = 'xs' | 'sm' | 'md' | 'lg';

export const STAR_WIDTH = { xs: 16, sm: 24, md: 32, lg: 40 } as const satisfies Record<StarSize, number>;
