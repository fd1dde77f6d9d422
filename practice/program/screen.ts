import { phoneWidth } from '../host/address';
import { phone } from '../web/phone';

/** In layout points, with what the phone itself shows above and below the app. */
export const screen = {
  width: Number.parseInt(phoneWidth() ?? '390', 10),
  height: 844,
  scale: phone === 'ios' ? 3 : 2.75,
  insets:
    phone === 'ios'
      ? { top: 47, right: 0, bottom: 34, left: 0 }
      : { top: 24, right: 0, bottom: 24, left: 0 },
};
