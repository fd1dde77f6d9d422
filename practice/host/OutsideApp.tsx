/*
 * Draws what the participant sees after leaving the app. `Content` picks the view by the `kind` of
 * the place, and `OutsideApp` frames it with a button that leads back through `returnToApp`.
 */
import { FileView } from './FileView';
import { PhoneSettingsForm } from './PhoneSettingsForm';
import { returnToApp, type Place } from './outside';

/**
 * Other schemes, such as `tel:` or `mailto:`, are shown as text without a link to open them.
 */
const isWebPage = (url: string) => /^https?:/i.test(url);

const Content = ({ place }: { readonly place: Place }) => {
  // There is no default branch, so a new kind of place needs a case of its own here.
  switch (place.kind) {
    case 'link':
      return (
        <>
          <h1>The app opened a link</h1>
          <p className="address">{place.url}</p>
          {isWebPage(place.url) && (
            <a className="secondary" href={place.url} target="_blank" rel="noreferrer">
              Open it in a new tab
            </a>
          )}
        </>
      );
    case 'document':
      // A place can outlast its file, so a missing one gets a sentence instead of a viewer.
      return place.file ? <FileView file={place.file} /> : <p>The file is not there any more.</p>;
    case 'phoneSettings':
      return (
        <>
          <h1>Phone settings</h1>
          <PhoneSettingsForm />
        </>
      );
    case 'homeScreen':
      return (
        <>
          <h1>The app is in the background</h1>
          <p>It goes on where you left it.</p>
        </>
      );
  }
};

/** Lies over the app until the participant comes back to it. */
export const OutsideApp = ({ place }: { readonly place: Place }) => (
  <section className="hostPage outside" role="dialog" aria-modal aria-label="Outside the app">
    <Content place={place} />
    <button type="button" className="primary" autoFocus onClick={returnToApp}>
      Back to the app
    </button>
  </section>
);
