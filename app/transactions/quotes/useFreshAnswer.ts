import { useCallback, useEffect, useRef, useState } from 'react';

import { useReturnToApp } from '../../core/device/useReturnToApp';

export interface FreshAnswer<Answer> {
  readonly isLoading: boolean;
  readonly isError: boolean;
  readonly answer: Answer | null;
}

type Ask<Answer> = () => Promise<Answer>;

/** In milliseconds. A price that is older is not shown as that of this moment. */
const TIME_TO_AGE = 60_000;

/**
 * What holds only for the moment, such as a price: asked for when it is shown, when it is about
 * something else, when somebody comes back to the app, and on `refresh`; kept nowhere. An answer to an
 * earlier question is dropped.
 */
export const useFreshAnswer = <Answer>(
  /** Undefined when there is nothing to ask; must be another function only for another question. */
  ask: Ask<Answer> | undefined,
): FreshAnswer<Answer> & { readonly refresh: () => void } => {
  const [latest, setLatest] = useState<{
    readonly ask: Ask<Answer>;
    readonly cameAt: number;
    readonly answer: Answer | null;
  }>();
  const shown = latest?.ask === ask ? latest : undefined;
  const question = useRef<object>(undefined);

  const askAgain = useCallback(() => {
    const asked = {};
    question.current = asked;
    const settle = (answer: Answer | null) => {
      if (ask && question.current === asked) {
        setLatest({ ask, cameAt: Date.now(), answer });
      }
    };
    ask?.().then(settle, () => settle(null));
  }, [ask]);

  const refresh = () => {
    setLatest(undefined);
    askAgain();
  };

  useEffect(() => {
    askAgain();
    return () => {
      question.current = undefined;
    };
  }, [askAgain]);

  useReturnToApp(() => {
    // For who was away for a moment only, nothing moves until there is something newer.
    const isOld = !shown || Date.now() - shown.cameAt > TIME_TO_AGE;
    (isOld ? refresh : askAgain)();
  });

  return {
    isLoading: ask !== undefined && !shown,
    isError: shown?.answer === null,
    answer: shown?.answer ?? null,
    refresh,
  };
};
