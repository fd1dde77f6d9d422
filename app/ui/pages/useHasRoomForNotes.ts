import { useWindowDimensions } from 'react-native';

import { useKeyboardTop } from '../../core/device/keyboard';

const SMALLEST_PHONE = 568;

/** False while the page shows less than the smallest phone does of ordinary texts. */
export const useHasRoomForNotes = (): boolean => {
  const { fontScale, height } = useWindowDimensions();
  return (useKeyboardTop() ?? height) / fontScale >= SMALLEST_PHONE;
};
