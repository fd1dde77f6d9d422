/** What installed packages get as `react-native`: for them, the platform is the browser. */
import { nativeModules } from './hostBridge';

export * from 'react-native-web';
export { ActionSheetIOS } from './ActionSheetIOS';
export { createElement as unstable_createElement } from './createElement';
export { InteractionManager } from './InteractionManager';
export { Keyboard } from './Keyboard';
export { KeyboardAvoidingView } from './KeyboardAvoidingView';
export { Switch } from './Switch';
export { AccessibilityInfo } from './screenReader';
export { TextInput } from './TextInput';
export { TouchableNativeFeedback } from './TouchableNativeFeedback';

/**
 * The very object that `registerNativeModules` fills, not a copy: modules registered after this
 * file has loaded show up here too.
 */
export const NativeModules = nativeModules;

/**
 * Both methods look the name up at the moment of the call. For a module that isn't registered,
 * `get` answers null, while `getEnforcing` throws.
 */
export const TurboModuleRegistry = {
  get: (name: string): object | null => nativeModules[name] ?? null,
  getEnforcing: (name: string): object => {
    const nativeModule = nativeModules[name];
    if (!nativeModule) {
      throw new Error(`The practice phone has no ${name}.`);
    }
    return nativeModule;
  },
};
