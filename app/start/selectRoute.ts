import {
  appUsesFeature,
  IDP_DEVICE_REGISTRATION,
  IDP_MULTI_FACTOR_AUTH,
  TAX_CERTIFICATION,
  XAC_NYSE_LOGIN_REQ,
} from '../core/brand/featureFlags';
import {
  LOGIN_REQUIREMENT_EXCHANGE_AGREEMEMENTS,
  LOGIN_REQUIREMENT_MFA,
  LOGIN_REQUIREMENT_TAX_CERTIFICATION,
  MAIN_STACK,
  SCREEN_DEVICE_REGISTRATION,
  SCREEN_LINKED_ACCOUNT_SUMMARY,
} from '../core/navigation/routeNames';
import { selectLoginRequirements } from '../core/session/launchSlice';
import {
  DEFAULT_US_CERTIFICATION,
  DEVICE_REGISTRATION,
  EXCHANGE_AGREEMENT_NYSE,
  MFA_LOGIN_REQUIREMENTS,
} from '../core/session/loginRequirements';
import { selectPtpEmployeePK } from '../core/session/ptpSlice';
import type { RootState } from './rootReducer';

/** What the participant must do next, or the app itself. */
export const selectRoute = (state: RootState) => {
  const requirements = selectLoginRequirements(state);
  const isRequired = (...codes: readonly string[]) =>
    requirements.some(({ loginRequirement }) => codes.includes(loginRequirement));

  if (appUsesFeature(IDP_MULTI_FACTOR_AUTH) && isRequired(...MFA_LOGIN_REQUIREMENTS)) {
    return LOGIN_REQUIREMENT_MFA;
  }
  if (appUsesFeature(IDP_DEVICE_REGISTRATION) && isRequired(DEVICE_REGISTRATION)) {
    return SCREEN_DEVICE_REGISTRATION;
  }
  if (!selectPtpEmployeePK(state)) {
    return SCREEN_LINKED_ACCOUNT_SUMMARY;
  }
  if (appUsesFeature(TAX_CERTIFICATION) && isRequired(DEFAULT_US_CERTIFICATION)) {
    return LOGIN_REQUIREMENT_TAX_CERTIFICATION;
  }
  if (appUsesFeature(XAC_NYSE_LOGIN_REQ) && isRequired(EXCHANGE_AGREEMENT_NYSE)) {
    return LOGIN_REQUIREMENT_EXCHANGE_AGREEMEMENTS;
  }
  return MAIN_STACK;
};

export type EntryRoute = ReturnType<typeof selectRoute>;
