import { Dimensions, Platform } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

/** Height of the area with the home indicator at the bottom of an iPhone with a notch. */
export const IPHONE_X_BOTTOM_PADDING = 34;

/** The part of the screen's width that a header title may take; the way back needs the rest. */
export const HEADER_WIDTH_MULTIPLIER = 0.85;

/** The screen of the iPhone SE; Android phones no taller than it count as small too. */
const SMALL_SCREEN_HEIGHT = 667;

const IOS_BAR_HEIGHT = 44;
const ANDROID_BAR_HEIGHT = 56;

export const isPlatformIOS = (): boolean => Platform.OS === 'ios';

export const isPlatformAndroid = (): boolean => Platform.OS === 'android';

export const getScreenWidth = (): number => Dimensions.get('window').width;

/** How much the participant has the phone enlarge its texts. */
export const getFontScale = (): number => Dimensions.get('window').fontScale;

/** Whether the screen is at least as wide as a text that needs `width` to stand on one line. */
export const isScreenWideEnoughForString = (width: number): boolean => getScreenWidth() >= width;

export const isSmallScreenDevice = (): boolean =>
  Dimensions.get('window').height <= SMALL_SCREEN_HEIGHT;

export const isIPhoneSE = (): boolean => isPlatformIOS() && isSmallScreenDevice();

/**
 * Of an iPhone, for what has no component to ask `useSafeAreaInsets`. Android knows none where a push
 * message has started the app, since there was no window yet.
 */
export const getSafeAreaBottomPadding = (): number => initialWindowMetrics?.insets.bottom ?? 0;

export const isIPhoneWithNotch = (): boolean => isPlatformIOS() && getSafeAreaBottomPadding() > 0;

/** Leaves free what a navigation bar would take, so that the content starts where it does elsewhere. */
export const getTopPaddingWithoutNavBar = (statusBarHeight: number): number =>
  statusBarHeight + (isPlatformIOS() ? IOS_BAR_HEIGHT : ANDROID_BAR_HEIGHT);

/** Room below a focused input for its message and the buttons that float above the keyboard. */
export const getExtraScrollHeightForKeyboardAwareScrollView = (): number => 68;
