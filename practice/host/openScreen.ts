/** Opens a screen that nothing in the app leads to; the tab that holds it has to be in view. */
export const openScreen = async (routeName: string): Promise<void> => {
  const { pushScreen } = await import('../../app/core/navigation/navigation');
  const { whenTransitionHasEnded } = await import('../../app/core/navigation/transitioningFlag');
  await whenTransitionHasEnded();
  pushScreen<string>(routeName, {});
};
