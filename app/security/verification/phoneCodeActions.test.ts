import { Alert } from 'react-native';

import { json, settle, signIn, startTestService, testLaunchData } from '../../core/net/testService';
import { setLaunchData } from '../../core/session/launchSlice';
import { createTestStore } from '../../start/testStore';
import {
  selectOtpPhoneNumbers,
  selectPhoneOtpCodeDeliveryRequestState,
  TEXT_DELIVERY_METHOD,
} from './idpMultifactorAuthSlice';
import {
  getOtpPhoneNumbers,
  requestPhoneOtpDelivery,
  resetPhoneOtpDeliveryRequest,
} from './phoneCodeActions';

const phone = (number: string, maskedPhoneNumber?: string) => ({
  number,
  maskedPhoneNumber,
  international: false,
  identifier: number,
});

const start = () => {
  signIn();
  const store = createTestStore();
  const loginResult = { ...testLaunchData.loginResult, uuid: 'u/1', zbSessionId: 's' };
  store.dispatch(setLaunchData({ ...testLaunchData, loginResult }));
  const request = () =>
    store.dispatch(requestPhoneOtpDelivery(phone('+1'), TEXT_DELIVERY_METHOD, {}));
  const delivery = () => selectPhoneOtpCodeDeliveryRequestState(store.getState());
  return { store, request, delivery };
};

test('phones come in the order of the digits that show', async () => {
  const { store } = start();
  const { requests } = startTestService(() =>
    json(200, {
      data: { availablePhoneNumbers: [phone('1', '***1234'), phone('2', '*****0456')] },
    }),
  );
  await store.dispatch(getOtpPhoneNumbers());
  expect(requests[0]?.path).toBe('rest/participant/v2/auth/otpnumbers/u%2F1/session/s');
  expect(selectOtpPhoneNumbers(store.getState()).map(({ number }) => number)).toEqual(['2', '1']);
});

test.each<[number, object | null, string | undefined, string | undefined]>([
  [200, { multiFactorTransactionId: 'new' }, 'new', undefined],
  [200, { maxAttemptsReached: true, multiFactorTransactionId: '' }, 'first', 'Too many requests'],
  [200, { maxAttemptsReached: true, multiFactorTransactionId: 'new' }, 'new', 'Too many requests'],
  [422, null, 'first', 'Oops!'],
  // The code may have been sent all the same, and each try with it against the first one would count.
  [200, { multiFactorTransactionId: '' }, undefined, 'Oops!'],
  [200, null, undefined, 'Oops!'],
  [500, null, undefined, 'Oops!'],
  [504, null, undefined, 'Oops!'],
])(
  'after another request answered by %i %j, the code of "%s" is verified',
  async (status, data, id, title) => {
    const alert = jest.spyOn(Alert, 'alert').mockReset();
    const { request, delivery } = start();
    startTestService(() => json(200, { data: { multiFactorTransactionId: 'first' } }));
    await request();
    const { requests } = startTestService(() => json(status, { data }));
    await request();
    expect([
      delivery().data?.multiFactorTransactionId || undefined,
      alert.mock.lastCall?.[0],
    ]).toEqual([id, title]);
    expect(requests).toHaveLength(1);
  },
);

test('one code at a time is sent, and none counts once its page is left', async () => {
  const { store, request, delivery } = start();
  const { requests } = startTestService(async () => {
    await settle();
    return json(200, { data: { multiFactorTransactionId: 'late' } });
  });
  const first = request();
  await request();
  store.dispatch(resetPhoneOtpDeliveryRequest());
  await first;
  expect(requests).toHaveLength(1);
  expect(delivery().data).toBeUndefined();
});
