import { useRef } from 'react';
import type { ScrollView } from 'react-native';

/** Room above the part. */
const MARGIN = 16;

/** For what turns out to be wrong on a page while its button is in view: brings that part there, too. */
export const usePartsInView = <Key>() => {
  const page = useRef<ScrollView>(null);
  const tops = useRef(new Map<Key, number>());

  return {
    /** For the page that scrolls. */
    page,
    /** To be told where in the page each part begins. */
    onPartLayout: (key: Key, top: number) => void tops.current.set(key, top),
    showPart: (key: Key) =>
      page.current?.scrollTo({ y: Math.max(0, (tops.current.get(key) ?? 0) - MARGIN) }),
  };
};
