import type { TextStyle } from 'react-native';
import { StyleSheet, unstable_createElement as createBrowserElement } from 'react-native-web';

/** Drawn texts keep their size, as on the phones, where only a number of points grows with the texts. */
const ofFixedSize = (style: unknown) => {
  const { fontSize, ...rest }: TextStyle = StyleSheet.flatten(style) ?? {};
  return { ...rest, fontSize: typeof fontSize === 'number' ? `${fontSize}px` : fontSize };
};

/**
 * Drawn shapes hand on how a phone would ask them about a touch. No element of a page knows such
 * questions: a click reaches the shape without them.
 */
export const createElement: typeof createBrowserElement = (component, props, ...rest) => {
  const known = Object.entries(props ?? {})
    .filter(([name]) => !/^on.*Responder/.test(name))
    .map(([name, value]) => [
      name,
      name === 'style' && component === 'text' ? ofFixedSize(value) : value,
    ]);
  return createBrowserElement(component, Object.fromEntries(known), ...rest);
};
