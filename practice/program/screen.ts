import { phoneWidth } from '../host/address';
import { phone } from '../web/phone';

/** In layout points. */
export const screen = {
  width: Number.parseInt(phoneWidth() ?? '390', 10),
  height: 844,
  scale: phone === 'ios' ? 3 : 2.75,
};

/** With what the phone itself shows above and below the app. */
export const windowMetrics = {
  frame: { x: 0, y: 0, width: screen.width, height: screen.height },
  insets:
    phone === 'ios'
      ? { top: 47, right: 0, bottom: 34, left: 0 }
      : { top: 24, right: 0, bottom: 24, left: 0 },
};
