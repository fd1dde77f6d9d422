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

  const askAgain = useCallback(() => {
    const question = {};
    latest.current = question;
    const settle = (next: Partial<FreshAnswer<Answer>>) => {
      if (latest.current === question) {
        setState({ isLoading: false, isError: false, answer: null, ...next });
      }
    };
    ask?.().then(
      answer => settle({ answer }),
      () => settle({ isError: true }),
    );
  }, [ask]);

  const refresh = useCallback(() => {
    setState({ isLoading: ask !== undefined, isError: false, answer: null });
    askAgain();
  }, [ask, askAgain]);

  useEffect(() => {
    refresh();
    return () => {
      latest.current = undefined;
    };
  }, [refresh]);
  // Most were away for a moment only: nothing moves until there is something new.
  useReturnToApp(askAgain);

  return { ...state, refresh };
};
