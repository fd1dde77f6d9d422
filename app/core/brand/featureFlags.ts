/*
 * Names the feature flags as constants and looks them up in the current edition. The constants
 * keep their literal types, so passing one to `appUsesFeature` compiles only while the
 * configuration has a flag of that name.
 */
import { brandConfiguration, type FeatureFlag } from './brandConfiguration';

export const APP_STORE_RATING = 'appStoreRating';
export const TAX_CERTIFICATION = 'taxCertification';
export const TX_PIN = 'transactionPin';
export const TX_VERIFY_WITH_BIOMETRICS = 'transactionVerifyWithBiometrics';
export const ZALBROOK_PORTWAY = 'zalbrookPortway';
export const ZALBROOK_RETAIL_ACCOUNTS = 'zalbrookRetailAccounts';
export const ADD_BANK_ACCOUNTS = 'addBankAccounts';
export const DOCUMENTS_SECTION = 'documentsSection';
export const US_423_ENROLMENT = 'us423Enrolment';
export const IDP_MULTI_FACTOR_AUTH = 'idpMultiFactorAuth';
export const IDP_MULTI_FACTOR_AUTH_V1_1 = 'idpMultiFactorAuthV1_1';
export const IDP_MID_SESSION_MFA = 'idpMidSessionMfa';
export const IDP_DEVICE_REGISTRATION = 'idpDeviceRegistration';
export const PUSH_NOTIFICATION = 'pushNotification';
export const PENDO_ANALYTICS = 'pendoAnalytics';
export const XAC_NYSE_LOGIN_REQ = 'xacNyseLoginReq';
export const USE_GQL_FOR_BAR_CHARTS = 'useGqlForBarCharts';
/** The settings begin with the participant's profile, in place of their name alone. */
export const PROFILE_DISPLAY = 'profileDisplay';

/**
 * Reads the edition on each call instead of keeping the answer. `TAX_CERTIFICATION`, for instance,
 * gives true on iOS and false on Android.
 */
export const appUsesFeature = (flag: FeatureFlag): boolean =>
  brandConfiguration().featureFlags[flag];
