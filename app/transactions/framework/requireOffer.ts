import type { Maybe } from '../../core/values/valueTests';

/** A page that asks to choose among nothing would lead nowhere: the call that offers none has failed. */
export const requireOffer = (offered: Maybe<readonly unknown[]>): void => {
  if (!offered || offered.length === 0) {
    throw new Error('There is nothing to choose from');
  }
};
