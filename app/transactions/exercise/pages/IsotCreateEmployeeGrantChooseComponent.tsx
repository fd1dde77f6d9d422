/*
 * Shows the offered grants as rows to tick and reports the new selection to its parent. The
 * selection itself lives with the parent, and only the visibility of the two explaining dialogs is
 * kept here. The state of a row follows from the restriction of its grant and from the first
 * selected grant, and it also sets the colour of the text. A press either opens the dialog on the
 * restriction or leads to a call of onChange with the complete new list.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { strings } from '../../../core/i18n/strings';
import { isJsonMoneyZero } from '../../../core/values/money';
import { InfoDialog } from '../../../ui/messages/InfoDialog';
import { Colors } from '../../../ui/theme/colors';
import { tID } from '../../../ui/theme/testIds';
import { ovTypography } from '../../../ui/theme/typography';
import { WholeWords } from '../../../ui/theme/WholeWords';
import { TxChoiceRow } from '../../framework/pages/TxChoiceRow';
import { TxPageHeader } from '../../framework/pages/TxPageHeader';
import { TxStyles } from '../../framework/TxStyles';
import { GrantNotInTheMoneyDialog } from '../../grant-description/TxGrantExerciseGain';
import { getPreQuantityInfoRows } from '../exerciseInfoRows';
import type { IsotCreateLaunch, IsotEmployeeGrant } from '../isotCreateRecords';
import { isNqGrantUnderCsoRestriction } from '../linkedGrants';
import { IsotCreateGrantList } from './IsotCreateGrantList';

const styles = StyleSheet.create({
  lockedText: { color: Colors.bodyText },
  excludedText: { color: Colors.headingText },
  dialogTitle: ovTypography('Modal Title'),
  dialogBody: ovTypography('Modal Body'),
});

/**
 * The keys have to match the results of stateOf. Undefined leaves the description in its usual
 * style.
 */
const textStyles = {
  locked: styles.lockedText,
  excluded: styles.excludedText,
  checked: undefined,
  unchecked: undefined,
};

type IsotCreateEmployeeGrantChooseComponentProps = {
  readonly isotCreateLaunch: IsotCreateLaunch;
  readonly selectedEmployeeGrantPKs: readonly string[];
  /**
   * Receives the whole selection after the press, not just the grant that was pressed.
   */
  readonly onChange: (employeeGrantPKs: readonly string[]) => void;
};

/** Asks what to exercise. The first choice decides what can be added to it. */
export const IsotCreateEmployeeGrantChooseComponent = ({
  isotCreateLaunch,
  selectedEmployeeGrantPKs,
  onChange,
}: IsotCreateEmployeeGrantChooseComponentProps) => {
  const [isRestrictionExplained, setIsRestrictionExplained] = useState(false);
  const [isGainExplained, setIsGainExplained] = useState(false);
  const grants = isotCreateLaunch.employeeGrants ?? [];
  const isSelected = ({ employeeGrantPK }: IsotEmployeeGrant) =>
    selectedEmployeeGrantPKs.includes(employeeGrantPK);
  // The first in the order of the offer, not the first one ticked. As selected grants share one
  // key, any of them would give the same answer below.
  const firstSelected = grants.find(isSelected);

  // The order of the tests matters. A restricted grant is locked whatever else is selected, even
  // if its key would fit. After that, with a grant of key A selected, one of key B is excluded,
  // while another of key A can be added. With nothing selected no grant is excluded.
  const stateOf = (grant: IsotEmployeeGrant) => {
    if (isNqGrantUnderCsoRestriction(grant)) {
      return 'locked';
    }
    if (firstSelected && firstSelected.multiSelectKey !== grant.multiSelectKey) {
      return 'excluded';
    }
    return isSelected(grant) ? 'checked' : 'unchecked';
  };

  const infoRowsOf = (grant: IsotEmployeeGrant) => getPreQuantityInfoRows(isotCreateLaunch, grant);
  // The gain must be zero and also be among the rows shown. Otherwise the explanation would speak
  // of a figure that the user cannot see.
  const isWithoutGain = (grant: IsotEmployeeGrant) =>
    isJsonMoneyZero(grant.estimatedGain) &&
    infoRowsOf(grant).some(({ rowType }) => rowType === 'estimatedGain');
  // Shared by all rows without gain, since the dialog does not depend on the grant.
  const gainExplanation = {
    title: strings.isotCreate_modalGrantNotInTheMoneyTitle,
    open: () => setIsGainExplained(true),
  };

  const press = (pressed: IsotEmployeeGrant) => {
    // A locked row still answers to a press, but with the reason and without touching the
    // selection.
    if (isNqGrantUnderCsoRestriction(pressed)) {
      setIsRestrictionExplained(true);
      return;
    }
    // Keeps a grant if it is either selected or pressed, but not both. With A and B selected, a
    // press on B leaves A, and a press on C gives A, B and C. The result follows the order of the
    // offer. Grants are compared as objects, so the list has to hand back the very ones it was
    // given.
    onChange(
      grants
        .filter(grant => isSelected(grant) !== (grant === pressed))
        .map(({ employeeGrantPK }) => employeeGrantPK),
    );
  };

  return (
    <View style={TxStyles.choicesContainer}>
      <TxPageHeader testID="exerciseGrantSelectionHeader" textTestID="exerciseGrantSelectionText">
        {strings.isotCreate_employeeGrantChoose_message}
      </TxPageHeader>
      <View testID={tID('grantMainChoiceContainer')}>
        <IsotCreateGrantList
          grants={grants}
          infoRowsOf={infoRowsOf}
          nameTestID="optionName"
          noteOf={({ awardQualificationType }) =>
            awardQualificationType === 'NON_QUALIFIED'
              ? strings.isotCreate_nonQualified_taxTreatmentInfoMessage
              : undefined
          }
          renderGrant={(grant, description) => (
            <TxChoiceRow
              explanation={isWithoutGain(grant) ? gainExplanation : undefined}
              lockedHint={strings.isotCreate_nqGrantCsoRestriction_modal_title}
              onPress={() => press(grant)}
              state={stateOf(grant)}
            >
              {description}
            </TxChoiceRow>
          )}
          textStyleOf={grant => textStyles[stateOf(grant)]}
        />
      </View>
      <GrantNotInTheMoneyDialog
        isVisible={isGainExplained}
        requestClose={() => setIsGainExplained(false)}
      />
      <InfoDialog
        isVisible={isRestrictionExplained}
        overrideTitleStyle={styles.dialogTitle}
        requestClose={() => setIsRestrictionExplained(false)}
        testID="grantCsoRestriction"
        title={strings.isotCreate_nqGrantCsoRestriction_modal_title}
      >
        <WholeWords style={styles.dialogBody} testID={tID('grantCsoRestriction')}>
          {strings.isotCreate_nqGrantCsoRestriction_modal_text}
        </WholeWords>
      </InfoDialog>
    </View>
  );
};
