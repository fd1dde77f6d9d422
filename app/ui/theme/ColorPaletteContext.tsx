import { createContext, type ReactNode, useContext, useMemo, useState } from 'react';
import type { ColorText } from '../../../packages/utility/colors';
import type { BrandPalettes } from '../../../packages/utility/palettes';
import { DEFAULT_PRIMARY_COLOR, generatePalette } from './colors';

export type ColorPaletteContextValue = {
  readonly colorPalette: BrandPalettes;
  readonly updateColorPalette: (primaryColor: ColorText) => void;
};

const PrimaryColorContext = createContext({
  primaryColor: DEFAULT_PRIMARY_COLOR,
  updateColorPalette: (_primaryColor: ColorText): void => undefined,
});

/** Palettes that the branding preview can change; the app's own colours do not follow them. */
export const ColorPaletteContextProvider = ({ children }: { readonly children: ReactNode }) => {
  const [primaryColor, updateColorPalette] = useState<ColorText>(DEFAULT_PRIMARY_COLOR);
  const value = useMemo(() => ({ primaryColor, updateColorPalette }), [primaryColor]);

  return <PrimaryColorContext.Provider value={value}>{children}</PrimaryColorContext.Provider>;
};

/** The palettes are mixed where they are read, so that no start waits for them. */
export const useColorPalette = (): ColorPaletteContextValue => {
  const { primaryColor, updateColorPalette } = useContext(PrimaryColorContext);
  const colorPalette = useMemo(() => generatePalette(primaryColor), [primaryColor]);
  return { colorPalette, updateColorPalette };
};
