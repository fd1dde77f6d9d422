/*
 * Lets several origins be selected, as long as they share one multiSelectKey. The selection
 * belongs to the parent: each press works out the complete new list of keys and passes it to
 * onChange, and the rows are drawn from what comes back as a prop.
 */
import { View } from 'react-native';

import { strings } from '../../../../core/i18n/strings';
import { TxChoiceRow } from '../../../framework/pages/TxChoiceRow';
import { TxPageHeader } from '../../../framework/pages/TxPageHeader';
import { TxStyles } from '../../../framework/TxStyles';
import type { BsotElectable, SotOriginKey } from '../bsotElectionRecords';
import { sotOriginKeyArrayIncludes } from '../bsotElectionRules';
import { BsotElectionElectableList } from './BsotElectionElectableList';

type BsotElectionSotOriginChooseComponentProps = {
  readonly electables: readonly BsotElectable[];
  readonly selectedSotOriginKeys: readonly SotOriginKey[];
  readonly onChange: (keys: readonly SotOriginKey[]) => void;
};

/** Asks what to elect for. The first choice decides what can be added to it. */
export const BsotElectionSotOriginChooseComponent = ({
  electables,
  selectedSotOriginKeys,
  onChange,
}: BsotElectionSotOriginChooseComponentProps) => {
  const isSelected = ({ sotOriginKey }: BsotElectable) =>
    sotOriginKeyArrayIncludes(selectedSotOriginKeys, sotOriginKey);
  // Taken from the first selected origin in list order. With nothing selected it is undefined, and
  // every row can be chosen again.
  const together = electables.find(isSelected)?.multiSelectKey;

  // The comparison flips the pressed origin and keeps the rest as they are. With A and C selected
  // out of A, B and C, pressing B gives A, B, C, and pressing C gives A alone. The keys follow the
  // order of the list, not that of the presses.
  const toggle = (pressed: BsotElectable) =>
    onChange(
      electables
        .filter(electable => isSelected(electable) !== (electable === pressed))
        .map(({ sotOriginKey }) => sotOriginKey),
    );

  return (
    <View style={TxStyles.choicesContainer}>
      <TxPageHeader>{strings.bsotElection_sotOriginChoose_message}</TxPageHeader>
      <BsotElectionElectableList
        electables={electables}
        renderItem={(electable, description) => {
          const isSelectable = !together || electable.multiSelectKey === together;
          const checkedState = isSelected(electable) ? 'checked' : 'unchecked';
          return (
            <TxChoiceRow
              onPress={() => toggle(electable)}
              state={isSelectable ? checkedState : 'excluded'}
            >
              {description}
            </TxChoiceRow>
          );
        }}
      />
    </View>
  );
};
