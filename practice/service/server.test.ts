/** @jest-environment node */
import { fieldOf } from './record';
import { listOf, startService, tokenFor } from './testClient';

const TASKS = 'rest/participant/v2/tasks';
const TOKENS = 'rest/participant/v4/auth/tokens';

/**
 * All tests share one service, so those that add scripts or change messages use a world of their
 * own under `w/`.
 */
const service = startService();
afterAll(async () => (await service).close());
// Puts the real clock back; otherwise later tests would run at the moment frozen by an earlier
// one.
afterEach(() => jest.restoreAllMocks());

const bearing = (token: unknown) => ({ headers: { Authorization: `Bearer ${String(token)}` } });

test('a token ends when it says so, and an ended one can be renewed more than once', async () => {
  const { send } = await service;
  const token = await tokenFor(send, 'anna');
  expect(await send(TASKS, bearing(token))).toMatchObject({ status: 200 });

  const now = Date.now();
  // 3600 seconds, the life of a token, counted from a moment after it was issued, so it has surely
  // ended.
  jest.spyOn(Date, 'now').mockReturnValue(now + 3600_000);
  expect(await send(TASKS, bearing(token))).toMatchObject({ status: 401 });

  const renew = () => send(TOKENS, { method: 'POST', body: { accessToken: token } });
  // Both renewals present the same ended token at once, which shows that renewing does not use it
  // up.
  for (const { status, body } of await Promise.all([renew(), renew()])) {
    expect({ status, expiresIn: fieldOf(body, 'expiresIn') }).toEqual({
      status: 200,
      expiresIn: 3600,
    });
    // The clock still stands an hour ahead, so only a token issued at that later time can pass.
    expect(await send(TASKS, bearing(fieldOf(body, 'accessToken')))).toMatchObject({ status: 200 });
  }
  expect(await send(TOKENS, { method: 'POST', body: { accessToken: 'no' } })).toMatchObject({
    status: 401,
  });
});

test('a switch of account gives a token for that account alone', async () => {
  const { send } = await service;
  const accessToken = await tokenFor(send, 'carla');
  // An empty mfaOptions is enough to get the requirements and session facts along with the token.
  const choose = (employeeId: number) =>
    send(TOKENS, { method: 'POST', body: { accessToken, employeeId, mfaOptions: {} } });
  const messages = (employeePK: number, token: unknown) =>
    send(`ov-ptpapi/v1/participants/${employeePK}/messages`, bearing(token));

  const chosen = (await choose(1004)).body;
  expect(chosen).toMatchObject({ loginRequirements: [], zbSessionId: 'session-carla' });
  const token = fieldOf(chosen, 'accessToken');
  expect(await messages(1004, token)).toMatchObject({ status: 200 });
  // The token is in force but the path names another account, hence 403 and not 401.
  expect(await messages(1003, token)).toMatchObject({ status: 403 });

  expect(await choose(1005)).toEqual({
    status: 403,
    body: { code: 'MOBILE_APP_DISABLED_BY_COMPANY' },
  });
  // 1001 is not among this participant's accounts, so it is refused though it exists.
  expect(await choose(1001)).toMatchObject({ status: 403 });
});

test('a code that the participant can read clears its requirement, a third wrong one locks', async () => {
  const { send } = await service;
  const accessToken = await tokenFor(send, 'greta');
  // Each call presents the token from the sign-in, whose requirement is still open, so every
  // accepted code clears it afresh.
  const verify = (method: string, otp: unknown, transactionId?: unknown) => {
    const multiFactorAuthenticationTransactionId = transactionId;
    const body = { accessToken, method, otp, multiFactorAuthenticationTransactionId };
    return send(TOKENS, { method: 'POST', body });
  };
  const passed = { status: 200, body: { loginRequirements: [] } };
  // Relies on arrivals being listed in the order in which they were sent, the latest at the end.
  const lastArrival = async () =>
    fieldOf(listOf((await send('practice/arrivals')).body).at(-1), 'content');
  // Takes the first six digits in a row; the "5 minutes" in the message is too short to match.
  const codeIn = (content: unknown) => /\d{6}/.exec(String(content))?.[0];
  const requestCode = async () => {
    const body = { deliveryMethod: 'Sms', phoneNumber: '+12015550171' };
    const init = { method: 'POST', body, ...bearing(accessToken) };
    const answer = await send('rest/participant/v2/auth/send-otp', init);
    return fieldOf(fieldOf(answer.body, 'data'), 'multiFactorTransactionId');
  };

  const shown = await send('practice/authenticator?participant=greta');
  expect(await verify('TOTP', 'wrong')).toEqual({ status: 403, body: { code: 'INVALID_TOTP' } });
  // The right code sets the count of wrong ones back to 0, so the failure before it does not add
  // to the three below.
  expect(await verify('TOTP', fieldOf(shown.body, 'code'))).toMatchObject(passed);

  const transactionId = await requestCode();
  const code = codeIn(await lastArrival());
  expect(await verify('OTP', code, transactionId)).toMatchObject(passed);
  const now = Date.now();
  // A sent code lasts 5 minutes, which is 300,000 ms; one second more is past its end.
  jest.spyOn(Date, 'now').mockReturnValue(now + 301_000);
  // The same code was right a moment ago, so only its age can fail it. It counts as the first
  // wrong one, and the third locks.
  expect(await verify('OTP', code, transactionId)).toMatchObject({ body: { code: 'INVALID_OTP' } });
  expect(await verify('OTP', 'wrong')).toMatchObject({ body: { code: 'INVALID_OTP' } });
  expect(await verify('OTP', 'wrong')).toMatchObject({ body: { code: 'LOCKED_ACCOUNT' } });

  // The call sets the wrong count to 0 and makes a new code; without it even a right code would be
  // refused.
  await send('practice/call', { method: 'POST', body: { participant: 'greta', to: '1' } });
  expect(await verify('CSC', codeIn(await lastArrival()))).toMatchObject(passed);
});

