/*
 * Describes, in types alone, the colours, measures and fonts that a theme supplies and components
 * read. Buttons are split in two: their colours are under colors.button and their measures under
 * button, both keyed by the same variants, so a new variant has to be filled in at both places.
 * Optional members mark where a theme may go without something, such as a focus outline or the
 * colours of a button state.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import type { ColorText } from '../../packages/utility/colors';
import type { BrandPalettes } from '../../packages/utility/palettes';
import type { BrandPalettesV2 } from '../../packages/utility/scalePalettes';
import type { typography } from './themeTypography';

export type ButtonVariant = 'primary' | 'secondary' | 'tertiary';

/** A colour that is not set leaves the platform's own. */
export type ButtonColors = {
  readonly background?: ColorText;
  readonly text?: ColorText;
  readonly border?: ColorText;
  readonly pressedBackground?: ColorText;
  readonly pressedText?: ColorText;
  readonly pressedBorder?: ColorText;
  readonly hoverBackground?: ColorText;
  /**
   * Also decides whether a hover style is built: without it, hoverBackground and hoverBorder have
   * no effect.
   */
  readonly hoverText?: ColorText;
  readonly hoverBorder?: ColorText;
  readonly disabledBackground?: ColorText;
  readonly disabledText?: ColorText;
  readonly disabledBorder?: ColorText;
  readonly focusedBackground?: ColorText;
  /**
   * Also decides whether a focus style is built: without it, a focused button gets neither
   * focusedBackground nor the theme's outline.
   */
  readonly focusedText?: ColorText;
  readonly focusedBorder?: ColorText;
  readonly spinnerColor?: ColorText;
  /** Taken whole in place of the colours around it. */
  readonly danger?: Omit<ButtonColors, 'danger'>;
};

export type WellColors = { readonly backgroundColor: ColorText; readonly borderColor: ColorText };

export type ThemeColors = {
  readonly contentBackground: ColorText;
  readonly primaryBackground: ColorText;
  readonly primaryForeground: ColorText;
  readonly button: Readonly<Record<ButtonVariant, ButtonColors>>;
  readonly link: Readonly<
    Record<'transparentColor' | 'defaultColor' | 'activeColor' | 'hoverColor', ColorText>
  >;
  readonly well: { readonly textColor: ColorText } & Readonly<
    Record<'default' | 'information' | 'danger' | 'warning' | 'success', WellColors>
  >;
  readonly checkbox: { readonly borderColor: ColorText };
  readonly brandPalettesV1: BrandPalettes;
  /**
   * Palettes with numbered steps, such as primary[600], made from the same brand colour as the
   * first set.
   */
  readonly brandPalettesV2: BrandPalettesV2;
};

type Size = { readonly width: number; readonly height: number };

export type ButtonMetrics = Readonly<
  Record<'paddingVertical' | 'paddingHorizontal' | 'borderRadius' | 'borderWidth', number>
>;

export type Theme = {
  readonly themeName: 'Mobile' | 'Glenmoss';
  readonly baseBrandColor: ColorText;
  readonly colors: ThemeColors;
  /**
   * Each theme fills these with the first five multiples of its own unit: 4 to 20 for phones, 7 to
   * 35 for the web.
   */
  readonly spacing: Readonly<Record<'s' | 'm' | 'l' | 'xl' | 'xxl', number>>;
  readonly radii: Readonly<Record<'xs' | 's' | 'm' | 'l' | 'xl', number>>;
  readonly borders: { readonly s: number };
  readonly iconSize: { readonly s: number };
  readonly banner: { readonly padding: number; readonly radius?: number };
  readonly typography: typeof typography;
  readonly card: {
    readonly chevronFill: ColorText;
    readonly padding: number;
    readonly borderRadius: number;
    readonly textPadding: number;
  };
  /**
   * Width and height measure the outer ring, the selected values the dot inside it.
   */
  readonly radioCircle: Size &
    Readonly<Record<'selectedWidth' | 'selectedHeight' | 'selectedRadius', number>>;
  readonly radioButton: Size;
  readonly radioGroup: { readonly marginLeft: number; readonly marginRight: number };
  readonly checkbox: Size & { readonly spacing: number };
  readonly errorBanner: { readonly marginRight: number };
  readonly button: Readonly<Record<ButtonVariant, ButtonMetrics>> & {
    /**
     * Laid over the bold paragraph font for captions of every variant; left out, that font stays
     * as it is.
     */
    readonly buttonText?: TextStyle;
  };
  /**
   * Added to pressed and focused button styles. A theme without it draws no outline.
   */
  readonly focusedOutline?: Pick<ViewStyle, 'outlineStyle' | 'outlineColor' | 'outlineWidth'>;
};
