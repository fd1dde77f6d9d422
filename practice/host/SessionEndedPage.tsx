/*
 * Tells the user that the session expired or was ended, and offers one button, focused from the
 * start, that calls signInAgain.
 */
import { farewell, signInAgain } from './session';

export const SessionEndedPage = ({ expired }: { readonly expired: boolean }) => (
  <section className="hostPage ended">
    <h1>{farewell(expired)}</h1>
    <p>
      {expired
        ? 'For your security, please sign in again to go on.'
        : 'Your session has ended. See you soon.'}
    </p>
    <button type="button" className="primary" autoFocus onClick={signInAgain}>
      Sign in again
    </button>
  </section>
);
