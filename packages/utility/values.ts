/** What a text, record or list of the service may be as well: missing. */
export type Maybe<T> = T | null | undefined;

export const isPopulatedArray = <T>(value: Maybe<readonly T[]>): value is readonly [T, ...T[]] =>
  Array.isArray(value) && value.length > 0;

/** False only for nothing and for a record without fields: an empty list or text is present. */
export const isObjectPresent = <T>(value: T): value is NonNullable<T> =>
  value !== null &&
  value !== undefined &&
  (typeof value !== 'object' || Array.isArray(value) || Object.keys(value).length > 0);

/** A text of blanks only is not present. */
export const isStringPresent = (value: Maybe<string>): value is string => !!value?.trim();
