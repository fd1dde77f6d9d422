/** What the page's address asks for, and how to change it without losing the rest. */

const query = () => new URLSearchParams(window.location.search);

export const addressWith = (changes: Readonly<Record<string, string | null>>): string => {
  const changed = query();
  for (const [name, value] of Object.entries(changes)) {
    if (value === null) {
      changed.delete(name);
    } else {
      changed.set(name, value);
    }
  }
  return `?${changed}`;
};

/** The practice participant who is signed in; remembered in the address, so that a reload keeps them. */
export const chosenParticipant = (): string | null => query().get('participant');

export const rememberParticipant = (id: string | null): void =>
  window.history.replaceState(null, '', addressWith({ participant: id }));

/** The text of `&start=`: JSON of start-up properties. */
export const ownStart = (): string | null => query().get('start');

/** `&dialect=de` has everybody read the app in German; `&tokenSeconds=90` ends each token so soon. */
export const signInOptions = (): URLSearchParams =>
  new URLSearchParams([...query()].filter(([name]) => /^(dialect|tokenSeconds|os)$/.test(name)));

/** With `&biometrics` whoever signs in does so by face or fingerprint, not with a password. */
export const isBiometricSignIn = (): boolean => query().has('biometrics');

export const chosenDialect = (): string | null => query().get('dialect');

/** `&width=320` makes the phone as narrow as the smallest ones. */
export const phoneWidth = (): string | undefined => {
  const width = Number(query().get('width'));
  return width > 0 ? `${width}px` : undefined;
};

export const hasLargeTexts = (): boolean => query().has('largeTexts');

/** With `&invited` the app has been used on this phone before: it opens without its invitations. */
export const hasSeenInvitations = (): boolean => query().has('invited');

/** `&features=transactionPin,-documentsSection` turns flags on and, after a minus sign, off. */
export const featureChanges = (): readonly string[] =>
  (query().get('features') ?? '').split(',').filter(Boolean);

/** `&components` opens the component page, `&components=Buttons` one group of it. */
export const componentGroup = (): string | null => query().get('components');
