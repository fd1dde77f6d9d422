import { isAction } from 'redux';

import { SUCCESS } from './rpcData';

let isBeginningUnseen = false;

/**
 * Begins loads that nobody is to see: all that is shown stays until an answer takes its place, and for
 * good where none comes. Any load can run so, as it is.
 */
export const loadUnseen = <Result>(begin: () => Result): Result => {
  const wasBeginningUnseen = isBeginningUnseen;
  isBeginningUnseen = true;
  try {
    return begin();
  } finally {
    isBeginningUnseen = wasBeginningUnseen;
  }
};

export const isLoadingUnseen = (): boolean => isBeginningUnseen;

/** Of what a load tells the store, all but its answers: that it begins, empties something, or fails. */
export const isSignOfLoad = (action: unknown): boolean =>
  isAction(action) &&
  ('rpcActionType' in action
    ? action.rpcActionType !== SUCCESS
    : /^(REQUEST|ERROR|RESET(?!_TO)|CLEAR)_|_(ERROR|CLEAR)$/.test(action.type));
