/*
 * Holds the pages a participant passes before the review: template, messages, amount, maximum,
 * terms and the warning before a stop. They read the plan from the overview and leave through
 * goOn, either with the part of the choice just made or with nothing. The amount and maximum pages
 * also look at the workflow, since a change is held against the contribution in force while
 * joining again is not.
 */
import { joinPhrases } from '../../core/i18n/joining';
import { strings } from '../../core/i18n/strings';
import { SCREEN_DOCUMENT_LOADING } from '../../core/navigation/routeNames';
import { getFullCurrencySymbol } from '../../core/values/formatDialect';
import { formatLongJsonLocalDate } from '../../core/values/formatDates';
import { formatSentence } from '../../core/values/formatString';
import { mapIntact } from '../../core/values/mapIntact';
import { isStringPresent } from '../../core/values/valueTests';
import { fixDictionaryTermHtml } from '../../ui/html/serviceHtml';
import { BrandedHTMLView } from '../../ui/html/BrandedHTMLView';
import { Checkbox } from '../../ui/inputs/Checkbox';
import { formatStringWithEmphasis } from '../../ui/theme/styledTemplates';
import { ContributionEntryPage } from '../contributions/ContributionEntryPage';
import { canKeepAmount } from '../contributions/contributionRules';
import { EnrolmentMessagesPage } from '../contributions/EnrolmentMessagesPage';
import { EnrolmentPage } from '../contributions/EnrolmentPage';
import { HtmlStepPage } from '../contributions/HtmlStepPage';
import { KeepAtMaximumPage } from '../contributions/KeepAtMaximumPage';
import type { StepProps } from '../contributions/planRoutes';
import { TermsDocumentPage } from '../contributions/TermsDocumentPage';
import { useAgreement } from '../contributions/useAgreement';
import {
  ENROLLMENT_CEASE_WARNING,
  ENROLLMENT_TERMS_OF_SERVICE,
  getDictionaryTerm,
  TERMS_AND_CONDITIONS_DESCRIPTION,
  TERMS_AND_CONDITIONS_TITLE,
} from '../dictionary';
import { typeOfContribution, type PtpmEnrolmentOverview } from './ptpmEnrolmentOverview';
import { totalContributionLabel } from './ptpmReviewItems';
import { PTPM_CHANGE_WORKFLOW, type PtpmWorkflowState } from './ptpmSlice';

/**
 * The shared step props, bound to this plan's overview and workflow state, so that the pages here
 * and the review and success pages can be used interchangeably as steps.
 */
export type PtpmStepProps = StepProps<PtpmEnrolmentOverview, PtpmWorkflowState>;

/**
 * Wrapping goOn in a function without arguments keeps whatever the page passes to onNext from
 * being taken for a part of the choice. The other pages without an answer do the same.
 */
export const PtpmTemplatePage = ({ overview, goOn }: PtpmStepProps) => (
  <HtmlStepPage
    html={overview.purchasePlanEnrolmentTemplate?.templateData?.contents}
    nextTestID="enrolmentLoginRequirementTemplateNextButton"
    onNext={() => goOn()}
    testID="planEnrolmentLoginRequirementTemplateWebView"
  />
);

export const PtpmMessagesPage = ({ overview, goOn }: PtpmStepProps) => (
  <EnrolmentMessagesPage
    icon="INFORMATION"
    messages={mapIntact(overview.enrollmentMessages ?? [], message => (
      <BrandedHTMLView html={fixDictionaryTermHtml(message)} />
    ))}
    onNext={() => goOn()}
  />
);

/** Whoever joins again after a stop may do so with the same; only a change needs another one. */
const contributionToChange = (
  { workflowType }: PtpmWorkflowState,
  { currentContribution }: PtpmEnrolmentOverview,
) => (workflowType === PTPM_CHANGE_WORKFLOW ? currentContribution : undefined);

/**
 * The contribution in force is handed over in every workflow, but canKeepAmount gets it only in a
 * change. Someone who stopped at 5% can therefore join again with 5%.
 */
