import { messageOf } from '../messageOf';
import { chosenParticipant, componentGroup, ownStart, rememberParticipant } from './address';
import { createCell } from './cell';
import {
  defaultStartProperties,
  fetchParticipants,
  replaceStartProperties,
  type PracticeParticipant,
  type StartProperties,
} from './startProperties';

/** What can run on the phone: the app, or the page that shows its components. */
export type RootComponent = 'OvPtpMobile' | 'Components';

export type Session =
  | { readonly kind: 'starting' }
  | { readonly kind: 'signIn'; readonly problem?: string }
  | {
      readonly kind: 'running';
      readonly component: RootComponent;
      readonly properties: StartProperties;
    }
  | { readonly kind: 'ended'; readonly expired: boolean };

export const session = createCell<Session>({ kind: 'starting' });

const startApp = (properties: StartProperties) =>
  session.set({ kind: 'running', component: 'OvPtpMobile', properties });

export const signIn = ({ id, startProperties }: PracticeParticipant): void => {
  rememberParticipant(id);
  startApp(startProperties);
};

export const farewell = (expired: boolean): string =>
  expired ? 'Your session has expired' : 'You have signed out';

/** Several requests can find the session expired; the first one ends it. */
export const endSession = (expired: boolean): void => {
  if (session.get().kind !== 'running') {
    return;
  }
  rememberParticipant(null);
  session.set({ kind: 'ended', expired });
};

/** A start that the address describes begins the same way again; anybody else may sign in otherwise. */
export const signInAgain = (): void => void startAsAddressSays();

/** Without an id, the first participant: whoever gives the start-up properties needs no practice service. */
const propertiesOf = async (participantId: string | null): Promise<StartProperties> => {
  if (participantId === null) {
    const [first] = await fetchParticipants().catch(() => []);
    return first?.startProperties ?? defaultStartProperties();
  }
  const participants = await fetchParticipants();
  const participant = participants.find(({ id }) => id === participantId);
  if (!participant) {
    throw new Error(`There is no practice participant “${participantId}”.`);
  }
  return participant.startProperties;
};

/** Starts at once when the address names a participant or start-up properties, else asks who signs in. */
export const startAsAddressSays = async (): Promise<void> => {
  if (componentGroup() !== null) {
    session.set({ kind: 'running', component: 'Components', properties: {} });
    return;
  }
  const participantId = chosenParticipant();
  const replacements = ownStart();
  if (participantId === null && replacements === null) {
    session.set({ kind: 'signIn' });
    return;
  }
  try {
    const properties = await propertiesOf(participantId);
    startApp(replacements === null ? properties : replaceStartProperties(properties, replacements));
  } catch (error) {
    session.set({ kind: 'signIn', problem: messageOf(error) });
  }
};
