/*
 * Shows the message in the `banner` cell, if there is one, and empties the cell on a click; the
 * status element around it stays, so that screen readers notice a new message.
 */
import { useCell } from './cell';
import { banner } from './push';

export const NotificationBanner = () => {
  const shown = useCell(banner);

  return (
    <div className="bannerPlace" role="status">
      {shown && (
        <button
          key={shown.id}
          type="button"
          className="banner"
          title="Close"
          onClick={() => banner.set(undefined)}
        >
          <strong>{shown.title}</strong>
          <span>{shown.body}</span>
        </button>
      )}
    </div>
  );
};
