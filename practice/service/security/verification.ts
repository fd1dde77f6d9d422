import { randomInt } from 'node:crypto';
import type { Arrival } from '../arrivals';
import { findParticipant } from '../participants';
import { fieldOf, textOf } from '../record';
import type { Session } from '../tokens';
import { keptForAccount } from '../world';
import type { World } from '../world';

/** With the hidden digits that the app shows. The last was changed lately and gets no code yet. */
const phone = (identifier: string, number: string, maskedPhoneNumber: string) => ({
  identifier,
  number,
  maskedPhoneNumber,
  international: !number.startsWith('+1'),
});

export const PHONE_NUMBERS = {
  availablePhoneNumbers: [
    phone('mobile', '+12015550171', '***-***-0171'),
    phone('home', '+12015550138', '***-***-0138'),
  ],
  unavailablePhoneNumbers: [phone('work', '+442079460155', '*******0155')],
};

const TRIES = 3;
const SENT_CODES = 3;
const SENT_CODE_MINUTES = 5;

export const newCode = () => String(randomInt(1_000_000)).padStart(6, '0');

/** By which codes one participant proves who they are, and how often they failed to. */
class Verification {
  /** Stands in the participant's authenticator app. */
  readonly authenticatorCode = newCode();
  #sent:
    | { readonly transactionId: string; readonly code: string; readonly endsAt: number }
    | undefined;
  #serviceCode: string | undefined;
  #sentCount = 0;
  #wrongCodes = 0;

  /** A new code ends the one before. Nothing once there were too many. */
  send(): { readonly transactionId: string; readonly code: string } | undefined {
    this.#sentCount += 1;
    if (this.#sentCount > SENT_CODES) {
      return undefined;
    }
    this.#sent = {
      transactionId: `transaction-${this.#sentCount}`,
      code: newCode(),
      endsAt: Date.now() + SENT_CODE_MINUTES * 60_000,
    };
    return this.#sent;
  }

  /** Client service unlocks the account, and tells a code. */
  callClientService(): string {
    this.#wrongCodes = 0;
    this.#sentCount = 0;
    this.#serviceCode = newCode();
    return this.#serviceCode;
  }

  #isRight(body: unknown): boolean {
    const code = textOf(body, 'otp');
    const method = textOf(body, 'method');
    if (method === 'OTP') {
      const sent = this.#sent;
      const transactionId = textOf(body, 'multiFactorAuthenticationTransactionId');
      if (!sent || sent.transactionId !== transactionId) {
        return false;
      }
      return sent.code === code && Date.now() < sent.endsAt;
    }
    return code === (method === 'TOTP' ? this.authenticatorCode : this.#serviceCode);
  }

  /** Why a code is not taken; undefined when it is. */
  refusalOf(body: unknown): string | undefined {
    if (this.#wrongCodes < TRIES && this.#isRight(body)) {
      this.#wrongCodes = 0;
      return undefined;
    }
    this.#wrongCodes += 1;
    if (this.#wrongCodes >= TRIES) {
      return 'LOCKED_ACCOUNT';
    }
    return textOf(body, 'method') === 'TOTP' ? 'INVALID_TOTP' : 'INVALID_OTP';
  }
}

const verificationOfAccount = keptForAccount(() => new Verification());

/** That of the sign-in, whichever account is in view. */
export const verificationOf = (world: World, participantId: string): Verification | undefined => {
  const employeePK = findParticipant(participantId)?.accounts[0].employeePK;
  const account = employeePK === undefined ? undefined : world.account(employeePK);
  return account && verificationOfAccount(account);
};

/** Sends a code as the app asks, and says how that went. */
export const sendCode = (world: World, { participantId }: Session, body: unknown) => {
  const sent = verificationOf(world, participantId)?.send();
  if (!sent) {
    return { maxAttemptsReached: true, multiFactorTransactionId: '' };
  }
  const isCall = textOf(body, 'deliveryMethod') === 'Call';
  const arrival: Arrival = {
    kind: isCall ? 'call' : 'text',
    to: String(fieldOf(body, 'phoneNumber')),
    content: `Your verification code is ${sent.code}. It ends in ${SENT_CODE_MINUTES} minutes.`,
  };
  world.arrivals.push(arrival);
  return { maxAttemptsReached: false, multiFactorTransactionId: sent.transactionId };
};

export const callClientService = (world: World, participantId: string, to: string): void => {
  const code = verificationOf(world, participantId)?.callClientService();
  if (code) {
    world.arrivals.push({
      kind: 'call',
      to,
      content: `Client service: “Your account is unlocked. Your temporary access code is ${code}.”`,
    });
  }
};
