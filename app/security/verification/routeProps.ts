import type {
  LOGIN_REQUIREMENT_MFA,
  MID_SESSION_IDP_MFA,
  SCREEN_IDP_ALL_OTHER_OPTIONS,
  SCREEN_IDP_CALL_OR_TEXT,
  SCREEN_IDP_CONTACT_US,
  SCREEN_IDP_CSC_OTP,
  SCREEN_IDP_MULTIFACTOR_AUTH,
  SCREEN_IDP_OTHER_OPTIONS,
  SCREEN_IDP_PHONE_OTP_ENTRY,
  SCREEN_IDP_START,
  SCREEN_SECURITY_VERIFICATION,
} from '../../core/navigation/routeNames';

/** Travels with the participant from page to page of a verification. */
export interface MidSessionMfaRouteProps {
  /** Opens what the verification protects; at sign-in there is nothing to open. */
  readonly onSuccess?: () => void;
}

/** The pages on which a code is typed. */
export type CodeStep =
  | typeof SCREEN_IDP_MULTIFACTOR_AUTH
  | typeof SCREEN_IDP_PHONE_OTP_ENTRY
  | typeof SCREEN_IDP_CSC_OTP;

declare module '../../core/navigation/routeProps' {
  interface RouteProps {
    [LOGIN_REQUIREMENT_MFA]: MidSessionMfaRouteProps;
    [SCREEN_SECURITY_VERIFICATION]: MidSessionMfaRouteProps;
    [MID_SESSION_IDP_MFA]: MidSessionMfaRouteProps;
    [SCREEN_IDP_START]: MidSessionMfaRouteProps;
    [SCREEN_IDP_MULTIFACTOR_AUTH]: MidSessionMfaRouteProps;
    [SCREEN_IDP_ALL_OTHER_OPTIONS]: MidSessionMfaRouteProps;
    [SCREEN_IDP_OTHER_OPTIONS]: MidSessionMfaRouteProps;
    [SCREEN_IDP_CALL_OR_TEXT]: MidSessionMfaRouteProps;
    [SCREEN_IDP_PHONE_OTP_ENTRY]: MidSessionMfaRouteProps;
    [SCREEN_IDP_CSC_OTP]: MidSessionMfaRouteProps;
    [SCREEN_IDP_CONTACT_US]: MidSessionMfaRouteProps;
  }
}
