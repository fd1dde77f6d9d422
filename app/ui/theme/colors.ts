/*
 * Builds the colour tables of the app once, while the module loads. The base colour from
 * brandConfiguration goes through generatePalette into Branding, and Colors then mixes three
 * sources: fixed values, shades of those palettes, and colours taken straight from brandColors.
 * CHART_COLORS in turn picks its entries from Colors, so the constants depend on being evaluated
 * from top to bottom. Other theme modules, such as typography and styles, read Colors while they
 * load themselves, which is why a different edition needs a fresh load of all of them.
 */
import type { ColorText } from '../../../packages/utility/colors';
import { type BrandPalettes, generateBrandPalettes } from '../../../packages/utility/palettes';
import { brandConfiguration } from '../../core/brand/brandConfiguration';

/**
 * A primary colour in the form that generatePalette takes: a hash sign and six hexadecimal digits.
 * The case of the letters carries no meaning.
 */
export const DEFAULT_PRIMARY_COLOR = '#009DA7';
/**
 * Apart from the case of its letters, this is the selectedItemColor that theme.test.ts expects on
 * iOS, so the two have to be changed together.
 */
export const DEFAULT_ZALBROOK_PRIMARY_COLOR = '#007eb3';
/**
 * The same value as the selectedItemColor that theme.test.ts expects on Android.
 */
export const DEFAULT_FENNICK_PRIMARY_COLOR = '#0074a6';

/**
 * Hands the colour on unchanged, even when it is undefined, so what happens without a colour is
 * settled in generateBrandPalettes and not here.
 */
export const generatePalette = (primaryColor?: ColorText): BrandPalettes =>
  generateBrandPalettes(primaryColor);

/**
 * Read once at load: a configuration that changes afterwards reaches neither Branding nor Colors.
 * The configuration must therefore be complete before anything imports this module.
 */
const { brandColors } = brandConfiguration();

/** The palettes of the running edition. */
export const Branding = generatePalette(brandColors.baseBrandColor);

/**
 * A shade holds a background and the foreground to be drawn on it, so take both from the same
 * shade. The primary button does so with primary.dark: in the iOS test its fill is #00658f and its
 * text #ffffff. The neutral base palette is read differently, by a named foreground step, and
 * gives chartPotential the same #adb7b9 on both phones in the test.
 */
const { primary, danger, success, base } = Branding;

/** Every colour of the app by what it is for; those of the edition never change during a run. */
export const Colors = {
  headingText: '#17333a',
  outsideBackground: '#eaeced',
  contentBackground: 'white',
  errorBackground: '#fff0f0',
  outsideHeadingTextColor: '#8e8e93',
  bodyTextLight: '#8e8e93',
  bodyText: '#6c7375',
  bodyTextVeryDark: '#17333a',
  bodyTextDarkGray: '#414141',
  bodyTextLightGray: '#d6dbdc',
  bodyTextWarning: danger.dark.background,
  infoMessageBackground: '#eaeced',
  inputErrorText: danger.base.background,
  hyperlinkColor: '#015e64',
  messageSectionHeaderText: '#5b6f73',
  txSuccessMessage: success.base.background,
  txFailureMessage: danger.base.background,
  lightBackgroundInteractiveColor: brandColors.lightBackgroundInteractiveColor,
  notificationBadge: brandColors.notificationBadgeColor,
  navBarBackground: brandColors.navBarBackground,
  navBarTitle: brandColors.navbarTitle,
  navBarText: brandColors.navBarText,
  navBarButton: brandColors.navBarButton,
  navBarHairline: brandColors.navBarHairline,
  tabBarBackground: 'white',
  tabBarItem: brandColors.tabBarItem,
  alertRedBackground: danger.base.background,
  buttonTintColor: brandColors.lightBackgroundInteractiveColor,
  selectedItemColor: primary.base.background,
  disableButtonBorderColor: '#5b6f73',
  grayButtonUnderlay: '#808080',
  chartAvailable: primary.lightest.background,
  chartInProgress: '#F09487',
  chartFuture: primary.darkest.background,
  chartPotential: base.foregroundLight6,
  chartItemSelected: brandColors.highVisibilityAccentColor,
  chartBorderColor: '#414141',
  chartColorA: brandColors.chartColorA,
  chartColorB: brandColors.chartColorB,
  chartColorC: brandColors.chartColorC,
  chartColorD: brandColors.chartColorD,
  chartColorE: brandColors.chartColorE,
  chartColorF: brandColors.chartColorF,
  chartColorG: brandColors.chartColorG,
  chartColorH: brandColors.chartColorH,
  lightThemeNavBarText: '#17333a',
  lightThemeNavBarSubtitleText: '#5b6f73',
  darkThemeNavBarSubtitleText: 'rgba(255, 255, 255, 0.7)',
  paragraphHeaderColor: '#10161a',
  paragraphTextColour: '#1e2d30',
  paragraphSubTextColour: '#5b6f73',
  badgeTextColor: danger.base.background,
  badgeBackgroundColor: 'rgba(233, 135, 135, 0.2)',
  cardTitle: '#5b6f73',
  emptyMessagesTextColour: '#5b6f73',
  emptyMessagesBackgroundColour: '#eaeced',
  touchableUnderlayColor: '#d6dbdc',
  primaryButtonFillColor: primary.dark.background,
  primaryButtonTextColor: primary.dark.foreground,
  lightButtonFillColor: 'white',
  lightButtonBorderColor: '#d6dbdc',
  lightButtonDisabledFillColor: '#eaeced',
  lightButtonSpinnerColor: '#8e8e93',
  descriptionTextColor: '#5b6f73',
  timelineDescriptionText: '#757575',
  footnoteTextColor: '#5b6f73',
  stockNegativeBackground: danger.base.background,
  stockPositiveBackground: success.base.background,
  stockNeutralBackground: '#6c7375',
  pageIndicatorActiveColor: primary.base.background,
  pageIndicatorInactiveColor: '#c8c7cc',
  progressBarBackground: '#eaeced',
  progressBarForeground: primary.base.background,
  hairlineSeparator: '#c8c7cc',
  darkestForegroundColor: primary.darkest.foreground,
  baseBackgroundColor: primary.base.background,
  darkestBackgroundColor: primary.darkest.background,
  successColor: success.base.background,
  warningForegroundColor: '#FFB366',
  warningBackgroundColor: '#FFF4E8',
  placeholderPink: '#F74F9E',
  cardBorderColor: '#d6dbdc',
  cardDisabledFillColor: '#eaeced',
  disclosureIndicatorTintColor: '#5b6f73',
  underlayColour: '#A8C8FA',
  genericErrorBackground: '#FAE2E2',
  errorIconColor: '#DB3737',
  csoBannerColor: '#283C41',
  csoRestrictedBannerBorderColor: '#d6dbdc',
  csoBannerBulletContent: '#475D62',
  circleCheckIconColor: '#0D8050',
  infoIconColor: '#334B51',
  blackoutBackgroundColor: '#fff0e1',
  blackoutIconColor: '#cc8f51',
} as const;

/** The parts of a chart, in their order. */
export const CHART_COLORS: readonly ColorText[] = [
  Colors.chartAvailable,
  Colors.chartFuture,
  Colors.chartInProgress,
  Colors.chartColorD,
  Colors.chartColorE,
  Colors.chartColorF,
  Colors.chartColorG,
  Colors.chartColorH,
];
