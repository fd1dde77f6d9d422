/*
 * Describes three of the firm's apps and gives them one interface for finding, opening and
 * installing them. `describeApp` hides the platform: Android goes through functions of the native
 * redirect module, an iPhone through link schemes and store pages. The platform is asked at each
 * call, not when the descriptions are built.
 */
import { Linking, type ImageSourcePropType } from 'react-native';

import { zalbrookAppPages } from '../../core/brand/buildSettings';
import { isPlatformAndroid } from '../../core/device/device';
import { openAddress } from '../../core/device/openAddress';
import { ZBAppRedirectModule } from '../../core/host/hostModules';
import { strings } from '../../core/i18n/strings';
import canadianWealthIcon from '../../images/icon/zb-wealth-canada-app-icon.png';
import ventrelIcon from '../../images/icon/ventrel_app_icon.png';
import wealthManagementIcon from '../../images/icon/zb-wealth-mgmt-app-icon.png';
import { Alert } from '../../ui/messages/Alert';

/** One of the Zalbrook firm's own phone apps. */
export interface ZalbrookApp {
  readonly icon: ImageSourcePropType;
  /** Begins the test ids of its icon and its install button. */
  readonly testIDPrefix?: string;
  /** Never fails: an app that cannot be found is not installed. */
  readonly isInstalled: () => Promise<boolean>;
  readonly open: () => void;
  readonly openStorePage: () => void;
  /** What the button says while the app does not count as installed. */
  readonly getInstallText: () => string;
}

interface ZalbrookAppDescription {
  readonly icon: ImageSourcePropType;
  readonly testIDPrefix?: string;
  readonly appStorePage: string;
  /** Without one an iPhone cannot tell whether the app is there; its store page opens it. */
  readonly iosScheme?: string;
  readonly isInstalledOnAndroid: () => Promise<boolean>;
  /**
   * Resolves to false when the app could not be started.
   */
  readonly launchOnAndroid: () => Promise<boolean>;
  readonly openPlayStore: () => void;
}

const describeApp = ({
  icon,
  testIDPrefix,
  appStorePage,
  iosScheme,
  isInstalledOnAndroid,
  launchOnAndroid,
  openPlayStore,
}: ZalbrookAppDescription): ZalbrookApp => {
  // Being async, it turns anything thrown inside into a rejection, which the `catch` in
  // `isInstalled` handles. An app without a scheme gives false and no question is asked.
  const isInstalledOnIOS = async () => !!iosScheme && Linking.canOpenURL(iosScheme);

  // A launch that rejects is treated like one that answers false: the participant gets an alert
  // with a way to the Play Store, and the caller hears nothing of it.
  const openOnAndroid = async () => {
    if (!(await launchOnAndroid().catch(() => false))) {
      Alert.alert('', strings.zb_wealth_management_cannot_open_app, [
        { text: strings.button_close },
        { text: strings.general_openPlayStore, onPress: openPlayStore },
      ]);
    }
  };

  return {
    icon,
    testIDPrefix,
    // This `catch` serves both platforms and keeps the interface's promise that the question never
    // fails.
    isInstalled: () =>
      (isPlatformAndroid() ? isInstalledOnAndroid() : isInstalledOnIOS()).catch(() => false),
    // On an iPhone an app with a scheme is opened by it, and one without falls back to its store
    // page.
    open: () =>
      isPlatformAndroid() ? void openOnAndroid() : openAddress(iosScheme ?? appStorePage),
    openStorePage: () => (isPlatformAndroid() ? openPlayStore() : openAddress(appStorePage)),
    // An iPhone app without a scheme says "open" even though it counts as not installed, since the
    // store page is the way to open it. The other cases say "install".
    getInstallText: () =>
      isPlatformAndroid() || iosScheme
        ? strings.zb_wealth_management_install
        : strings.zb_wealth_management_open,
  };
};

/**
 * The only one of the three with a scheme, so an iPhone can detect it. iOS answers `canOpenURL`
 * for such a scheme only if the Info.plist lists it under `LSApplicationQueriesSchemes`.
 */
export const wealthManagementApp = describeApp({
  icon: wealthManagementIcon,
  testIDPrefix: 'zbWealthManagement',
  appStorePage: zalbrookAppPages.wealthManagement,
  iosScheme: 'zalbrookwmphone://',
  isInstalledOnAndroid: ZBAppRedirectModule.isZBWealthMgmtAppInstalled,
  launchOnAndroid: ZBAppRedirectModule.launchZBWealthMgmtApp,
  openPlayStore: ZBAppRedirectModule.redirectToPlayStoreToInstallZBWealthMgmtApp,
});

/**
 * Has no scheme, so on an iPhone its button leads to the store page under the "open" label.
 */
export const zirudeRovuvoApp = describeApp({
  icon: canadianWealthIcon,
  testIDPrefix: 'zbZirudeRovuvo',
  appStorePage: zalbrookAppPages.zirudeRovuvo,
  isInstalledOnAndroid: ZBAppRedirectModule.isZBZirudeRovuvoAppInstalled,
  launchOnAndroid: ZBAppRedirectModule.launchZBZirudeRovuvoApp,
  openPlayStore: ZBAppRedirectModule.redirectToPlayStoreToInstallZBZirudeRovuvoApp,
});

/**
 * Has neither a scheme nor a test id prefix, so an iPhone treats it like the app above, and its
 * cell builds no ids from a prefix.
 */
export const ventrelApp = describeApp({
  icon: ventrelIcon,
  appStorePage: zalbrookAppPages.ventrel,
  isInstalledOnAndroid: ZBAppRedirectModule.isVentrelAppInstalled,
  launchOnAndroid: ZBAppRedirectModule.launchVentrelApp,
  openPlayStore: ZBAppRedirectModule.redirectToPlayStoreToInstallVentrelApp,
});
