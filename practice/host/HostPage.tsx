import { useEffect } from 'react';
import { ControlPanel } from './ControlPanel';
import { goBack } from './goBack';
import { Phone } from './Phone';

/** The phone and, beside it, what one does to a phone from outside. */
export const HostPage = () => {
  useEffect(() => {
    const playBackKey = (event: KeyboardEvent) => {
      if (event.key === 'Escape' && !event.defaultPrevented && !event.isComposing) {
        goBack();
      }
    };
    window.addEventListener('keydown', playBackKey);
    return () => window.removeEventListener('keydown', playBackKey);
  }, []);

  return (
    <div className="desk">
      <Phone />
      <ControlPanel />
    </div>
  );
};
