/*
 * Draws the quantity page of a share incentive plan, where the participant picks one of several
 * choices instead of filling in each money source. The choices are derived from the mode, the
 * launch data and the fund; only the chosen sub-type and a typed quantity are stored, in the SIP
 * data of the chosen fund. Picking the choice with a specified quantity opens a field for it below
 * the list. A disclaimer for pre-clearance, if there is one, comes last with a checkbox, whose
 * state is kept by the parent.
 */
import { useEffect, useEffectEvent } from 'react';
import { LayoutAnimation, StyleSheet, Text, View } from 'react-native';

import { strings } from '../../../core/i18n/strings';
import { formatJsonMoney } from '../../../core/values/formatNumbers';
import { toJsonMoney } from '../../../core/values/money';
import { isStringNullOrEmpty } from '../../../core/values/valueTests';
import { OvSmallListSelect } from '../../../ui/choices/OvSmallListSelect';
import { HtmlView } from '../../../ui/html/HtmlView';
import { Checkbox } from '../../../ui/inputs/Checkbox';
import { ListRowSeparator } from '../../../ui/rows/ListRowSeparator';
import { Colors } from '../../../ui/theme/colors';
import { ovTypography } from '../../../ui/theme/typography';
import { TxStyles } from '../../framework/TxStyles';
import { TxPriceHeader } from '../../quotes/TxPriceHeader';
import { getSipChoices, hasSharesUnavailableDueToPlan, type SipChoice } from '../sipAllocation';
import { getSipAmounts } from '../sipAmounts';
import type { FundPageProps } from './FundPageProps';
import { SipChoiceAmounts } from './SipChoiceAmounts';
import { SipSpecifiedQuantityField } from './SipSpecifiedQuantityField';
import { WithdrawalSpfQuantityEntryHeader } from './WithdrawalSpfQuantityEntryHeader';

const styles = StyleSheet.create({
  banner: { backgroundColor: Colors.txFailureMessage, padding: 12 },
  bannerText: { ...ovTypography('Small'), color: 'white' },
  cash: { ...TxStyles.headerTextEmphasis, color: Colors.bodyText },
  preClearance: { backgroundColor: Colors.contentBackground, marginTop: 24, padding: 16 },
});

/** Asks what to take out of a share incentive plan: what is taxed how, and not of which money source. */
export const WithdrawalSpfSipQuantityEntryComponent = ({
  chosen,
  setSipQuantity,
  setIsPreCleared,
  handleNext,
}: FundPageProps) => {
  const { launch, fund, simpleFundInfo, withdrawalMode, sipQuantityRawData } = chosen;
  const { cash, currency = 'USD' } = simpleFundInfo;
  const choices = getSipChoices(withdrawalMode, launch, fund);
  // Undefined while nothing is picked, and also when the stored sub-type is not among the choices
  // now offered; the list then shows no selection and the quantity field stays closed.
  const selected = choices.find(({ sipSubType }) => sipSubType === sipQuantityRawData.sipSubType);

  // Has to be ticked again each time that the page is shown.
  const untick = useEffectEvent(() => setIsPreCleared(false));
  // Runs once after the page is mounted. The effect event calls the current setIsPreCleared
  // without making it a dependency; as a dependency, a new function from the parent could clear
  // the tick while the page is open.
  useEffect(() => untick(), []);

  const choose = (key: string) => {
    const choice = choices.find(({ sipSubType }) => sipSubType === key);
    // An unknown key, or the choice that is already selected, changes nothing and starts no
    // animation.
    if (!choice || choice === selected) {
      return;
    }
    // Has to come before the update, because it animates the next change of layout, here the
    // quantity field opening or closing.
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    // The spread keeps a quantity typed earlier, so it is still stored after switching to another
    // choice and back.
    setSipQuantity({ ...sipQuantityRawData, sipSubType: choice.sipSubType });
  };

  // For cash the largest quantity is itself the amount of money; toFixed without an argument
  // writes it in plain notation, never with an exponent. For shares the amounts are worked out for
  // each choice.
  const renderAmount = (choice: SipChoice) =>
    cash ? (
      <Text style={styles.cash}>
        {formatJsonMoney(toJsonMoney(choice.maxQuantity.toFixed(), currency))}
      </Text>
    ) : (
      <SipChoiceAmounts amounts={getSipAmounts(choice, chosen)} />
    );

  return (
    <View>
      <WithdrawalSpfQuantityEntryHeader chosen={chosen} />
      <TxPriceHeader simpleFundInfo={simpleFundInfo} />
      <ListRowSeparator />
      {hasSharesUnavailableDueToPlan(fund) && (
        <View style={styles.banner}>
          <Text style={styles.bannerText}>
            {strings.withdrawal_unavailableSharesDueToPlanSetup}
          </Text>
        </View>
      )}
      <OvSmallListSelect
        choices={choices.map(choice => ({
          key: choice.sipSubType,
          label: choice.label,
          details: choice.instructions ?? '',
          detailsElement: renderAmount(choice),
        }))}
        onChange={choose}
        selectedKey={selected?.sipSubType}
      />
      {selected?.sipSubType === 'SPECIFIED_QUANTITY' && (
        <SipSpecifiedQuantityField
          chosen={chosen}
          handleNext={handleNext}
          maximum={selected.maxQuantity}
          onChange={quantity =>
            setSipQuantity({ ...sipQuantityRawData, sipSpecifiedQuantity: quantity })
          }
        />
      )}
      {fund.sipQuantityDisclaimerHtml && (
        <View style={TxStyles.smallFootnote}>
          <HtmlView
            rootTextStyle={TxStyles.smallFootnoteText}
            value={fund.sipQuantityDisclaimerHtml}
          />
        </View>
      )}
      {!isStringNullOrEmpty(launch.minimalPreclearanceDisclaimerHtml) && (
        <Checkbox
          isHTML
          label={launch.minimalPreclearanceDisclaimerHtml ?? ''}
          onToggle={setIsPreCleared}
          outerStyle={styles.preClearance}
          testID="minimalPreclearanceDisclaimer"
        />
      )}
    </View>
  );
};
