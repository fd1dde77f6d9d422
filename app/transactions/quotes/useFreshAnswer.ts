import { useCallback, useEffect, useRef, useState } from 'react';

import { useReturnToApp } from '../../core/device/useReturnToApp';

export interface FreshAnswer<Answer> {
  readonly isLoading: boolean;
  readonly isError: boolean;
  readonly answer: Answer | null;
}

/**
 * What holds only for the moment, such as a price: asked for when it is shown, when it is about
 * something else, when somebody comes back to the app, and on `refresh`; kept nowhere. An answer to an
 * earlier question is dropped.
 */
export const useFreshAnswer = <Answer>(
  /** Undefined when there is nothing to ask; must be another function only for another question. */
  ask: (() => Promise<Answer>) | undefined,
): FreshAnswer<Answer> & { readonly refresh: () => void } => {
  const [state, setState] = useState<FreshAnswer<Answer>>({
    isLoading: ask !== undefined,
    isError: false,
    answer: null,
  });
  const latest = useRef<object>(undefined);

  const load = useCallback(
    (isSeen: boolean) => {
      const question = {};
      latest.current = question;
      const settle = (next: Partial<FreshAnswer<Answer>>) => {
        if (latest.current === question) {
          setState({ isLoading: false, isError: false, answer: null, ...next });
        }
      };
      if (isSeen) {
        settle({ isLoading: ask !== undefined });
      }
      ask?.().then(
        answer => settle({ answer }),
        () => settle({ isError: true }),
      );
    },
    [ask],
  );

  useEffect(() => {
    load(true);
    return () => {
      latest.current = undefined;
    };
  }, [load]);
  // Most were away for a moment only: nothing moves until there is something newer.
  useReturnToApp(() => load(false));

  return { ...state, refresh: () => load(true) };
};