export const PtpmContributionPage = ({ overview, workflow, goOn }: PtpmStepProps) => {
  const { planName, offering, contributionConstraints, currentContribution } = overview;
  // Sent along with the amount in onNext, so the two are stored together and a plain number is not
  // left beside the initial type CURRENCY.
  const contributionType = typeOfContribution(overview);

  // The sentence with the dates is filled before it is joined to the message. Its placeholders are
  // gone by then, and the plan name goes into the message's own.
  return (
    <ContributionEntryPage
      canStay={canKeepAmount(
        overview,
        contributionConstraints,
        contributionToChange(workflow, overview),
      )}
      contributionInForce={currentContribution}
      currencySymbol={getFullCurrencySymbol(contributionConstraints.contributionCurrency)}
      description={
        <>
          {formatStringWithEmphasis(
            joinPhrases(
              strings.ptpm_enrolment_choose_contributions_message,
              formatSentence(
                strings.ptpm_enrolment_choose_contributions_message_dates,
                formatLongJsonLocalDate(offering?.offeringStart),
                formatLongJsonLocalDate(offering?.offeringEnd),
              ),
            ),
            planName,
          )}
        </>
      }
      label={totalContributionLabel(overview)}
      limits={contributionConstraints}
      onNext={contributionAmount => goOn({ contributionType, contributionAmount })}
      type={contributionType}
    />
  );
};

/**
 * Stores the answer alone; the amount and type chosen on the page before stay as they are in the
 * workflow.
 */
export const PtpmKeepAtMaximumPage = ({ overview, workflow, goOn }: PtpmStepProps) => (
  <KeepAtMaximumPage
    choice={workflow}
    contributionInForce={overview.currentContribution}
    contributionToChange={contributionToChange(workflow, overview)}
    limits={overview.contributionConstraints}
    onNext={keepAtMaximum => goOn({ keepAtMaximum })}
  />
);

/**
 * The title falls back to the app's own text when the plan's term is missing or empty. The
 * description has no such fallback and is passed on as found.
 */
export const PtpmTermsPage = ({ overview, goOn }: PtpmStepProps) => {
  const { dictionary, termsAndConditions } = overview;

  return (
    <TermsDocumentPage
      agreement={strings.ptpm_enrollment_tc_checkbox}
      defaultFileName="PtpmTermsAndConditions.pdf"
      description={getDictionaryTerm(dictionary, TERMS_AND_CONDITIONS_DESCRIPTION)}
      document={termsAndConditions}
      loadingScreen={SCREEN_DOCUMENT_LOADING}
      onNext={() => goOn()}
      testIDs={{
        document: 'ptpmEnrollmentTermsAndConditionsDocument',
        checkbox: 'ptpmEnrolmentTermsConditions',
        next: 'ptpmEnrolmentTermsConditionsNextButton',
      }}
      title={
        getDictionaryTerm(dictionary, TERMS_AND_CONDITIONS_TITLE) || strings.ptpm_enrolment_tc_title
      }
      whatIsMissing={strings.ptpm_enrolment_must_accept_tc_description}
    />
  );
};

/** As much of the company's words as stands beside a box. */
const LONGEST_ACKNOWLEDGEMENT = 140;

/** What stopping means, in the company's words, with the period that it is about. */
export const PtpmStopWarningPage = ({ overview, goOn }: PtpmStepProps) => {
  const { dictionary, offering } = overview;
  // The box depends on this text: without it no checkbox is drawn and the hook is told that no
  // agreement is needed, so the participant can go on at once.
  const acknowledgement = getDictionaryTerm(dictionary, ENROLLMENT_TERMS_OF_SERVICE);
  const hasToAgree = isStringPresent(acknowledgement);
  // The button has to use the hook's goOn, renamed to next, and not the prop. The prop would go on
  // without regard to the box.
  const { checkbox, goOn: next } = useAgreement(
    () => goOn(),
    strings.ptpm_enrolment_must_acknowledge_insider_status,
    hasToAgree,
  );
  // Fills in the dates before the HTML is prepared for display. Each marker may occur several
  // times, which replaceAll covers, and a missing term leaves an empty warning rather than the
  // text "undefined".
  const warning = (getDictionaryTerm(dictionary, ENROLLMENT_CEASE_WARNING) ?? '')
    .replaceAll('###OFFERING_START_DATE###', formatLongJsonLocalDate(offering?.offeringStart))
    .replaceAll('###OFFERING_END_DATE###', formatLongJsonLocalDate(offering?.offeringEnd));

  return (
    <EnrolmentPage
      button={{ onPress: next }}
      footerNote={
        hasToAgree && (
          <Checkbox
            {...checkbox}
            isHTML
            label={acknowledgement.slice(0, LONGEST_ACKNOWLEDGEMENT)}
            testID="enrollmentTermsOfServiceCheckbox"
          />
        )
      }
      title={strings.ptpm_enrolment_messages_screen_title}
    >
      <BrandedHTMLView html={fixDictionaryTermHtml(warning)} />
    </EnrolmentPage>
  );
};
