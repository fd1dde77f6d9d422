/** A line for who develops the app; elsewhere none is written, since it may hold what is private. */
export const log = (message: string, details?: unknown): void => {
  if (__DEV__) {
    console.info(message, details);
  }
};
