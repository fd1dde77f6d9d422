/*
 * Checks what deleting a message does to the stored list when the service fails, when an older
 * answer comes late and when the list had failed before. A last test checks which of several
 * errors is told. The tests drive a store against a stubbed service and read its state afterwards.
 * A deletion needs the current group key, so that is set first each time.
 */
import { json, settle, signIn, startTestService } from '../core/net/testService';
import { createAppStore } from '../start/appStore';
import { createTestStore } from '../start/testStore';
import { getError, hasError } from './messageListSelectors';
import { getMessages, markCurrentMessageAsRead } from './messagesActions';
import { messagesRequest, setCurrentMessageGroupPK } from './messagesSlice';
import { notificationsRequest, tasksRequest } from './notificationsSlice';

const message = (messageGroupPK: string) => ({ messageGroupPK, subject: '', messageInstant: '' });

beforeEach(() => signIn());

test('a deleted message leaves the list, also when the service does not hear of it', async () => {
  const { requests } = startTestService(({ method }) =>
    method === 'POST'
      ? json(500)
      : json(200, { messages: [message('a'), message('b')], totalMessages: 2 }),
  );
  const store = createTestStore();
  await store.dispatch(getMessages('1'));
  store.dispatch(setCurrentMessageGroupPK('a'));
  await store.dispatch(markCurrentMessageAsRead());

  // The total goes down with the list, from 2 to 1, and the failed POST leaves no error on the
  // list.
  expect(store.getState().messages.list).toMatchObject({
    data: { messages: [message('b')], totalMessages: 1 },
    error: false,
  });
  expect(requests.at(-1)).toMatchObject({
    method: 'POST',
    path: 'ov-ptpapi/v1/participants/1/messages/a/markAsRead',
    headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
    body: undefined,
  });
});

test('a deleted message does not come back with an answer that was asked for before', async () => {
  const list = { messages: [message('a'), message('b')], totalMessages: 2 };
  const store = createTestStore();
  const listed = () => store.getState().messages.list.data?.messages;

  // The second time it is another message of the same group.
  for (const _message of ['first', 'second']) {
    // In the second round the group key deleted before is sent anew and must show again, so a
    // deletion may not hide its key for good.
    startTestService(() => json(200, list));
    await store.dispatch(getMessages('1'));
    expect(listed()).toEqual(list.messages);

    // Does nothing until the list request reaches the stub, which puts the function that releases
    // the answer in its place.
    let answerLate = () => {};
    startTestService(({ method }) =>
      method === 'POST'
        ? json(200)
        : new Promise(resolve => (answerLate = () => resolve(json(200, list)))),
    );
    const loaded = store.dispatch(getMessages('1'));
    // Lets the list request reach the stub before the deletion. Otherwise the answer would not be
    // an older one, and the release below could still be the empty function.
    await settle();
    store.dispatch(setCurrentMessageGroupPK('a'));
    await store.dispatch(markCurrentMessageAsRead());
    answerLate();
    await loaded;
    expect(listed()).toEqual([message('b')]);
  }
});

test('a list that failed stays failed when a message is deleted', async () => {
  startTestService(({ method }) => json(method === 'POST' ? 200 : 500));
  const store = createTestStore();
  await store.dispatch(getMessages('1'));
  store.dispatch(setCurrentMessageGroupPK('a'));
  await store.dispatch(markCurrentMessageAsRead());
  // Notices and tasks are not loaded in this test, so the error can only be that of the messages.
  expect(hasError(store.getState())).toBe(true);
});

test('of several failures that of the messages is told, then that of the notices', () => {
  const store = createAppStore();
  // The failures are added from the lowest rank to the highest, so each new one must take over
  // from the one before. The slice's name serves as the error text and shows which one won.
  const errors = [tasksRequest, notificationsRequest, messagesRequest].map(slice => {
    store.dispatch(slice.errorAction(slice.name));
    return getError(store.getState());
  });
  expect(errors).toEqual(['TASKS', 'OVPTPAPI_NOTIFICATIONS', 'MESSAGES']);
});
