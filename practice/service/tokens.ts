/** What a token stands for: who signed in, and with which of their accounts they work now. */
export type Session = {
  readonly participantId: string;
  readonly employeePK: string;
  /** What is still asked of the participant before they may go on. */
  readonly loginRequirements: readonly string[];
  readonly lifetimeSeconds: number;
};

export type AccessToken = { readonly accessToken: string; readonly expiresIn: number };

const nowSeconds = () => Date.now() / 1000;

// Counts over all worlds, so that no token of a world that was reset opens the next one.
let issued = 0;

export class Tokens {
  readonly #sessions = new Map<string, Session & { readonly endsAt: number }>();

  issue(session: Session): AccessToken {
    issued += 1;
    const accessToken = `practice-${session.participantId}-${issued}`;
    const endsAt = nowSeconds() + session.lifetimeSeconds;
    this.#sessions.set(accessToken, { ...session, endsAt });
    return { accessToken, expiresIn: session.lifetimeSeconds };
  }

  /** The session of a token that is still in force. */
  inForce(accessToken: string): Session | undefined {
    const session = this.#sessions.get(accessToken);
    return session && nowSeconds() < session.endsAt ? session : undefined;
  }

  /** The session of any token ever issued: an ended one may be renewed, also several times at once. */
  renewable(accessToken: string): Session | undefined {
    return this.#sessions.get(accessToken);
  }
}
