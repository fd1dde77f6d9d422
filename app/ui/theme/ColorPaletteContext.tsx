import { createContext, type ReactNode, useContext, useMemo, useState } from 'react';
import type { ColorText } from '../../../packages/utility/colors';
import type { BrandPalettes } from '../../../packages/utility/palettes';
import { DEFAULT_PRIMARY_COLOR, generatePalette } from './colors';

export type ColorPaletteContextValue = {
  readonly colorPalette: BrandPalettes;
  readonly updateColorPalette: (primaryColor: ColorText) => void;
};

const ColorPaletteContext = createContext<ColorPaletteContextValue>({
  colorPalette: generatePalette(DEFAULT_PRIMARY_COLOR),
  updateColorPalette: () => undefined,
});

/** Palettes that the branding preview can change; the app's own colours do not follow them. */
export const ColorPaletteContextProvider = ({ children }: { readonly children: ReactNode }) => {
  const [colorPalette, setColorPalette] = useState(() => generatePalette(DEFAULT_PRIMARY_COLOR));
  const value = useMemo(
    () => ({
      colorPalette,
      updateColorPalette: (primaryColor: ColorText) =>
        setColorPalette(generatePalette(primaryColor)),
    }),
    [colorPalette],
  );

  return <ColorPaletteContext.Provider value={value}>{children}</ColorPaletteContext.Provider>;
};

export const useColorPalette = (): ColorPaletteContextValue => useContext(ColorPaletteContext);
