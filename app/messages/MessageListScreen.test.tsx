import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { json, signIn, startTestService, testLaunchData } from '../core/net/testService';
import { setLaunchData } from '../core/session/launchSlice';
import { fakeLoginResultPtpApiVal } from '../core/session/loginResult';
import { setPtp } from '../core/session/ptpSlice';
import { createAppStore } from '../start/appStore';
import { MessageListScreen } from './MessageListScreen';

const [placeholder] = fakeLoginResultPtpApiVal().ptps;
const MAIL = { type: 'UNDELIVERED_MAIL', id: 'mail' };
const MESSAGE = { messageGroupPK: '7', subject: 'Meeting', messageInstant: '2027-01-05T10:00:00Z' };

test.each<
  [string, readonly object[] | undefined, readonly object[], string | RegExp, readonly string[]]
>([
  ['nothing', [], [], 'You have no notifications.', ['IMPORTANT', 'MESSAGES']],
  ['only messages', [], [MESSAGE], 'Meeting', ['IMPORTANT']],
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
    return notifications ? json(200, { notifications }) : json(500);
  });
  const store = createAppStore();
  store.dispatch(setLaunchData(testLaunchData));
  store.dispatch(setPtp({ ...placeholder!, employeePK: '1' }));
  render(
    <Provider store={store}>
      <MessageListScreen />
    </Provider>,
  );

  expect(await screen.findByText(shown)).toBeOnTheScreen();
  missing.forEach(text => expect(screen.queryByText(text)).toBeNull());
});
