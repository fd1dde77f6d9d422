/** As on the phones: a task runs as soon as the current one is done. */
export const InteractionManager = {
  runAfterInteractions(task: () => void): { cancel: () => void } {
    const timer = setTimeout(task, 0);
    return { cancel: () => clearTimeout(timer) };
  },
};
