import { useState } from 'react';

import { strings } from '../../core/i18n/strings';
import { Alert } from '../../ui/messages/Alert';

/** Holds up who has not ticked the box yet, and says what is missing. */
export const useAgreement = (onAgreed: () => void, whatIsMissing: string, isAsked = true) => {
  const [isAgreed, setIsAgreed] = useState(false);

  return {
    checkbox: { onToggle: setIsAgreed, wasSelected: isAgreed },
    goOn: (): void => {
      if (isAgreed || !isAsked) {
        onAgreed();
      } else {
        Alert.alert(strings.ptpm_enrolment_must_accept_tc_title, whatIsMissing);
      }
    },
  };
};
