import { NativeModules } from 'react-native';

import type { OvPtpLaunchData } from '../session/launchData';
import { fakeLoginResultPtpApiVal } from '../session/loginResult';
import { JWT_RENEWAL_URL, setJwt } from './accessToken';

interface SentRequest {
  readonly path: string;
  readonly method: string;
  readonly headers: Readonly<Record<string, string>>;
  readonly body: string | undefined;
}

const BASE_URL = 'https://service.example/';

export const testLaunchData: OvPtpLaunchData = {
  session: Symbol('test'),
  apiBaseUrl: BASE_URL,
  loginMethod: 'PASSWORD',
  loginResult: {
    ...fakeLoginResultPtpApiVal(),
    supportedDialect: 'fr_FR',
    requestedDialect: 'fr_BE',
  },
  deviceAllowsFingerprintAuth: false,
  allLinkedPtps: [],
  brandName: undefined,
};

export const json = (status: number, body: unknown = {}): Response =>
  new Response(JSON.stringify(body), { status });

export const tokenAnswer = (accessToken: string, expiresIn = 600): Response =>
  json(200, { accessToken, expiresIn });

type Answer = (request: SentRequest) => Response | Promise<Response>;

/**
 * Answers the requests of a test, renewals and others apart, and gives the list of all that reaches
 * service and host, in order.
 */
export const startTestService = (answer: Answer, answerRenewal: Answer = () => json(403)) => {
  const requests: SentRequest[] = [];
  const events: string[] = [];
  const hostCall =
    (name: string, value?: string) =>
    (...args: unknown[]) => {
      events.push([name, ...args].join(' '));
      return Promise.resolve(value);
    };
  NativeModules.NativeHybridUtil = {
    getUserAgent: hostCall('getUserAgent', 'Phone/1'),
    updateAccessToken: hostCall('updateAccessToken'),
  };
  NativeModules.NativeHybridRSA = { getFootprint: hostCall('getFootprint', 'print') };
  NativeModules.NativeHybridBMP = { getSensorData: hostCall('getSensorData', 'sensors') };
  NativeModules.NativeHybridLogout = { logout: hostCall('logout') };
  globalThis.fetch = async (input, { signal, ...init } = {}) => {
    const request = {
      path: typeof input === 'string' ? input.replace(BASE_URL, '') : '',
      ...init,
    } as SentRequest;
    requests.push(request);
    events.push(`${request.method} ${request.path}`);
    const isRenewal = request.path === JWT_RENEWAL_URL && !request.headers.Authorization;
    const givenUp = new Promise<never>((_resolve, reject) => {
      signal?.addEventListener('abort', () => reject(new Error('Aborted')));
    });
    return Promise.race([isRenewal ? answerRenewal(request) : answer(request), givenUp]);
  };
  return { requests, events };
};

/** A token that is good for an hour, or one that has ended. */
export const signIn = (token = 'token', { session } = testLaunchData) =>
  setJwt(token, String(Date.now() / 1000 + 3600), session);
export const signInWithExpiredToken = (token = 'old') => setJwt(token, '0', testLaunchData.session);

/** What somebody else signs in with. */
export const otherLaunchData: OvPtpLaunchData = { ...testLaunchData, session: Symbol('other') };

/** Lets all answers that are due come in. */
export const settle = async () => {
  for (let turn = 0; turn < 20; turn += 1) {
    await new Promise<void>(resolve => setImmediate(resolve));
  }
};
