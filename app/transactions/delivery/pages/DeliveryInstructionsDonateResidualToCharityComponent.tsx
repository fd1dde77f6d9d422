/*
 * Asks whether the residual is to be donated and reports the answer as a boolean. The list works
 * with string keys, so the answer is translated to a key on the way in and back to a boolean on
 * the way out.
 */
import { View } from 'react-native';

import { strings } from '../../../core/i18n/strings';
import type { Maybe } from '../../../core/values/valueTests';
import { OvSmallListSelect } from '../../../ui/choices/OvSmallListSelect';
import { TxPageHeader } from '../../framework/pages/TxPageHeader';

type DeliveryInstructionsDonateResidualToCharityComponentProps = {
  /**
   * Null or undefined means not yet answered, which differs from `false`.
   */
  readonly donateResidual: Maybe<boolean>;
  readonly onChange: (donateResidual: boolean) => void;
};

const YES = 'YES';
const NO = 'NO';

export const DeliveryInstructionsDonateResidualToCharityComponent = ({
  donateResidual,
  onChange,
}: DeliveryInstructionsDonateResidualToCharityComponentProps) => {
  // An unanswered question also gives `NO` here, so `selectedKey` uses this value only if the prop
  // really is a boolean. Without that test "no" would look chosen before the user had answered.
  const answer = donateResidual ? YES : NO;
  return (
    <View>
      <TxPageHeader>{strings.deliveryInstructions_selection_donateResidual_question}</TxPageHeader>
      <OvSmallListSelect
        choices={[
          {
            key: YES,
            label: strings.deliveryInstructions_selection_donateResidual_yes,
            details: strings.deliveryInstructions_selection_donateResidual_yesDescription,
          },
          {
            key: NO,
            label: strings.deliveryInstructions_selection_donateResidual_no,
            details: strings.deliveryInstructions_selection_donateResidual_noDescription,
          },
        ]}
        onChange={key => onChange(key === YES)}
        selectedKey={typeof donateResidual === 'boolean' ? answer : null}
      />
    </View>
  );
};
