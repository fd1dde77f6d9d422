import { StyleSheet, Text, View } from 'react-native';

import { blankAfterSentence } from '../../../core/i18n/joining';
import { strings } from '../../../core/i18n/strings';
import { formatJsonMoney } from '../../../core/values/formatNumbers';
import { formatString } from '../../../core/values/formatString';
import { isJsonMoneyEqual } from '../../../core/values/money';
import {
  getUnparsedMoneyFromNumber,
  getUnparsedNumberFromMoney,
  UnparsedMoney,
} from '../../../core/values/unparsed';
import { OvFullWidthButton } from '../../../ui/buttons/OvFullWidthButton';
import { OvSegmentedControl } from '../../../ui/choices/OvSegmentedControl';
import { OvInputWrapperWithSlider } from '../../../ui/inputs/OvInputWrapperWithSlider';
import { OvMoneyInput } from '../../../ui/inputs/OvMoneyInput';
import { OvOuterScrollViewWithStaticButtons } from '../../../ui/pages/OvOuterScrollViewWithStaticButtons';
import { Colors } from '../../../ui/theme/colors';
import { formatStringWithEmphasis } from '../../../ui/theme/styledTemplates';
import { FontMetrics, ovFontStyle, ovText } from '../../../ui/theme/typography';
import { TxInfoMessage, TxPageHeader } from '../../framework/pages/TxPageHeader';
import type { WorkflowPageProps } from '../../framework/WorkflowPage';
import { OtherApplications } from './OtherApplications';
import {
  type ContributionConstraints,
  getApplication,
  getContributionStep,
  getOfferedTerms,
  getOnlyTerm,
  type SayeContractApplyRecord,
  validateMonthlyContributionAmount,
} from './sayeContractApplyRules';
import { sayeContractApplySlice } from './sayeContractApplySlice';

const styles = StyleSheet.create({
  block: { gap: 12, padding: 16 },
  label: {
    ...ovText(FontMetrics.mediumFontSize, Colors.headingText),
    ...ovFontStyle('bold'),
    textAlign: 'center',
  },
});

const ContributionRange = ({ min, max, rawMax }: ContributionConstraints) => (
  <TxInfoMessage>
    {formatStringWithEmphasis(
      strings.sayeContract_apply_message_contributionRange,
      formatJsonMoney(min),
      formatJsonMoney(rawMax),
    )}
    {!isJsonMoneyEqual(rawMax, max) && (
      <>
        {blankAfterSentence()}
        {formatStringWithEmphasis(
          strings.sayeContract_apply_message_contributionRangeAdjusted,
          formatJsonMoney(max),
        )}
      </>
    )}
  </TxInfoMessage>
);

/** Asks for how long and how much the participant wants to save. */
export const SayeContractApplyParametersPage = ({
  rawData,
  change,
  handleNext,
}: WorkflowPageProps<SayeContractApplyRecord>) => {
  const { rpcLaunch } = rawData;
  const { contractTermInYears, monthlyContributionAmount } = getApplication(rawData);
  const constraints = rpcLaunch.payload?.contributionConstraints;
  if (!constraints) {
    throw new Error('Should have launch data');
  }
  const { currency, min, max } = constraints;
  const onlyTerm = getOnlyTerm(rpcLaunch.payload);
  const terms = getOfferedTerms(rpcLaunch.payload);
  const amount = monthlyContributionAmount ?? new UnparsedMoney(currency);
  const setAmount = (entered: UnparsedMoney) =>
    change(sayeContractApplySlice.set('SET_MONTHLY_CONTRIBUTION_AMOUNT', entered));
  const amountLabel = strings.sayeContract_label_monthlyContributionAmount;

  return (
    <OvOuterScrollViewWithStaticButtons
      buttons={<OvFullWidthButton label={strings.button_continue} onPress={handleNext} />}
    >
      <TxPageHeader>
        {onlyTerm === null
          ? strings.sayeContract_apply_introMultiTerm
          : formatStringWithEmphasis(strings.sayeContract_apply_introSingleTerm, onlyTerm)}
      </TxPageHeader>
      <OtherApplications rawData={rawData} />
      <ContributionRange {...constraints} />
      {onlyTerm === null && (
        <View style={styles.block}>
          <Text style={styles.label}>{strings.sayeContract_label_term}</Text>
          <OvSegmentedControl
            onChange={index => change(sayeContractApplySlice.set('SET_TERM', terms[index] ?? null))}
            selectedIndex={terms.findIndex(term => term === contractTermInYears)}
            values={terms.map(term => formatString(strings.sayeContract_apply_termChoice, term))}
          />
        </View>
      )}
      <View style={styles.block}>
        <Text style={styles.label}>{amountLabel}</Text>
        <OvInputWrapperWithSlider
          accessibilityLabel={amountLabel}
          maxValue={max.amount}
          minValue={min.amount}
          onChange={number => setAmount(getUnparsedMoneyFromNumber(currency, number))}
          step={getContributionStep(constraints).amount}
          value={getUnparsedNumberFromMoney(amount)}
          vertical
        >
          <OvMoneyInput
            accessibilityLabel={amountLabel}
            currency={currency}
            disallowNegative
            huge
            maxValue={max.amount}
            onChange={setAmount}
            validator={typed => validateMonthlyContributionAmount(typed, constraints).length > 0}
            value={amount}
          />
        </OvInputWrapperWithSlider>
      </View>
    </OvOuterScrollViewWithStaticButtons>
  );
};
