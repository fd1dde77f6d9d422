import { useCell } from './cell';
import { session } from './session';
import { SessionEndedPage } from './SessionEndedPage';
import { SignInPage } from './SignInPage';

/** What the host itself shows while the app does not run. */
export const SessionPage = () => {
  const current = useCell(session);

  switch (current.kind) {
    case 'starting':
    case 'running':
      return null;
    case 'signIn':
      return <SignInPage problem={current.problem} />;
    case 'ended':
      return <SessionEndedPage expired={current.expired} />;
  }
};
