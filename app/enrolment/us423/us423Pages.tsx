import { Text } from 'react-native';

import { strings } from '../../core/i18n/strings';
import { SCREEN_US423_DOCUMENT_LOADING } from '../../core/navigation/routeNames';
import { getCurrencySymbol } from '../../core/values/formatDialect';
import { isStringNullOrEmpty } from '../../core/values/valueTests';
import { Checkbox } from '../../ui/inputs/Checkbox';
import { formatStringWithEmphasis } from '../../ui/theme/styledTemplates';
import { ovTypography } from '../../ui/theme/typography';
import { ChoicePage } from '../contributions/ChoicePage';
import { ContributionEntryPage } from '../contributions/ContributionEntryPage';
import {
  canKeepAmount,
  isCashBasedPlan,
  isMaximumInQuestion,
  isPercentBasedPlan,
  type ContributionType,
} from '../contributions/contributionRules';
import { EnrolmentMessagesPage } from '../contributions/EnrolmentMessagesPage';
import { HtmlStepPage } from '../contributions/HtmlStepPage';
import { KeepAtMaximumPage } from '../contributions/KeepAtMaximumPage';
import type { StepProps } from '../contributions/planRoutes';
import { TermsDocumentPage } from '../contributions/TermsDocumentPage';
import { useAgreement } from '../contributions/useAgreement';
import { getDictionaryTerm, TERMS_AND_CONDITIONS_DESCRIPTION } from '../dictionary';
import { periodicRestrictionOf } from './us423Flows';
import type { Us423EnrolmentOverview } from './us423Overview';
import { US423_NQ_CHANGE_FLOW, type Us423WorkflowState } from './us423Slice';
import {
  endOfContributionQuestion,
  getPeriodicRestrictionMessage,
  startTypeTexts,
} from './us423Texts';

export type Us423StepProps = StepProps<Us423EnrolmentOverview, Us423WorkflowState>;

export const Us423TemplatePage = ({
  overview: { purchasePlanEnrolmentTemplate: template },
  goOn,
}: Us423StepProps) => (
  <HtmlStepPage
    html={template?.templateData?.contents}
    nextTestID="enrolmentLoginRequirementTemplateNextButton"
    onNext={() => goOn()}
    testID="planEnrolmentLoginRequirementTemplateWebView"
    title={template?.templateName}
  />
);

export const Us423ContributionTypePage = ({ goOn }: Us423StepProps) => (
  <ChoicePage
    choices={[
      { key: 'CURRENCY', title: strings.us_423_enrol_choose_contribution_type_cash },
      { key: 'PERCENT', title: strings.us_423_enrol_choose_contribution_type_percent },
    ]}
    firstChoice="CURRENCY"
    onNext={(contributionType: ContributionType) => goOn({ contributionType })}
    title={strings.us_423_enrol_choose_contribution_type_title}
  />
);

/** Only a plan that takes both asks first. */
const typeOfContribution = (
  { contributionType }: Us423WorkflowState,
  overview: Us423EnrolmentOverview,
): ContributionType => {
  if (!isPercentBasedPlan(overview)) {
    return 'CURRENCY';
  }
  return isCashBasedPlan(overview) ? contributionType : 'PERCENT';
};

/**
 * Only a change that takes effect at once needs another one. What waits for the next offering may take
 * back an earlier change, and the plan does not tell what would be in force then.
 */
const contributionToChange = (
  { currentFlow, contributionStartType }: Us423WorkflowState,
  { currentContribution }: Us423EnrolmentOverview,
) =>
  currentFlow === US423_NQ_CHANGE_FLOW && contributionStartType !== 'NEXT_OFFERING'
    ? currentContribution
    : undefined;

export const Us423ContributionPage = ({ overview, workflow, goOn }: Us423StepProps) => {
  const contributionType = typeOfContribution(workflow, overview);

  return (
    <ContributionEntryPage
      canStay={canKeepAmount(overview, overview, contributionToChange(workflow, overview))}
      contributionInForce={overview.currentContribution}
      currencySymbol={getCurrencySymbol(overview.contributionCurrency)}
      description={
        <>
          {formatStringWithEmphasis(
            strings.ptpm_enrolment_choose_contributions_message,
            overview.planName,
          )}
          {endOfContributionQuestion(workflow, overview)}
        </>
      }
      label={strings.us423_enrol_choose_contributions_contribution}
      limits={overview}
      onNext={contributionAmount => {
        const choice = { contributionType, contributionAmount };
        // Who turns away from the maximum does not follow it either when they come back.
        const hasTurnedAway = !isMaximumInQuestion(overview, overview, choice);
        goOn(hasTurnedAway ? { ...choice, keepAtMaximum: false } : choice);
      }}
      type={contributionType}
    />
  );
};

