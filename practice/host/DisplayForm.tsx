/*
 * Shows the display options held in the page's address and loads a changed address at each choice.
 * There is no React state: the controls take their values from the address while rendering, so a
 * choice shows once the page has started again.
 */
import { addressWith, chosenDialect, hasLargeTexts, phoneWidth } from './address';

const DIALECTS =
  'cs de en_AU en_CA en_GB en_US es fi fr fr_CA it ja ko ms nl pl pt ru sv zh_CN zh_HK zh_TW'.split(
    ' ',
  );

/**
 * Takes language tags with a hyphen and throws on an underscore, which is why `zh_CN` is looked up
 * as `zh-CN`.
 */
const names = new Intl.DisplayNames('en', { type: 'language' });

const startAgainWith = (changes: Parameters<typeof addressWith>[0]) =>
  window.location.assign(addressWith(changes));

/**
 * The width set by ticking the box; the box shows as ticked for any width in the address.
 */
const NARROW = '320';

/** How the app is shown; each change starts it anew. */
export const DisplayForm = () => (
  <div className="settings">
    <label>
      Language
      <select
        value={chosenDialect() ?? ''}
        onChange={({ target }) => startAgainWith({ dialect: target.value || null })}
      >
        <option value="">Their own</option>
        {DIALECTS.map(dialect => (
          <option key={dialect} value={dialect}>
            {names.of(dialect.replace('_', '-'))}
          </option>
        ))}
      </select>
    </label>
    <label>
      Large texts
      <input
        type="checkbox"
        checked={hasLargeTexts()}
        onChange={({ target }) => startAgainWith({ largeTexts: target.checked ? '' : null })}
      />
    </label>
    <label>
      Narrow phone
      <input
        type="checkbox"
        checked={phoneWidth() !== undefined}
        onChange={({ target }) => startAgainWith({ width: target.checked ? NARROW : null })}
      />
    </label>
  </div>
);
