import { useEffect, useState } from 'react';

import type { Maybe } from '../../core/values/valueTests';
import { errorsAtFields, type PageErrors, showPageErrors } from './pageErrors';

/** A field takes the focus when it is asked to, not for as long. */
const FOCUS_IS_ASKED_FOR = 250;

interface CheckedFields {
  readonly at: Maybe<string>;
  readonly fields: readonly string[];
}

const fieldsOf = (errors: PageErrors): readonly string[] =>
  errorsAtFields(errors).flatMap(({ field }) => field ?? []);

/**
 * The fields of a page at which errors are told: not before they were left or Next was pressed, and
 * from then on for as long as something is wrong there.
 */
export const usePageErrors = (step: Maybe<string>, findErrors: () => PageErrors) => {
  const [checked, setChecked] = useState<CheckedFields>({ at: null, fields: [] });
  const [isErrorFocused, setIsErrorFocused] = useState(false);
  const fields = checked.at === step ? checked.fields : [];

  useEffect(() => {
    if (!isErrorFocused) {
      return undefined;
    }
    const timer = setTimeout(() => setIsErrorFocused(false), FOCUS_IS_ASKED_FOR);
    return () => clearTimeout(timer);
  }, [isErrorFocused]);

  return {
    errors:
      fields.length > 0
        ? errorsAtFields(findErrors()).filter(({ field = '' }) => fields.includes(field))
        : [],
    isErrorFocused,
    forgetErrors: () => setChecked({ at: null, fields: [] }),
    /** For who wants to go on and cannot. */
    refuse: (found: PageErrors) => {
      const wrong = fieldsOf(found);
      setChecked({ at: step, fields: wrong });
      showPageErrors(found, () => setIsErrorFocused(wrong.length > 0));
    },
    /** For who is still at it: what they have not entered yet is no error before they go on. */
    update: (found: PageErrors) => {
      const isUnfinished = found.some(error => typeof error === 'string');
      const wrong = fieldsOf(found);
      setChecked(({ at, fields: before }) => ({
        at: step,
        fields: isUnfinished ? wrong.filter(field => at === step && before.includes(field)) : wrong,
      }));
    },
  };
};
