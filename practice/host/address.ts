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

/** `&tokenSeconds=90` makes every access token end so soon. */
export const tokenSeconds = (): string | null => query().get('tokenSeconds');

/** With `&invited` the app has been used on this phone before: it opens without its invitations. */
export const hasSeenInvitations = (): boolean => query().has('invited');

/** `&features=transactionPin,-documentsSection` turns flags on and, after a minus sign, off. */
export const featureChanges = (): readonly string[] =>
  (query().get('features') ?? '').split(',').filter(Boolean);

/** `&components` opens the component page, `&components=Buttons` one group of it. */
export const componentGroup = (): string | null => query().get('components');

/** `&dialect=de` beside it writes numbers, money and dates as in German. */
export const componentDialect = (): string | null => query().get('dialect');
