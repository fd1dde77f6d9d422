import { unstable_createElement as createBrowserElement } from 'react-native-web';
import { textStyleTimes } from './textSize';

/**
 * Drawn shapes hand on how a phone would ask them about a touch. No element of a page knows such
 * questions: a click reaches the shape without them. Drawn texts keep their size, as on the phones.
 */
export const createElement: typeof createBrowserElement = (component, props, ...rest) => {
  const known = Object.entries(props ?? {})
    .filter(([name]) => !/^on.*Responder/.test(name))
    .map(([name, value]) => [
      name,
      name === 'style' && component === 'text' ? textStyleTimes(1, value) : value,
    ]);
  return createBrowserElement(component, Object.fromEntries(known), ...rest);
};
