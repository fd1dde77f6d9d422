/**
 * Names the two icon sides, as values and as a type.
 */
export const SvgPlacement = { LEFT: 'LEFT', RIGHT: 'RIGHT' } as const;

export type SvgPlacement = (typeof SvgPlacement)[keyof typeof SvgPlacement];
