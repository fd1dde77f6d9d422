/*
 * Holds a table of routes through which the practice world is read and changed while it runs. Each
 * entry pairs a method and a path with a function that gets the world and the parts of the
 * request, checks what it needs, acts on the world and returns the answer at once. Input that
 * fails a check gets a 400 refusal with a short code. Some paths stand here twice with different
 * methods, so a lookup has to match both.
 */
import { clockAhead } from '../clock';
import { letDaysPass } from './savings-contracts/contractOffers';
import { isTrusted } from './security/deviceRegistrationRoutes';
import { EXCHANGE_STATES, fillOrder } from './transactions/exchange';
import { decideOrderChange } from './transactions/orderChangeDecisions';
import { PARTICIPANTS } from './participants';
import { fieldOf, numberOf, textOf } from './record';
import { askFrom } from './security/requirements';
import type { Answer, Method } from './routes';
import { json, refusal } from './routes';
import type { Script } from './scripts';
import { startProperties } from './startProperties';
import { callClientService, verificationOf } from './security/verification';
import type { World } from './world';

type ControlCall = {
  readonly world: World;
  readonly baseUrl: string;
  readonly query: URLSearchParams;
  /**
   * Unchecked input: the handlers narrow it with isScript, textOf, numberOf or fieldOf before they
   * use it.
   */
  readonly body: unknown;
  readonly reset: () => void;
};

type ControlRoute = {
  readonly method: Method;
  readonly path: string;
  readonly answer: (call: ControlCall) => Answer;
};

const HOUR = 3600;

/**
 * The null check is needed because typeof null is 'object' too. The fields of the script are not
 * looked at here.
 */
const isScript = (body: unknown): body is Script => typeof body === 'object' && body !== null;

