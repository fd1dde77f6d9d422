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
