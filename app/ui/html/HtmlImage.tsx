import { useEffect, useState } from 'react';
import { Image, Text, useWindowDimensions } from 'react-native';
import type { HtmlImage as HtmlImageFacts } from './readHtml';

/** Leaves room for the paddings around a text that fills the screen. */
const WIDEST_PART_OF_SCREEN = 0.8;

type HtmlImageProps = { readonly image: HtmlImageFacts; readonly description: string };

/** Stands among text. Until its size is known, and when it cannot be loaded, its description does. */
export const HtmlImage = ({ image: { source, width, height }, description }: HtmlImageProps) => {
  const [loadedSize, setLoadedSize] = useState({ width: 0, height: 0 });
  const screen = useWindowDimensions();
  const isSizeGiven = width !== undefined && height !== undefined;

  useEffect(() => {
    let isShown = true;
    if (!isSizeGiven) {
      Image.getSize(source).then(
        size => isShown && setLoadedSize(size),
        () => undefined,
      );
    }
    return () => {
      isShown = false;
    };
  }, [source, isSizeGiven]);

  const size = isSizeGiven ? { width, height } : loadedSize;
  if (size.width === 0) return <Text>{description}</Text>;

  const scale = Math.min(1, (screen.width * WIDEST_PART_OF_SCREEN) / size.width);
  return (
    <Image
      accessibilityLabel={description}
      source={{ uri: source }}
      style={{ height: size.height * scale, width: size.width * scale }}
    />
  );
};
