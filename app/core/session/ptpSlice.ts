/*
 * Keeps the account in view as a slice of the store, holding only those parts of a login result
 * that `PtpState` picks. `setPtp` carries the whole login result, the reducer takes its picked
 * fields over into a new state, and the selectors read them from the root state. `clearPtp` leads
 * back to `initialPtpState`, where no account is chosen.
 */
import type { RootState } from '../store/types';
import { PUSH_NOTIFICATIONS_NOT_ALLOWED, type LoginResultPtp } from './loginResult';

/** The account in view; an empty `employeePK` means that none is chosen. */
type PtpState = Pick<
  LoginResultPtp,
  | 'originallyLoggedInPtp'
  | 'employeePK'
  | 'companyPK'
  | 'formattedAccountNumber'
  | 'formattedName'
  | 'companyName'
  | 'companyAllowsFingerprintAuth'
  | 'allowedToChangeDisplayCurrency'
  | 'isCompanyPrivate'
  | 'isIdpParticipant'
  | 'pushNotificationsAllowed'
>;

export const initialPtpState: PtpState = {
  originallyLoggedInPtp: false,
  employeePK: '',
  companyPK: '',
  formattedAccountNumber: '',
  formattedName: '',
  companyName: '',
  companyAllowsFingerprintAuth: false,
  allowedToChangeDisplayCurrency: false,
  isCompanyPrivate: false,
  isIdpParticipant: false,
  pushNotificationsAllowed: PUSH_NOTIFICATIONS_NOT_ALLOWED,
};

export const setPtp = (loginResultPtp: LoginResultPtp) =>
  ({ type: 'SET_PTP', loginResultPtp }) as const;

export const clearPtp = () => ({ type: 'CLEAR_PTP' }) as const;

type PtpAction = ReturnType<typeof setPtp | typeof clearPtp>;

export const ptpReducer = (state: PtpState = initialPtpState, action: PtpAction): PtpState => {
  switch (action.type) {
    case 'SET_PTP': {
      const { loginResultPtp: ptp } = action;
      // Built without spreading `state` or `ptp`: nothing of the previous account stays, and the
      // rest of the login result does not get into the slice.
      return {
        originallyLoggedInPtp: ptp.originallyLoggedInPtp,
        employeePK: ptp.employeePK,
        companyPK: ptp.companyPK,
        formattedAccountNumber: ptp.formattedAccountNumber,
        formattedName: ptp.formattedName,
        companyName: ptp.companyName,
        companyAllowsFingerprintAuth: ptp.companyAllowsFingerprintAuth,
        allowedToChangeDisplayCurrency: ptp.allowedToChangeDisplayCurrency,
        isCompanyPrivate: ptp.isCompanyPrivate,
        isIdpParticipant: ptp.isIdpParticipant,
        pushNotificationsAllowed: ptp.pushNotificationsAllowed,
      };
    }
    case 'CLEAR_PTP':
      // The shared object itself, so clearing a slice that is already initial changes no reference
      // and `combineSlices` sees no change.
      return initialPtpState;
    default:
      return state;
  }
};

export const selectPtp = (state: RootState) => state.ptp;

/**
 * Undefined where the state or its slice is missing, but an empty string where no account is
 * chosen.
 */
export const selectPtpEmployeePK = (state: RootState | undefined) => state?.ptp?.employeePK;
