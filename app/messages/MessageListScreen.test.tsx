/*
 * Renders the message list against a test service and checks, for several answers, which text
 * appears and which stays away. Tasks are empty in each case, so the cases differ only in notices
 * and messages.
 */
import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { json, signIn, startTestService } from '../core/net/testService';
import { createTestStore } from '../start/testStore';
import { MessageListScreen } from './MessageListScreen';

const MAIL = { type: 'UNDELIVERED_MAIL', id: 'mail' };
const MESSAGE = { messageGroupPK: '7', subject: 'Meeting', messageInstant: '2027-01-05T10:00:00Z' };

// Each row holds a name, the notices, the messages, the text to wait for and the texts that must
// be absent.
test.each<
  [string, readonly object[] | undefined, readonly object[], string | RegExp, readonly string[]]
>([
  ['nothing', [], [], 'You have no notifications.', ['IMPORTANT', 'MESSAGES']],
  ['only messages', [], [MESSAGE], 'Meeting', ['IMPORTANT']],
  ['a message without its key', [], [{ subject: 'Lost' }, MESSAGE], 'Meeting', ['NEW']],
  ['only notices', [MAIL], [], 'NEW', ['MESSAGES']],
  ['a failure', undefined, [MESSAGE], /^There was an error/, ['Meeting']],
])('with %s', async (_, notifications, messages, shown, missing) => {
  signIn();
  startTestService(({ path }) => {
    if (path.endsWith('tasks')) {
      return json(200, { data: [] });
    }
    if (path.endsWith('messages')) {
      return json(200, { messages, totalMessages: messages.length });
    }
    // An empty array is truthy and gives a successful answer without notices; only undefined makes
    // the request fail.
    return notifications ? json(200, { notifications }) : json(500);
  });
  const store = createTestStore();
  render(
    <Provider store={store}>
      <MessageListScreen />
    </Provider>,
  );

  // This wait has to come first: before the answers arrive the other texts are absent anyway, and
  // their check would prove nothing.
  expect(await screen.findByText(shown)).toBeOnTheScreen();
  missing.forEach(text => expect(screen.queryByText(text)).toBeNull());
});
