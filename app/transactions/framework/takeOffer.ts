import type { Maybe } from '../../core/values/valueTests';

/** A page that asks to choose among nothing would lead nowhere: the call that offers none has failed. */
export const requireOffer = <One>(offered: Maybe<readonly One[]>): readonly One[] => {
  if (!offered || offered.length === 0) {
    throw new Error('There is nothing to choose from');
  }
  return offered;
};

/**
 * What is chosen once an offer has come. There may have been another one before: what this one does not
 * have counts as not chosen.
 */
export const takeOffer = <One>(
  offered: Maybe<readonly One[]>,
  isChosen: (one: One) => boolean,
): readonly One[] => requireOffer(offered).filter(isChosen);
