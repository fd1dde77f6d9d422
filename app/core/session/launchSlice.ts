import type { RootState } from '../store/types';
import type { OvPtpLaunchData } from './launchData';
import type { LoginRequirement, LoginResult, MfaOptions } from './loginResult';

interface LaunchState {
  /** Null while nobody is signed in. */
  readonly launchData: OvPtpLaunchData | null;
}

export const initialLaunchState: LaunchState = { launchData: null };

export const setLaunchData = (launchData: OvPtpLaunchData) =>
  ({ type: 'SET_LAUNCH_DATA', launchData }) as const;

export const updateLaunchCurrency = (employeePK: string, newDisplayCurrency: string) =>
  ({ type: 'UPDATE_LAUNCH_DATA_CURRENCY', employeePK, newDisplayCurrency }) as const;

export const updateLoginRequirements = (loginRequirements: readonly LoginRequirement[]) =>
  ({ type: 'UPDATE_LOGIN_REQUIREMENTS', loginRequirements }) as const;

export const updateMfaOptions = (mfaOptions: MfaOptions) =>
  ({ type: 'UPDATE_MFA_OPTIONS', mfaOptions }) as const;

export const updateUuid = (uuid: string | undefined) => ({ type: 'UPDATE_UUID', uuid }) as const;

export const updateSessionId = (zbSessionId: string | undefined) =>
  ({ type: 'UPDATE_SESSION_ID', zbSessionId }) as const;

type LaunchAction = ReturnType<
  | typeof setLaunchData
  | typeof updateLaunchCurrency
  | typeof updateLoginRequirements
  | typeof updateMfaOptions
  | typeof updateUuid
  | typeof updateSessionId
>;

const withLoginResult = (
  launchData: OvPtpLaunchData,
  changes: Partial<LoginResult>,
): LaunchState => ({
  launchData: { ...launchData, loginResult: { ...launchData.loginResult, ...changes } },
});

export const launchReducer = (
  state: LaunchState = initialLaunchState,
  action: LaunchAction,
): LaunchState => {
  if (action.type === 'SET_LAUNCH_DATA') {
    return { launchData: action.launchData };
  }
  const { launchData } = state;
  if (!launchData) {
    return state;
  }
  switch (action.type) {
    case 'UPDATE_LAUNCH_DATA_CURRENCY':
      return {
        launchData: {
          ...launchData,
          allLinkedPtps: launchData.allLinkedPtps.map(ptp =>
            ptp.employeePK === action.employeePK
              ? { ...ptp, defaultDisplayCurrency: action.newDisplayCurrency }
              : ptp,
          ),
        },
      };
    case 'UPDATE_LOGIN_REQUIREMENTS':
      return withLoginResult(launchData, { loginRequirements: action.loginRequirements });
    case 'UPDATE_MFA_OPTIONS':
      return withLoginResult(launchData, { mfaOptions: action.mfaOptions });
    case 'UPDATE_UUID':
      return withLoginResult(launchData, { uuid: action.uuid });
    case 'UPDATE_SESSION_ID':
      return withLoginResult(launchData, { zbSessionId: action.zbSessionId });
    default:
      return state;
  }
};

type MaybeState = RootState | undefined;

export const selectLaunchData = (state: MaybeState) => state?.launch?.launchData;

/** For work that only a signed-in participant can start; fails when there is none. */
export const requireLaunchData = (state: RootState): OvPtpLaunchData => {
  const launchData = selectLaunchData(state);
  if (!launchData) {
    throw new Error('Nobody is signed in');
  }
  return launchData;
};

export const selectBrand = (state: MaybeState) => selectLaunchData(state)?.brandName;

const NO_REQUIREMENTS: readonly LoginRequirement[] = [];

export const selectLoginRequirements = (state: MaybeState) =>
  selectLaunchData(state)?.loginResult?.loginRequirements ?? NO_REQUIREMENTS;
