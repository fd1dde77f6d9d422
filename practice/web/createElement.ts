import { unstable_createElement as createBrowserElement } from 'react-native-web';

/**
 * Drawn shapes hand on how a phone would ask them about a touch. No element of a page knows such
 * questions: a click reaches the shape without them.
 */
export const createElement: typeof createBrowserElement = (component, props, ...rest) => {
  const known = Object.entries(props ?? {}).filter(([name]) => !/^on.*Responder/.test(name));
  return createBrowserElement(component, Object.fromEntries(known), ...rest);
};
