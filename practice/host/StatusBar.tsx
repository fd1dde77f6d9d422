/*
 * Draws the phone's status bar from three cells: the look that the app asked for, whatever lies in
 * front of the app, and the session. The app's wishes count only while it runs with nothing in
 * front of it.
 */
import { useCell } from './cell';
import { outside } from './outside';
import { session } from './session';
import { statusBar } from './statusBar';

/** Always the same time, so that pictures of the same screen are the same. */
const TIME = '9:41';

export const StatusBar = () => {
  const { text, hidden, backgroundColor } = useCell(statusBar);
  // Read on a line of its own because hooks must run in every render; behind the && below it would
  // be skipped whenever something is in front of the app.
  const isAppRunning = useCell(session).kind === 'running';
  const isAppInFront = useCell(outside) === undefined && isAppRunning;

  if (isAppInFront && hidden) {
    return null;
  }
  // Without the app in front, the bar is drawn even if hidden is set, with the class dark and no
  // background colour of its own.
  return (
    <div
      className={`statusBar ${isAppInFront ? text : 'dark'}`}
      style={{ backgroundColor: isAppInFront ? backgroundColor : undefined }}
      aria-hidden
    >
      <span>{TIME}</span>
      <svg viewBox="0 0 62 14" width="62" height="14" fill="currentColor">
        <path d="M0 9h3v4H0zM5 7h3v6H5zM10 4h3v9h-3zM15 1h3v12h-3z" />
        <path d="M30.500 13l-2.400-2.900a4 4 0 0 1 4.800 0zM26 7.500a7 7 0 0 1 9 0l-1.200 1.500a5 5 0 0 0-6.600 0zM23.800 4.900a10.500 10.500 0 0 1 13.400 0L36 6.400a8.500 8.500 0 0 0-11 0z" />
        <path
          d="M43 3.500A2.500 2.500 0 0 1 45.500 1h11A2.500 2.500 0 0 1 59 3.500v7a2.500 2.500 0 0 1-2.500 2.500h-11a2.500 2.500 0 0 1-2.500-2.500zm1.200 0v7c0 .7.600 1.300 1.300 1.300h11c.700 0 1.300-.6 1.300-1.300v-7c0-.7-.6-1.300-1.300-1.300h-11c-.7 0-1.300.6-1.300 1.300zM60 5c1.100.2 1.600 1 1.600 2s-.5 1.800-1.600 2zM45.500 3.400h11v7.200h-11z"
          fillRule="evenodd"
        />
      </svg>
    </div>
  );
};
