/*
 * Defines the app's two editions and picks one by platform: Plenford on iOS, Holdmere otherwise.
 * Each edition joins its build settings with its own names, colours and feature flags. The key
 * types are derived from Plenford's objects, which makes those the model that Holdmere has to
 * match. `brandConfiguration` chooses anew on each call but hands out the same object for the same
 * platform, so its callers share it.
 */
import { isPlatformIOS } from '../device/device';
import { holdmereSettings, plenfordSettings } from './buildSettings';

type BrandURL = {
  readonly url: string;
  /** Whether the page is meant for a reader view. */
  readonly readerMode: boolean;
};

/**
 * The app ID and the pages come from the build settings, which are spread into each edition; the
 * rest is written out here.
 */
export type BrandConfiguration = {
  readonly appName: string;
  readonly appleAppID: string;
  readonly companyName: string;
  readonly configurationInfo: string;
  readonly brandColors: BrandColors;
  readonly brandURLs: Readonly<Record<BrandURLKey, BrandURL>>;
  /** Pages of the maker, which only its own edition has. */
  readonly ZalbrookURLs?: Readonly<Record<ZalbrookURLKey, BrandURL>>;
  /**
   * Each edition must answer every flag, so a flag left out is a type error and not a silent
   * "off".
   */
  readonly featureFlags: Readonly<Record<FeatureFlag, boolean>>;
};

/**
 * A page added to Plenford's settings becomes a valid key at once, and the compiler then demands
 * it of Holdmere too.
 */
export type BrandURLKey = keyof typeof plenfordSettings.brandURLs;
/**
 * Taken from Plenford's settings alone, as Holdmere's have no such group; the field above is
 * optional for that reason.
 */
type ZalbrookURLKey = keyof typeof plenfordSettings.ZalbrookURLs;
export type FeatureFlag = keyof typeof plenfordFeatureFlags;
/**
 * Plenford's colours are required of both editions. The two added ones are set by Holdmere only,
 * so whoever reads them must be ready for undefined.
 */
type BrandColors = Readonly<Record<keyof typeof plenfordColors, string>> & {
  readonly primaryBackgroundTextColor?: string;
  readonly primaryBackgroundDetailTextColor?: string;
};

/**
 * Left without a type annotation on purpose of inference: its keys make up `FeatureFlag`, and
 * annotating it with that type would be circular. A value here holds for Plenford only;
 * `taxCertification`, for example, is true here and false in Holdmere. A new flag needs an entry
 * in both lists.
 */
const plenfordFeatureFlags = {
  appStoreRating: true,
  taxCertification: true,
  transactionPin: false,
  transactionVerifyWithBiometrics: false,
  zalbrookPortway: true,
  zalbrookRetailAccounts: true,
  addBankAccounts: true,
  documentsSection: true,
  us423Enrolment: true,
  idpMultiFactorAuth: true,
  idpMultiFactorAuthV1_1: true,
  idpMidSessionMfa: true,
  idpDeviceRegistration: true,
  pushNotification: true,
  pendoAnalytics: false,
  xacNyseLoginReq: false,
  useGqlForBarCharts: true,
  profileDisplay: false,
};

/**
 * The keys become the required part of `BrandColors`, so a colour added here must be added to
 * Holdmere as well. The five brand shades have five foreground counterparts, which change from the
 * dark #1F2D31 to white between base and dark; a changed brand shade may need its counterpart
 * changed too.
 */