export const Us423KeepAtMaximumPage = ({ overview, workflow, goOn }: Us423StepProps) => (
  <KeepAtMaximumPage
    choice={workflow}
    contributionInForce={overview.currentContribution}
    contributionToChange={contributionToChange(workflow, overview)}
    limits={overview}
    onNext={keepAtMaximum => goOn({ keepAtMaximum })}
  />
);

export const Us423TermsDocumentPage = ({ overview, goOn }: Us423StepProps) => {
  const description = getDictionaryTerm(overview.dictionary, TERMS_AND_CONDITIONS_DESCRIPTION);

  return (
    <TermsDocumentPage
      agreement={strings.us423_enrol_terms_conditions_agree_checkbox}
      defaultFileName="Us423TermsAndConditions.pdf"
      description={
        isStringNullOrEmpty(description)
          ? strings.us423_offering_level_terms_and_conditions_default_description
          : description
      }
      document={overview.termsAndConditions}
      loadingScreen={SCREEN_US423_DOCUMENT_LOADING}
      onNext={() => goOn()}
      testIDs={{
        document: 'us423EnrollmentTermsAndConditionsDocument',
        checkbox: 'us423EnrollmentTermsAndConditions',
      }}
      title={strings.ptpm_enrolment_tc_title}
      whatIsMissing={strings.ptpm_enrolment_must_acknowledge_insider_status}
    />
  );
};

export const Us423TermsPage = ({ overview, goOn }: Us423StepProps) => {
  const { checkbox, goOn: next } = useAgreement(
    () => goOn(),
    strings.ptpm_enrolment_must_acknowledge_insider_status,
  );

  return (
    <HtmlStepPage
      footer={
        <Checkbox
          {...checkbox}
          label={strings.us423_enrol_terms_conditions_agree_checkbox}
          testID="us423EnrollmentTermsAndConditionsHtml"
        />
      }
      html={overview.termsAndConditionsHtmlTemplate}
      onNext={next}
      testID="us423EnrolmentTermsConditionsHtmlTemplateWebView"
      title={strings.ptpm_enrolment_tc_title}
    />
  );
};

export const Us423StartTypePage = ({ workflow, goOn }: Us423StepProps) => {
  const { title, description, now, later } = startTypeTexts(workflow.currentFlow);

  return (
    <ChoicePage
      choices={[
        {
          key: 'IMMEDIATE',
          title: strings.us423_change_choose_contributions_start_type_immediate_title,
          details: now,
        },
        {
          key: 'NEXT_OFFERING',
          title: strings.us423_change_choose_contributions_start_type_later_title,
          details: later,
        },
      ]}
      description={description}
      firstChoice="IMMEDIATE"
      onNext={(contributionStartType: 'IMMEDIATE' | 'NEXT_OFFERING') =>
        goOn({ contributionStartType })
      }
      title={title}
    />
  );
};

export const Us423RestrictionPage = ({ overview, workflow, goOn }: Us423StepProps) => {
  const restriction = periodicRestrictionOf(workflow.currentFlow, overview);

  return (
    restriction && (
      <EnrolmentMessagesPage
        icon="WARNING"
        messages={[
          <Text key={restriction.type} style={ovTypography('Body')}>
            {getPeriodicRestrictionMessage(restriction)}
          </Text>,
        ]}
        onNext={() => goOn()}
      />
    )
  );
};

export const Us423CashActionPage = ({ goOn }: Us423StepProps) => (
  <ChoicePage
    choices={[
      {
        key: 'PURCHASE',
        title: strings.dashboard_timeline_title_espp_purchase,
        details: strings.us423_pause_cashAction_purchase_description,
      },
      {
        key: 'REFUND',
        title: strings.us423_refund,
        details: strings.us423_pause_cashAction_refund_description,
      },
    ]}
    description={strings.us423_pause_leftover_contributions_description}
    firstChoice="PURCHASE"
    onNext={(cashAction: 'PURCHASE' | 'REFUND') => goOn({ cashAction })}
    title={strings.us423_pause_leftover_contributions_title}
  />
);
