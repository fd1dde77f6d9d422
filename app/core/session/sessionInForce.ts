/** Tells the session in force from every other one; none while nobody is signed in. */
let current: symbol | undefined;

/** What its end undoes. */
const undoings = new Set<() => void>();

export const getSession = (): symbol | undefined => current;

export const setSession = (session: symbol | undefined): void => {
  current = session;
  const due = [...undoings];
  undoings.clear();
  due.forEach(undo => undo());
};

/**
 * What somebody waits for. Once their session is over, it never comes: whatever they would tell, open or
 * ask for then would reach whoever has signed in since.
 */
export const duringSession = async <Answer>(ask: () => Promise<Answer>): Promise<Answer> => {
  const session = current;
  try {
    return await ask();
  } finally {
    if (session !== current) {
      await new Promise(() => {});
    }
  }
};

/** For what must not stay when the session ends before it is done. Gives what calls that off. */
export const atSessionEnd = (undo: () => void): (() => void) => {
  undoings.add(undo);
  return () => undoings.delete(undo);
};
