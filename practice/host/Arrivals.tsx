/*
 * Asks the practice service for what it has sent and lists it beside the participant's
 * authenticator code. The code is fetched once for each participant, the list every two seconds,
 * each answer replacing the whole list. A list request that fails outright is ignored until the
 * next turn, while an error status ends the asking.
 */
import { useEffect, useState } from 'react';
import type { Arrival } from '../service/arrivals';
import { chosenParticipant } from './address';

const KINDS = { text: 'Text to', call: 'Call to', email: 'E-mail to' } as const;

const LOOK_EVERY_MILLISECONDS = 2000;

/** What the authenticator app of whoever signs in shows, on another phone of theirs. */
const AuthenticatorCode = ({ participant }: { readonly participant: string }) => {
  const [code, setCode] = useState('');

  useEffect(() => {
    const look = async () => {
      const response = await fetch(`practice/authenticator?participant=${participant}`);
      const answer: { readonly code: string } = await response.json();
      setCode(answer.code);
    };
    // After a failure the code stays as it was; before the first answer nothing is drawn.
    look().catch(() => {});
  }, [participant]);

  return (
    code && (
      <p>
        Authenticator app: <strong>{code}</strong>
      </p>
    )
  );
};

/** Texts, calls and e-mails that the participant got meanwhile, the newest first. */
export const Arrivals = () => {
  const [arrivals, setArrivals] = useState<readonly Arrival[]>([]);
  const participant = chosenParticipant();

  useEffect(() => {
    const look = async () => {
      const response = await fetch('practice/arrivals');
      if (!response.ok) {
        // The page is served without the practice service.
        clearInterval(timer);
        return;
      }
      const arrived: readonly Arrival[] = await response.json();
      setArrivals(arrived);
    };
    // The first request goes out after one interval, not at once. `look` can stop the timer
    // because the constant is set before the interval first calls it.
    const timer = setInterval(() => void look().catch(() => {}), LOOK_EVERY_MILLISECONDS);
    return () => clearInterval(timer);
  }, []);

  // Keys count from the oldest entry: of three arrivals the newest has key 3. When a fourth is
  // appended it gets 4, and the others keep their elements although they move down.
  return (
    <>
      <h2>What arrived</h2>
      {participant && <AuthenticatorCode participant={participant} />}
      {arrivals.length === 0 && <p>No text, call or e-mail yet</p>}
      <ul className="arrivals" aria-label="What arrived">
        {arrivals.toReversed().map(({ kind, to, content }, index) => (
          <li key={arrivals.length - index}>
            <span>
              {KINDS[kind]} {to}
            </span>
            {content}
          </li>
        ))}
      </ul>
    </>
  );
};
