/*
 * Offers the release methods that the selected vests have in common and reports the chosen one
 * through onChange. The selection and the choice are both read from rawData, so the list changes
 * with the vests selected on the earlier screen. Where a vest permits a method that is not
 * offered, a hint below the list says so.
 */
import { Image, StyleSheet, Text, View } from 'react-native';

import { strings } from '../../../core/i18n/strings';
import infoIcon from '../../../images/icon/icon-info.png';
import { OvSmallListSelect } from '../../../ui/choices/OvSmallListSelect';
import { Colors } from '../../../ui/theme/colors';
import { InFirstLine } from '../../../ui/theme/InFirstLine';
import { ovTypography } from '../../../ui/theme/typography';
import { sellSharesSmallListStyle } from '../../framework/TxStyles';
import { HeadWithNote } from './HeadWithNote';
import {
  getChosenMethod,
  getMethodLabel,
  getPermittedReleaseMethods,
  getSelectedTranches,
  type TrancheElectionRecord,
} from './trancheElectionRules';

const styles = StyleSheet.create({
  info: { flexDirection: 'row', gap: 8, padding: 16 },
  icon: { height: 16, tintColor: Colors.paragraphSubTextColour, width: 16 },
  text: { ...ovTypography('Tiny'), flex: 1 },
});

type TrancheReleaseElectionChooseReleaseMethodProps = {
  readonly rawData: TrancheElectionRecord;
  readonly onChange: (method: string) => void;
};

/** One release method for all vests selected, out of those that each of them permits. */
export const TrancheReleaseElectionChooseReleaseMethod = ({
  rawData,
  onChange,
}: TrancheReleaseElectionChooseReleaseMethodProps) => {
  const { elections } = rawData;
  const selected = getSelectedTranches(rawData);
  const methods = getPermittedReleaseMethods(selected);
  // True as soon as one selected vest permits a method that is missing from the common ones. If
  // one vest permits SELL_ALL and SELL_FOR_TXS and another only SELL_FOR_TXS, only the latter is
  // offered and the hint appears. A vest without a list of methods does not count here.
  const isAnyHidden = selected.some(({ permittedReleaseMethods }) =>
    permittedReleaseMethods?.some(method => !methods.includes(method)),
  );

  // A method for which no label is found is shown by its code, so that it can still be chosen.
  return (
    <View>
      <HeadWithNote noteHtml={elections.disclaimer}>
        {strings.trancheReleaseElections_chooseAReleaseMethod}
      </HeadWithNote>
      <OvSmallListSelect
        choices={methods.map(method => ({
          key: method,
          label: getMethodLabel(elections, method) ?? method,
        }))}
        onChange={onChange}
        selectedKey={getChosenMethod(rawData)}
        styleOverride={sellSharesSmallListStyle()}
      />
      {isAnyHidden && (
        <View style={styles.info}>
          <InFirstLine of="Tiny">
            <Image source={infoIcon} style={styles.icon} />
          </InFirstLine>
          <Text style={styles.text}>
            {strings.trancheReleaseElections_dontSeeAllReleaseMethods}
          </Text>
        </View>
      )}
    </View>
  );
};
