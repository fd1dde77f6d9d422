import type { Maybe } from '../../../packages/utility/values';

export {
  isObjectPresent,
  isPopulatedArray,
  isStringPresent,
  type Maybe,
} from '../../../packages/utility/values';

export const isStringNullOrEmpty = (value: Maybe<string>): boolean => !value?.trim();

export const isNullOrUndefined = (value: unknown): value is null | undefined =>
  value === null || value === undefined;

export const keyExists = <T>(value: T): value is NonNullable<T> => !isNullOrUndefined(value);

/** True for nothing and for a plain record without fields, but for no list, text or class instance. */
export const isObjectEmpty = (value: unknown): boolean => {
  if (isNullOrUndefined(value)) return true;
  const isPlainRecord = Object.getPrototypeOf(value) === Object.prototype;
  return isPlainRecord && Object.keys(value).length === 0;
};

/** Merges two style records, the second over the first. An empty one leaves the other as it is. */
export const combineObjects = <T extends object>(first: Maybe<T>, second: Maybe<T>): Partial<T> => {
  if (isObjectEmpty(first)) return second ?? {};
  if (isObjectEmpty(second)) return first ?? {};
  return { ...first, ...second };
};

export const isArrayEmpty = (value: unknown): boolean =>
  !Array.isArray(value) || value.length === 0;

export const isFunction = (value: unknown): value is (...args: never[]) => unknown =>
  typeof value === 'function';
