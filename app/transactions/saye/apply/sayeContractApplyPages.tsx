/*
 * Holds the pages of the workflow and maps them to its steps. The pages read the record that the
 * workflow passes in and keep no state of their own; what they show of the application goes
 * through the rules, which fill in what the participant left untouched. Moving on is left to the
 * handlers from the props. The parameters have their own component, while the closed, review and
 * completion pages are written here.
 */
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { strings } from '../../../core/i18n/strings';
import { withoutNulls } from '../../../core/net/requests';
import { useAppDispatch } from '../../../core/store/hooks';
import { loadAfter } from '../../../core/store/loadAfter';
import { formatJsonMoney } from '../../../core/values/formatNumbers';
import { OvFullWidthButton } from '../../../ui/buttons/OvFullWidthButton';
import { OvOuterScrollViewWithStaticButtons } from '../../../ui/pages/OvOuterScrollViewWithStaticButtons';
import { SafeAreaWrapper } from '../../../ui/pages/SafeAreaWrapper';
import { CommonStyles } from '../../../ui/theme/styles';
import { formatStringWithEmphasis } from '../../../ui/theme/styledTemplates';
import { TxPageHeader } from '../../framework/pages/TxPageHeader';
import { TxStyles } from '../../framework/TxStyles';
import type { PagesOf, WorkflowPageProps } from '../../framework/WorkflowPage';
import { getEligibleSayeContractStatus } from '../EligibleSayeContractSummary';
import { SayeApplicationPage } from '../SayeApplicationPage';
import type { EligibleSayeContract } from '../sayeContractApplicationApi';
import { OtherApplications } from './OtherApplications';
import { SayeContractApplyParametersPage } from './SayeContractApplyParametersPage';
import { getSayeContractApplyApiVal, type SayeContractApplyRecord } from './sayeContractApplyRules';
import type { sayeContractApplySlice } from './sayeContractApplySlice';

const styles = StyleSheet.create({ declaration: { padding: 16 } });

/** Tells what there is already, and leads to where it can be changed. */
const ClosedPage = ({ rawData, handleBack }: WorkflowPageProps<SayeContractApplyRecord>) => {
  // Needed only for the reload in the effect below. It runs when the page appears, not when it is
  // left, so the lists are brought up to date however the participant goes away.
  const dispatch = useAppDispatch();
  // What has led here may still offer to apply.
  useEffect(() => dispatch(loadAfter('CONTRACT_APPLICATION')), [dispatch]);
  // The offer may be null or absent in the launch answer. An empty object then takes its place, so
  // the status is worked out from a contract without fields.
  const contract = withoutNulls<EligibleSayeContract>(
    rawData.rpcLaunch.payload?.eligibleSayeContract ?? {},
  );

  // Going back is the only button, since no application can be sent from here.
  return (
    <OvOuterScrollViewWithStaticButtons
      buttons={<OvFullWidthButton label={strings.button_goBack} onPress={handleBack} />}
    >
      <TxPageHeader>{getEligibleSayeContractStatus(contract)}</TxPageHeader>
    </OvOuterScrollViewWithStaticButtons>
  );
};

/**
 * Last look before the application is sent: the other applications, the declaration, and a
 * sentence with the chosen term and amount. The button that moves on is labelled as the
 * submission, because RPC_SUBMIT is the step after this one.
 */
const VerifyPage = ({
  rawData,
  handleNext,
  handleBack,
}: WorkflowPageProps<SayeContractApplyRecord>) => {
  // The submission builds its body with the same function, so the sentence names exactly the term
  // and amount that are sent. Reading the record's own fields instead would give nulls for a term
  // or amount that was taken over without being touched.
  const { contractTermInYears, monthlyContributionAmount } = getSayeContractApplyApiVal(rawData);
  return (
    <OvOuterScrollViewWithStaticButtons
      buttons={
        <>
          <OvFullWidthButton label={strings.button_goBack} onPress={handleBack} />
          <OvFullWidthButton label={strings.sayeContract_apply_submit} onPress={handleNext} />
        </>
      }
    >
      <OtherApplications rawData={rawData} />
      <View style={styles.declaration}>
        <Text style={TxStyles.infoMessageText}>
          {strings.sayeContract_apply_disclaimer1}
          {`\n\n${strings.sayeContract_apply_disclaimer2}\n\n`}
          {formatStringWithEmphasis(
            strings.sayeContract_apply_verifySummary,
            contractTermInYears,
            formatJsonMoney(monthlyContributionAmount),
          )}
        </Text>
      </View>
    </OvOuterScrollViewWithStaticButtons>
  );
};

/** The application scrolls by itself, between its header and the button. */
const CompletePage = ({ rawData, exitWorkflow }: WorkflowPageProps<SayeContractApplyRecord>) => (
  <View style={CommonStyles.basicContainer}>
    <TxPageHeader>{strings.sayeContract_apply_completeHeader}</TxPageHeader>
    <SayeApplicationPage
      applicationHtml={rawData.rpcSubmit.payload?.applicationHtml}
      testID="sayeContractApplyCompleteWebView"
    />
    <SafeAreaWrapper hasBottomInset>
      <OvFullWidthButton label={strings.button_close} onPress={exitWorkflow} />
    </SafeAreaWrapper>
  </View>
);

/**
 * The keys are the STEP_ names that getKnownSteps can yield, and the RPC_ steps have no page here.
 * A step that is renamed or added there has to be changed here too.
 */
export const sayeContractApplyPages: PagesOf<typeof sayeContractApplySlice> = {
  STEP_PARAMETERS: SayeContractApplyParametersPage,
  STEP_CLOSED_ERROR: ClosedPage,
  STEP_VERIFY: VerifyPage,
  STEP_COMPLETE: CompletePage,
};
