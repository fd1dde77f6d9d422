/** A sentence, followed by the values that fill it and stand out in it. */
export type ReviewLine = readonly [template: string, ...values: string[]];

/** What the participant agrees to, or is warned of. */
export interface ReviewItem {
  readonly isWarning?: boolean;
  readonly lines: readonly ReviewLine[];
}

export const agreed = (...lines: readonly ReviewLine[]): ReviewItem => ({ lines });

export const warning = (...lines: readonly ReviewLine[]): ReviewItem => ({
  isWarning: true,
  lines,
});
