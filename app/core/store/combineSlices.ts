import type { AppAction } from './types';

/** A reducer names the actions that it knows; it is given every action and ignores the others. */
type SliceReducer<State> = (state: State | undefined, action: never) => State;

type SliceReducers<State> = { readonly [Key in keyof State]: SliceReducer<State[Key]> };

/** One reducer out of one for each key; the record is replaced only when a part of it changed. */
export const combineSlices = <State extends object>(reducers: SliceReducers<State>) => {
  const keys = Object.keys(reducers) as (keyof State)[];

  return (state: State | undefined, action: AppAction): State => {
    const next = {} as State;
    let hasChanged = false;
    for (const key of keys) {
      next[key] = reducers[key](state?.[key], action as never);
      hasChanged ||= next[key] !== state?.[key];
    }
    return state && !hasChanged ? state : next;
  };
};
