import type { KeyboardTypeOptions } from 'react-native';
import { isPlatformIOS } from '../../core/device/device';
import { getMismatchedDecimalSeparator } from '../../core/values/formatDialect';

/** The iPhone's numeric keyboard offers the phone's decimal separator, which may not be the dialect's. */
export const amountKeyboard = (): KeyboardTypeOptions =>
  isPlatformIOS() && getMismatchedDecimalSeparator() ? 'numbers-and-punctuation' : 'numeric';
