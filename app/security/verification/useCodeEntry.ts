import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { getPassedNavigationProps, type ScreenProps } from '../../core/navigation/navigation';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import type { PinTextInputHandle } from '../../ui/inputs/PinTextInput';
import {
  eraseError,
  getCurrentIdpVerificationMethod,
  getIdpVerificationErrorType,
  getIsIdpVerificationInProgress,
  type VerificationMethod,
} from './idpMultifactorAuthSlice';
import { getIsMfaAtMidSession } from './mfaSteps';
import { getOtpCodeValidityIssues, type OtpCodeIssue } from './otpCodeIssues';
import type { CodeStep } from './routeProps';
import { showVerificationAlert } from './verificationAlert';
import { verifyOtpCode } from './verifyOtpCode';

/**
 * What the pages with a code have in common: the code as it is typed, its check here and by the
 * service, and the alert when it is refused.
 */
export const useCodeEntry = (
  method: VerificationMethod,
  { navigation, route }: ScreenProps<CodeStep>,
) => {
  const dispatch = useAppDispatch();
  const errorCode = useAppSelector(getIdpVerificationErrorType);
  const currentMethod = useAppSelector(getCurrentIdpVerificationMethod);
  const isMidSession = useAppSelector(getIsMfaAtMidSession);
  const isVerifying = useAppSelector(getIsIdpVerificationInProgress);
  const field = useRef<PinTextInputHandle>(null);
  const [code, setCode] = useState('');
  const [issues, setIssues] = useState<readonly OtpCodeIssue[]>([]);

  const tell = (failure: string) =>
    showVerificationAlert({
      errorCode: failure,
      method,
      isMidSession,
      onClose: () => dispatch(eraseError()),
    });

  // The pages of other methods lie beneath this one, and stay silent.
  const failure = currentMethod === method ? errorCode : null;
  const tellFailure = useEffectEvent(tell);
  useEffect(() => {
    if (failure) {
      tellFailure(failure);
    }
  }, [failure]);

  const changeCode = (text: string) => {
    setCode(text);
    setIssues([]);
  };

  /** Its digits are hidden: whoever types another code must not have to delete this one first. */
  const clearCode = () => {
    changeCode('');
    field.current?.clearTextInput();
  };

  return {
    field,
    issues,
    isVerifying,
    isMidSession,
    tell,
    changeCode,
    clearCode,
    verify: async () => {
      const found = getOtpCodeValidityIssues(code);
      setIssues(found);
      if (found.length === 0) {
        await dispatch(verifyOtpCode(code, method, navigation, getPassedNavigationProps(route)));
        clearCode();
      }
    },
  };
};
