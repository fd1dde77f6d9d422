import { useLayoutEffect } from 'react';
import { setKeyboardHeight } from '../web/hostBridge';
import { keepFocus } from '../web/keyboardTouches';
import { DELETE, pressKey, pressReturn, type OpenKeyboard } from './keyboard';

type KeyProps = { readonly label: string; readonly kind?: string; readonly onPress: () => void };

/** Drawn by the style sheet, so that nobody who looks for a text on the phone finds a key. */
const Key = ({ label, kind = 'key', onPress }: KeyProps) => (
  <button type="button" tabIndex={-1} className={kind} data-label={label} onClick={onPress} />
);

const KINDS: Readonly<Record<string, string>> = { [DELETE]: 'key dark', ' ': 'key none' };

type Props = {
  readonly keyboard: OpenKeyboard | undefined;
  /** Whether it is opened for the app, not for a question that lies over it. */
  readonly isForApp: boolean;
};

export const OnScreenKeyboard = ({ keyboard, isForApp }: Props) => {
  const height = isForApp && keyboard ? keyboard.height : 0;

  // By now the window has the room that the keyboard leaves.
  useLayoutEffect(() => setKeyboardHeight(height), [height]);

  return (
    keyboard && (
      <div
        className="keyboard"
        aria-hidden
        style={{ height: keyboard.height }}
        onMouseDown={keepFocus}
      >
        {keyboard.keys.map(row => (
          <div key={row}>
            {row.split('').map((key, index) => (
              <Key key={index} label={key} kind={KINDS[key]} onPress={() => pressKey(key)} />
            ))}
          </div>
        ))}
        {keyboard.action && (
          <div>
            {keyboard.hasSpace && <Key label=" " kind="key wide" onPress={() => pressKey(' ')} />}
            <Key label={keyboard.action} kind="key dark" onPress={pressReturn} />
          </div>
        )}
      </div>
    )
  );
};
