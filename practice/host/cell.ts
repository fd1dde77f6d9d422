/*
 * Keeps a value in a closure and calls the listeners at each set, even if the value is the same.
 * Through useSyncExternalStore a component renders again only if get returns something different
 * by Object.is, so objects must be replaced, not mutated.
 */
import { useSyncExternalStore } from 'react';

/** One value that outlives the components which show it. */
export type Cell<Value> = {
  readonly get: () => Value;
  readonly set: (value: Value) => void;
  readonly subscribe: (listener: () => void) => () => void;
};

export const createCell = <Value>(initial: Value): Cell<Value> => {
  let current = initial;
  const listeners = new Set<() => void>();
  return {
    get: () => current,
    set: value => {
      // Stored before the listeners run, because they read it through get.
      current = value;
      listeners.forEach(listener => listener());
    },
    subscribe: listener => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
};

export const useCell = <Value>(cell: Cell<Value>): Value =>
  useSyncExternalStore(cell.subscribe, cell.get);
