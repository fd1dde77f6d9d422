import { PARTICIPANTS } from './participants';
import type { Answer, Method } from './routes';
import { json, refusal } from './routes';
import type { Script } from './scripts';
import { startProperties } from './startProperties';
import type { World } from './world';

type ControlCall = {
  readonly world: World;
  readonly baseUrl: string;
  readonly query: URLSearchParams;
  readonly body: unknown;
  readonly reset: () => void;
};

type ControlRoute = {
  readonly method: Method;
  readonly path: string;
  readonly answer: (call: ControlCall) => Answer;
};

const HOUR = 3600;

const isScript = (body: unknown): body is Script => typeof body === 'object' && body !== null;

/** How the host page and the tests steer the world below the same base URL. */
export const controlRoutes: readonly ControlRoute[] = [
  {
    // `?tokenSeconds=90` gives tokens that end so soon, and so do all that renew them; with
    // `&dialect=de` everybody reads German.
    method: 'GET',
    path: 'practice/participants',
    answer: ({ world, baseUrl, query }) => {
      const lifetimeSeconds = Number(query.get('tokenSeconds') ?? HOUR);
      return json(
        PARTICIPANTS.map(one => {
          const participant = { ...one, dialect: query.get('dialect') ?? one.dialect };
          const { employeePK, name } = participant.accounts[0];
          world.speakTo(participant);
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
  { method: 'GET', path: 'practice/log', answer: ({ world }) => json(world.log) },
  {
    method: 'DELETE',
    path: 'practice/log',
    answer: ({ world }) => {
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
