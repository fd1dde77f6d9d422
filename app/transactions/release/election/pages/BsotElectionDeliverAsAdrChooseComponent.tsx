/*
 * Asks whether shares are to be delivered as ordinary shares or as ADRs. The nullable boolean that
 * comes in is turned into the key of a list with two items, and the pressed key is turned back
 * into a boolean for onChange. No state is kept here.
 */
import { View } from 'react-native';

import type { Maybe } from '../../../../core/values/valueTests';
import { OvSmallListSelect } from '../../../../ui/choices/OvSmallListSelect';
import { TxPageHeader } from '../../../framework/pages/TxPageHeader';
import { findDictionaryValue } from '../../../grant-description/findDictionaryValue';
import type { BsotPostOriginSelectionData } from '../bsotElectionRecords';

const ADR = 'ADR';
const ORDINARY_SHARES = 'ORDINARY_SHARES';

type BsotElectionDeliverAsAdrChooseComponentProps = {
  readonly postOriginSelectionData: Maybe<BsotPostOriginSelectionData>;
  readonly deliverAsAdr: boolean | null;
  readonly onChange: (deliverAsAdr: boolean) => void;
};

export const BsotElectionDeliverAsAdrChooseComponent = ({
  postOriginSelectionData,
  deliverAsAdr,
  onChange,
}: BsotElectionDeliverAsAdrChooseComponentProps) => {
  const textOf = (key: string) =>
    findDictionaryValue(postOriginSelectionData?.dictionaryEntries, key);
  // Null lands on ORDINARY_SHARES here as false does, so selectedKey below tests for null itself;
  // without that test an unanswered question would look answered.
  const selectedKey = deliverAsAdr ? ADR : ORDINARY_SHARES;
  return (
    <View>
      <TxPageHeader>{textOf('ELECTION_SUBHEADING_SELECT_SHARE_TYPE')}</TxPageHeader>
      <OvSmallListSelect
        choices={[
          { key: ORDINARY_SHARES, label: textOf('SHARE_TYPE_ORDINARY_SHARES') },
          { key: ADR, label: textOf('SHARE_TYPE_ADR') },
        ]}
        onChange={key => onChange(key === ADR)}
        selectedKey={deliverAsAdr === null ? null : selectedKey}
      />
    </View>
  );
};
