import { chosenParticipant, ownStart, rememberParticipant } from './address';
import { createCell } from './cell';
import { closeAllDialogs } from './dialogs';
import {
  defaultStartProperties,
  fetchParticipants,
  replaceStartProperties,
  type PracticeParticipant,
  type StartProperties,
} from './startProperties';

export type Session =
  | { readonly kind: 'starting' }
  | { readonly kind: 'signIn'; readonly problem?: string }
  | { readonly kind: 'running'; readonly properties: StartProperties }
  | { readonly kind: 'ended'; readonly expired: boolean };

export const session = createCell<Session>({ kind: 'starting' });

export const signIn = ({ id, startProperties }: PracticeParticipant): void => {
  rememberParticipant(id);
  session.set({ kind: 'running', properties: startProperties });
};

export const endSession = (expired: boolean): void => {
  closeAllDialogs();
  rememberParticipant(null);
  session.set({ kind: 'ended', expired });
};

/** A start that the address describes begins the same way again; anybody else may sign in otherwise. */
export const signInAgain = (): void => void startAsAddressSays();

const propertiesOf = async (participantId: string): Promise<StartProperties> => {
  const participants = await fetchParticipants();
  const participant = participants.find(({ id }) => id === participantId);
  if (!participant) {
    throw new Error(`There is no practice participant “${participantId}”.`);
  }
  return participant.startProperties;
};

/** Starts at once when the address names a participant or start-up properties, else asks who signs in. */
export const startAsAddressSays = async (): Promise<void> => {
  const participantId = chosenParticipant();
  const replacements = ownStart();
  if (participantId === null && replacements === null) {
    session.set({ kind: 'signIn' });
    return;
  }
  try {
    const properties =
      participantId === null ? defaultStartProperties() : await propertiesOf(participantId);
    session.set({
      kind: 'running',
      properties:
        replacements === null ? properties : replaceStartProperties(properties, replacements),
    });
  } catch (error) {
    session.set({ kind: 'signIn', problem: String(error) });
  }
};