test('a scripted answer is used up, and the log tells what was asked and answered', async () => {
  const { send } = await service;
  const world = 'w/scripted/';
  const token = await tokenFor(send, 'ben', world);
  const script = (body: object) => send(`${world}practice/scripts`, { method: 'POST', body });
  // The world already ends in a slash, so the address has two in a row; the log is still expected
  // to show the bare path.
  const tasks = () => send(`${world}/${TASKS}`, bearing(token));

  // Scripts are used oldest first: two answers of 500, then the scripted body, then the break. The
  // last one matches any request, so it has to be added after the others.
  await script({ path: 'rest/*/tasks', status: 500, times: 2 });
  await script({ path: 'rest/*/tasks', body: { data: ['scripted'] } });
  await script({ drop: true });
  expect([await tasks(), await tasks()]).toMatchObject([{ status: 500 }, { status: 500 }]);
  expect(await tasks()).toEqual({ status: 200, body: { data: ['scripted'] } });
  await expect(tasks()).rejects.toThrow();
  // All scripts are spent by now, and the service's own empty list comes back.
  expect(await tasks()).toEqual({ status: 200, body: { data: [] } });

  const log = listOf((await send(`${world}practice/log`)).body);
  expect(log[0]).toMatchObject({ method: 'GET', path: TASKS });
  // The broken request keeps its place in the log without a status, since no answer was finished.
  expect(log.map(entry => fieldOf(entry, 'status'))).toEqual([500, 500, 200, undefined, 200]);
});

test('an answer can be held back, and lose fields', async () => {
  const { send } = await service;
  const world = 'w/damaged/';
  const token = await tokenFor(send, 'anna', world);
  const history = () =>
    send(`${world}ov-ptpapi/v1/participants/1001/txHistory?index=0&size=1`, bearing(token));
  // Reading the log is a control request, which is not logged itself, so polling does not change
  // the count.
  const asked = async () => listOf((await send(`${world}practice/log`)).body).length;

  const [first] = listOf(fieldOf((await history()).body, 'txs'));
  // `no.such` names a field that the answer lacks, which must do no harm.
  const script = { hold: true, setNull: ['txs.*.quantity'], remove: ['elections', 'no.such'] };
  await send(`${world}practice/scripts`, { method: 'POST', body: script });
  let isAnswered = false;
  const held = history().finally(() => (isAnswered = true));
  // The first request and the held one make two entries. The service logs a request and starts to
  // hold it without a pause between, so at two the answer is surely held.
  while ((await asked()) < 2) {}
  expect(isAnswered).toBe(false);

  await send(`${world}practice/release`, { method: 'POST' });
  expect((await held).body).toEqual({
    txs: [Object.assign({}, first, { quantity: null })],
    cancelledTxs: [],
    expiredTxs: [],
  });
});

test('a line can break while the service is still working', async () => {
  const { send } = await service;
  const world = 'w/late/';
  const MESSAGES = `${world}ov-ptpapi/v1/participants/1001/messages`;
  const token = bearing(await tokenFor(send, 'anna', world));
  const left = async () => fieldOf((await send(MESSAGES, token)).body, 'totalMessages');

  // Matches any request, so the token has to be fetched before, and the next request to the
  // service must be the one meant to break.
  await send(`${world}practice/scripts`, {
    method: 'POST',
    body: { drop: true, late: true, hold: true },
  });
  await expect(
    send(`${MESSAGES}/10011/markAsRead`, { ...token, method: 'POST' }),
  ).rejects.toThrow();
  // The script's single use is spent, so this request is answered at once, while the message still
  // counts as unread.
  expect(await left()).toBe(3);
  // Lets the waiting request go on and mark the message, although its line is long gone.
  await send(`${world}practice/release`, { method: 'POST' });
  expect(await left()).toBe(2);
});

test('what a participant does shows afterwards, in their own world only', async () => {
  const { send } = await service;
  const MESSAGES = 'ov-ptpapi/v1/participants/1001/messages';
  const one = bearing(await tokenFor(send, 'anna', 'w/one/'));
  const two = bearing(await tokenFor(send, 'anna', 'w/two/'));

  await send(`w/one/${MESSAGES}/10011/markAsRead`, { ...one, method: 'POST' });
  expect((await send(`w/one/${MESSAGES}`, one)).body).toMatchObject({ totalMessages: 2 });
  expect((await send(`w/two/${MESSAGES}`, two)).body).toMatchObject({ totalMessages: 3 });

  // Drops the whole world with its tokens; the next request finds a fresh one that does not know
  // the old token, hence 401.
  await send('w/one/practice/reset', { method: 'POST' });
  expect(await send(`w/one/${MESSAGES}`, one)).toMatchObject({ status: 401 });
});
