/*
 * Lays out the controls beside the phone and connects them to shared modules instead of props, so
 * the panel and the phone need no common parent state. It reads the session and the spoken texts
 * from cells; the only state of its own is the report on a refresh.
 */
import { useState } from 'react';
import { pullToRefresh } from '../web/hostBridge';
import { keepFocus } from '../web/keyboardTouches';
import { phone } from '../web/phone';
import { addressWith } from './address';
import { Arrivals } from './Arrivals';
import { useCell } from './cell';
import { DisplayForm } from './DisplayForm';
import { FeatureList } from './FeatureList';
import { beginToGoBack, goBack } from './goBack';
import { goHome } from './outside';
import { PhoneSettingsForm } from './PhoneSettingsForm';
import { changePushToken, pushMessages } from './push';
import { readAloud } from './readAloud';
import { session } from './session';

/**
 * The same sample goes out at each click on “New message”.
 */
const MESSAGE = {
  notification: {
    title: 'Your shares vest tomorrow',
    body: '120 shares of your grant will be released.',
  },
};

/** What one does to a phone from outside: its keys, its settings, messages that arrive. */
export const ControlPanel = () => {
  // The link back to the sign-in page is offered only while a session is running.
  const isRunning = useCell(session).kind === 'running';
  // A successful pull clears the sentence left by an earlier one that found nothing. The status
  // element stays in the page even when empty, so that screen readers notice its text changing.
  const [report, setReport] = useState('');

  // The spoken texts get their keys before the list is turned round, so a text appended later gets
  // a new key and the older ones keep theirs. The `useCell` call inside the markup is a hook and
  // must not move into a condition.
  return (
    <aside className="panel" aria-label="Phone controls">
      <div className="keys" onMouseDown={keepFocus}>
        <button
          type="button"
          title={`${phone === 'ios' ? 'A swipe from the left edge' : 'The back key'}; Escape does the same`}
          onClick={goBack}
        >
          Back
        </button>
        {phone === 'ios' && (
          <button
            type="button"
            title="A swipe from the left edge that is let go halfway"
            onClick={beginToGoBack}
          >
            Halfway
          </button>
        )}
        <button type="button" title="Puts the app away" onClick={goHome}>
          Home
        </button>
        <button
          type="button"
          title="Pulls down the screen in view"
          onClick={() => setReport(pullToRefresh() ? '' : 'This screen has nothing to refresh.')}
        >
          Refresh
        </button>
      </div>
      <p role="status">{report}</p>

      <h2>Phone settings</h2>
      <PhoneSettingsForm />

      <h2>Push messages</h2>
      <button type="button" onClick={() => pushMessages.send(MESSAGE)}>
        New message
      </button>
      <button type="button" onClick={changePushToken}>
        New device address
      </button>

      <Arrivals />

      <h2>What a screen reader said</h2>
      <ul className="arrivals" aria-label="What a screen reader said">
        {useCell(readAloud)
          .map((text, index) => <li key={index}>{text}</li>)
          .toReversed()}
      </ul>

      <h2>The app</h2>
      <DisplayForm />
      <FeatureList />

      {isRunning && (
        <a href={addressWith({ participant: null, start: null, components: null })}>
          Back to the sign-in page
        </a>
      )}
    </aside>
  );
};
