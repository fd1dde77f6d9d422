/*
 * Lets the user pick a practice participant and hands the choice to signIn. The participants are
 * fetched after the first render, and a failure takes the place of any problem the page was opened
 * with. The phone and the biometric option are kept in the address rather than in state, so
 * changing one of them loads the page again with a new query.
 */
import { useEffect, useState } from 'react';
import { messageOf } from '../messageOf';
import { phone } from '../web/phone';
import { addressWith, isBiometricSignIn } from './address';
import { useCell } from './cell';
import { phoneSettings } from './phoneSettings';
import { signIn } from './session';
import { fetchParticipants, type PracticeParticipant } from './startProperties';

/**
 * Each os is written into the address as it stands and compared with phone to mark the current
 * link.
 */
const PHONES = [
  { os: 'ios', name: 'iPhone' },
  { os: 'android', name: 'Android' },
] as const;

type Props = { readonly problem?: string };

export const SignInPage = ({ problem }: Props) => {
  // The setting makes the checkbox appear, but the address decides whether it is ticked. It also
  // appears if only the address asks for biometrics, so that it can be unticked: null removes the
  // parameter, while an empty text keeps it present.
  const { biometricSignIn } = useCell(phoneSettings);
  // Undefined until the answer arrives; an empty list means that it arrived with nobody in it.
  const [participants, setParticipants] = useState<readonly PracticeParticipant[]>();
  // The prop is only the starting value: a new problem given to the mounted page does not replace
  // it.
  const [failure, setFailure] = useState(problem);

  useEffect(() => {
    fetchParticipants().then(setParticipants, (error: unknown) => setFailure(messageOf(error)));
  }, []);

  return (
    <section className="hostPage signIn">
      <header>
        <h1>{phone === 'ios' ? 'Plenford' : 'Holdmere'}</h1>
        <a href={addressWith({ components: '', os: phone })}>Components</a>
      </header>
      <p>Choose who signs in. Everybody here is made up, so try whatever you like.</p>

      <nav className="phones" aria-label="Phone">
        {PHONES.map(({ os, name }) => (
          <a key={os} href={addressWith({ os })} aria-current={os === phone}>
            {name}
          </a>
        ))}
      </nav>

      {(biometricSignIn || isBiometricSignIn()) && (
        <label>
          <input
            type="checkbox"
            checked={isBiometricSignIn()}
            onChange={({ target }) =>
              window.location.assign(addressWith({ biometrics: target.checked ? '' : null }))
            }
          />{' '}
          Sign in by {phone === 'ios' ? 'Face ID' : 'fingerprint'}
        </label>
      )}

      {failure && (
        <p className="failure" role="alert">
          {failure}
        </p>
      )}

      <ul aria-label="Practice participants" aria-busy={!participants && !failure}>
        {participants?.map(participant => (
          <li key={participant.id}>
            <button type="button" onClick={() => signIn(participant)}>
              <strong>{participant.label}</strong>
              <span>{participant.description}</span>
            </button>
          </li>
        ))}
      </ul>
    </section>
  );
};