/** How the host page and the tests steer the world below the same base URL. */
export const controlRoutes: readonly ControlRoute[] = [
  {
    // So that the phone tells the same time.
    method: 'GET',
    path: 'practice/clock',
    answer: () => json({ ahead: clockAhead() }),
  },
  {
    // `?tokenSeconds=90` gives tokens that end so soon, and so do all that renew them; with
    // `&dialect=de` everybody reads German, and with `&os=android` they have that edition. A `&credential=` that the service knows means a trusted phone.
    method: 'GET',
    path: 'practice/participants',
    answer: ({ world, baseUrl, query }) => {
      // Without tokenSeconds in the query, a token lasts 3600 seconds.
      const lifetimeSeconds = Number(query.get('tokenSeconds') ?? HOUR);
      return json(
        PARTICIPANTS.map(one => {
          // The first account stands for the participant: its name becomes the label, and its
          // employeePK goes into both the trust check and the token.
          const { employeePK, name } = one.accounts[0];
          // A copy, so that PARTICIPANTS keeps its own dialect and requirements and a later
          // request with another query starts from them again. The credential may be given several
          // times, hence getAll. If it is trusted, only DEVICE_REGISTRATION drops out and the
          // other requirements stay.
          const participant = {
            ...one,
            dialect: query.get('dialect') ?? one.dialect,
            loginRequirements: isTrusted(world, employeePK, query.getAll('credential'))
              ? one.loginRequirements.filter(code => code !== 'DEVICE_REGISTRATION')
              : one.loginRequirements,
          };
          // Takes the copy, since only that carries the dialect asked for. The second argument is
          // false for `os=android` alone; a missing os gives true.
          world.speakTo(participant, query.get('os') !== 'android');
          // Gets the requirements of the copy as well, so that the token and the start properties
          // agree on what is still asked at login.
          const token = world.tokens.issue({
            participantId: participant.id,
            employeePK,
            loginRequirements: participant.loginRequirements,
            lifetimeSeconds,
          });
          return {
            id: participant.id,
            label: name,
            description: participant.description,
            startProperties: startProperties(world, participant, token, baseUrl),
          };
        }),
      );
    },
  },
  {
    method: 'POST',
    path: 'practice/scripts',
    answer: ({ world, body }) => {
      if (!isScript(body)) {
        return refusal(400, 'NOT_A_SCRIPT');
      }
      world.scripts.add(body);
      return json({});
    },
  },
  {
    method: 'DELETE',
    path: 'practice/scripts',
    answer: ({ world }) => {
      world.scripts.clear();
      return json({});
    },
  },
  { method: 'GET', path: 'practice/arrivals', answer: ({ world }) => json(world.arrivals) },
  {
    // What the participant's authenticator app shows now.
    method: 'GET',
    path: 'practice/authenticator',
    // Where no verification is found for the participant, code is undefined instead of the request
    // failing.
    answer: ({ world, query }) =>
      json({ code: verificationOf(world, query.get('participant') ?? '')?.authenticatorCode }),
  },
  {
    // {"participant": "greta", "to": "1-800-555-0142"}: client service picks up.
    method: 'POST',
    path: 'practice/call',
    answer: ({ world, body }) => {
      callClientService(world, textOf(body, 'participant') ?? '', textOf(body, 'to') ?? '');
      return json({});
    },
  },
  {
    // {"employeePK": "1004", "codes": ["TOTP_TWO_FACTOR_LOGIN"]}: the company asks it from now on.
    method: 'POST',
    path: 'practice/requirements',
    answer: ({ world, body }) => {
      const account = world.account(textOf(body, 'employeePK') ?? '');
      const codes = fieldOf(body, 'codes');
      // Codes have to come as a list; a single text is refused with the same code as an unknown
      // account. An empty list passes.
      if (!account || !Array.isArray(codes)) {
        return refusal(400, 'NO_SUCH_ACCOUNT');
      }
      askFrom(account, codes.map(String));
      return json({});
    },
  },
  {
    method: 'POST',
    path: 'practice/release',
    answer: ({ world }) => {
      world.scripts.release();
      return json({});
    },
  },
  {
    // {"state": "LUNCH_BREAK"}
    method: 'POST',
    path: 'practice/exchange',
    answer: ({ world, body }) => {
      // Searching the known states, rather than taking the text as it is, gives a value of the
      // right type. Unknown or missing text finds nothing, and the exchange keeps its state.
      const state = EXCHANGE_STATES.find(one => one === textOf(body, 'state'));
      if (!state) {
        return refusal(400, 'NOT_A_STATE');
      }
      world.exchange.state = state;
      return json({});
    },
  },
  {
    // {"employeePK": "1001", "key": "88109", "quantity": 60} sells so many more shares of an open order.
    method: 'POST',
    path: 'practice/fill',
    answer: ({ world, body }) => {
      const account = world.account(textOf(body, 'employeePK') ?? '');
      const quantity = numberOf(body, 'quantity');
      // The order of the conditions matters: fillOrder runs only once there is an account and a
      // quantity other than 0. If it returns something falsy itself, the answer is the same 400.
      return account && quantity && fillOrder(account, textOf(body, 'key') ?? '', quantity)
        ? json({})
        : refusal(400, 'NO_SUCH_ORDER');
    },
  },
  {
    // {"employeePK": "1031", "contractDefinitionPK": "7321", "days": 30}: applications for a savings
    // contract open, close, or become contracts, as time would have it.
    method: 'POST',
    path: 'practice/days',
    answer: ({ world, body }) => {
      const account = world.account(textOf(body, 'employeePK') ?? '');
      const days = numberOf(body, 'days');
      // Searched only among the offers of this account, so another account's contractDefinitionPK
      // ends in the refusal below, as do 0 days.
      const offer = account?.holdings.contractOffers.find(
        ({ contractDefinitionPK }) => contractDefinitionPK === textOf(body, 'contractDefinitionPK'),
      );
      if (!account || !days || !offer) {
        return refusal(400, 'NO_SUCH_OFFER');
      }
      letDaysPass(account, offer, days);
      return json({});
    },
  },
  {
    // {"employeePK": "1001", "key": "88109", "decision": "APPROVED"} answers the wish to change an order.
    method: 'POST',
    path: 'practice/decide',
    answer: ({ world, body }) => {
      const account = world.account(textOf(body, 'employeePK') ?? '');
      // Text other than these two gives undefined, and decideOrderChange is then not called at
      // all.
      const decision = (['APPROVED', 'REJECTED'] as const).find(
        one => one === textOf(body, 'decision'),
      );
      return account && decision && decideOrderChange(account, textOf(body, 'key') ?? '', decision)
        ? json({})
        : refusal(400, 'NO_SUCH_REQUEST');
    },
  },
  { method: 'GET', path: 'practice/log', answer: ({ world }) => json(world.log) },
  {
    method: 'DELETE',
    path: 'practice/log',
    answer: ({ world }) => {
      // Empties the same array instead of putting a new one in its place, so whoever else holds it
      // sees it empty too.
      world.log.length = 0;
      return json({});
    },
  },
  {
    method: 'POST',
    path: 'practice/reset',
    answer: ({ reset }) => {
      reset();
      return json({});
    },
  },
];
