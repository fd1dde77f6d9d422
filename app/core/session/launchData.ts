import type { LoginResult, LoginResultPtp } from './loginResult';

/** What the session is about; replaced as a whole whenever a part of it changes. */
export interface OvPtpLaunchData {
  /** Tells this session from every other one. */
  readonly session: symbol;
  readonly apiBaseUrl: string;
  readonly loginMethod: string;
  readonly loginResult: LoginResult;
  readonly deviceAllowsFingerprintAuth: boolean;
  readonly allLinkedPtps: readonly LoginResultPtp[];
  readonly brandName: string | undefined;
}