const plenfordColors = {
  lightestBrandColor: '#66B2D1',
  lightBrandColor: '#3398C2',
  baseBrandColor: '#007EB3',
  darkBrandColor: '#00658F',
  darkestBrandColor: '#004C6B',
  lightestForegroundBrandColor: '#1F2D31',
  lightForegroundBrandColor: '#1F2D31',
  baseForegroundBrandColor: '#1F2D31',
  darkForegroundBrandColor: '#FFFFFF',
  darkestForegroundBrandColor: '#FFFFFF',
  successBaseColor: '#0d8050',
  dangerBaseColor: '#db3737',
  tabBarItem: '#94908E',
  tabBarItemActive: '#007EB3',
  labelText: '#000000',
  headingsText: '#1E2D30',
  unselectedAccent: '#D6DBDC',
  interactiveColor: '#FFFFFF',
  lightBackgroundInteractiveColor: '#007EB3',
  navBarBackground: '#007eb3',
  navBarHairline: '#007eb3',
  navbarTitle: '#FFFFFF',
  navBarText: '#FFFFFF',
  navBarButton: '#FFFFFF',
  inactivityLabelText: '#6C7375',
  chartColorA: '#004B6B',
  chartColorB: '#66B1D1',
  chartColorC: '#5B6F73',
  chartColorD: '#ADB7B9',
  chartColorE: '#C9C9C9',
  chartColorF: '#8BA7AA',
  chartColorG: '#96D6D9',
  chartColorH: '#D0CECD',
  notificationBadgeColor: '#db3737',
  highVisibilityAccentColor: '#3eb661',
};

/** The maker's edition. */
const plenford: BrandConfiguration = {
  appName: 'Plenford',
  companyName: 'Zalbrook',
  configurationInfo: 'Zalbrook edition: Plenford',
  ...plenfordSettings,
  brandColors: plenfordColors,
  featureFlags: plenfordFeatureFlags,
};

/** The client firm's edition. */
const holdmere: BrandConfiguration = {
  appName: 'Holdmere',
  companyName: 'Fennick',
  configurationInfo: 'Fennick edition: Holdmere',
  ...holdmereSettings,
  brandColors: {
    lightestBrandColor: '#6BBDE7',
    lightBrandColor: '#39A7DF',
    baseBrandColor: '#0074a6',
    darkBrandColor: '#0674AC',
    darkestBrandColor: '#004664',
    lightestForegroundBrandColor: '#1F2D31',
    lightForegroundBrandColor: '#1F2D31',
    baseForegroundBrandColor: '#1F2D31',
    darkForegroundBrandColor: '#FFFFFF',
    darkestForegroundBrandColor: '#FFFFFF',
    successBaseColor: '#0d8050',
    dangerBaseColor: '#db3737',
    primaryBackgroundTextColor: '#ffffff',
    primaryBackgroundDetailTextColor: '#eaeced',
    tabBarItem: '#94908E',
    tabBarItemActive: '#005C84',
    labelText: '#FFFFFF',
    headingsText: '#1E2D30',
    unselectedAccent: '#D6DBDC',
    interactiveColor: '#FFFFFF',
    lightBackgroundInteractiveColor: '#0074a6',
    navBarBackground: '#0074a6',
    navBarHairline: '#004563',
    navbarTitle: '#FFFFFF',
    navBarText: '#FFFFFF',
    navBarButton: '#FFFFFF',
    inactivityLabelText: '#FFFFFF',
    chartColorA: '#005C84',
    chartColorB: '#66ABC9',
    chartColorC: '#E4EAEE',
    chartColorD: '#BECDD4',
    chartColorE: '#406C84',
    chartColorF: '#BEEAFA',
    chartColorG: '#7FD5F6',
    chartColorH: '#00ADEE',
    notificationBadgeColor: '#CC3333',
    highVisibilityAccentColor: '#FFCE00',
  },
  featureFlags: {
    appStoreRating: true,
    taxCertification: false,
    transactionPin: false,
    transactionVerifyWithBiometrics: true,
    zalbrookPortway: false,
    zalbrookRetailAccounts: false,
    addBankAccounts: false,
    documentsSection: true,
    us423Enrolment: true,
    idpMultiFactorAuth: true,
    idpMultiFactorAuthV1_1: true,
    idpMidSessionMfa: false,
    idpDeviceRegistration: false,
    pushNotification: true,
    pendoAnalytics: false,
    xacNyseLoginReq: false,
    useGqlForBarCharts: true,
    profileDisplay: false,
  },
};

/** The edition follows the phone, whatever brand the host names. */
export const brandConfiguration = (): BrandConfiguration => (isPlatformIOS() ? plenford : holdmere);
