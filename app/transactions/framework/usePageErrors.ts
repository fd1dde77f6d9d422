import { useEffect, useState } from 'react';

import type { Maybe } from '../../core/values/valueTests';
import { errorsAtFields, type PageError, type PageErrors, showPageErrors } from './pageErrors';

/** A field takes the focus when it is asked to, not for as long. */
const FOCUS_IS_ASKED_FOR = 250;

/** The errors that a page tells at its fields, until it is left. */
export const usePageErrors = (step: Maybe<string>) => {
  const [told, setTold] = useState<{
    readonly at: string;
    readonly errors: readonly PageError[];
  }>();
  const [isErrorFocused, setIsErrorFocused] = useState(false);
  const errors = told && told.at === step ? told.errors : [];

  useEffect(() => {
    if (!isErrorFocused) {
      return undefined;
    }
    const timer = setTimeout(() => setIsErrorFocused(false), FOCUS_IS_ASKED_FOR);
    return () => clearTimeout(timer);
  }, [isErrorFocused]);

  const tell = (atFields: readonly PageError[]) => {
    if (step) {
      setTold({ at: step, errors: atFields });
    }
  };

  return {
    errors,
    isErrorFocused,
    forgetErrors: () => setTold(undefined),
    /** For who wants to go on and cannot. */
    refuse: (found: PageErrors) => {
      const atFields = errorsAtFields(found);
      tell(atFields);
      showPageErrors(found, () => setIsErrorFocused(atFields.length > 0));
    },
    /** For who is still at it: what they have not entered yet is no error before they go on. */
    update: (found: PageErrors) => {
      const isUnfinished = found.some(error => typeof error === 'string');
      const isTold = ({ field, message }: PageError) =>
        errors.some(one => one.field === field && one.message === message);
      tell(errorsAtFields(found).filter(error => !isUnfinished || isTold(error)));
    },
  };
};
