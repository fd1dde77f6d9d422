/*
 * Shows the pages for participants who can't or don't want to certify in the app, or who may still
 * choose between the app and paper. They share one layout: their own text, then buttons that open
 * the paper forms, then contact information, and a button to switch accounts if there are several.
 * Two of the pages put an online action above the downloads. Three others list the reasons why
 * only paper is left, two of them by filtering the certification data in the store.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { getAppName } from '../../core/brand/brandIdentity';
import { strings } from '../../core/i18n/strings';
import { resetStackToScreen } from '../../core/navigation/navigation';
import { SCREEN_TAX_CERTIFICATION_US_PERSON } from '../../core/navigation/routeNames';
import { selectLaunchData } from '../../core/session/launchSlice';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { formatString } from '../../core/values/formatString';
import { isStringNullOrEmpty } from '../../core/values/valueTests';
import { PrimaryButton, SecondaryButton } from '../../ui/buttons/buttonVariants';
import { openLink } from '../../ui/html/openLink';
import { BulletPointArray } from '../../ui/rows/bulletPoints';
import { formatStringWithEmphasis } from '../../ui/theme/styledTemplates';
import { WholeWords } from '../../ui/theme/WholeWords';
import { withWholeFormNames } from '../formNames';
import {
  answerTaxQuestion,
  switchAccountFromTaxCertification,
  type AskingPage,
} from '../taxCertificationActions';
import { TAX_FORM_CODES } from '../taxCertificationRecords';
import {
  selectTaxCertification,
  selectTaxForm,
  setTaxCertificationFlow,
} from '../taxCertificationSlice';
import { TaxCertificationContactInfo } from './ContactInfo';
import { TaxPage, taxStyles } from './TaxPage';

const styles = StyleSheet.create({ action: { gap: 8 } });

interface ActionProps {
  /**
   * Shown above the button, as the text that the button answers.
   */
  readonly question: string;
  /** The button, below the question that it answers. */
  readonly children: ReactNode;
}

const Action = ({ question, children }: ActionProps) => (
  <View style={styles.action}>
    <Text style={taxStyles.text}>{question}</Text>
    {children}
  </View>
);

/**
 * Stands apart from FormDownloads because the letter page offers this form alone, under a
 * different question.
 */
const W8Download = ({ question }: Pick<ActionProps, 'question'>) => {
  // Falls back to an empty string if the certification or its links are absent, so openLink is
  // given a string either way.
  const form = useAppSelector(selectTaxCertification)?.links?.w8Form ?? '';

  return (
    <Action question={question}>
      <SecondaryButton
        onPress={() => openLink(form)}
        text={withWholeFormNames(strings.tax_certification_certify_download_w8)}
      />
    </Action>
  );
};

/**
 * Pairs each form with the answer that leads to it: W-9 for a U.S. person, W-8 for anyone else.
 */
const FormDownloads = () => {
  const form = useAppSelector(selectTaxCertification)?.links?.w9Form ?? '';

  return (
    <>
      <Action question={strings.tax_certification_certify_us_person}>
        <SecondaryButton
          onPress={() => openLink(form)}
          text={withWholeFormNames(strings.tax_certification_certify_download_w9)}
        />
      </Action>
      <W8Download question={strings.tax_certification_certify_not_us_person} />
    </>
  );
};

interface OfflinePageProps {
  /**
   * Left out by every page here but the cancellation.
   */
  readonly title?: string;
  readonly children: ReactNode;
  /**
   * Left out, it means both forms. The default applies to undefined only, so null would show no
   * downloads at all.
   */
  readonly downloads?: ReactNode;
}

/** A page that leads out of the app: to the forms on paper, or to another account. */
const OfflinePage = ({ title, children, downloads = <FormDownloads /> }: OfflinePageProps) => {
  const dispatch = useAppDispatch();
  // One linked account leaves nothing to switch to, so the button needs at least two. Without
  // launch data the list is empty and the button is left out as well.
  const accounts = useAppSelector(selectLaunchData)?.allLinkedPtps ?? [];

  return (
    <TaxPage
      footer={
        accounts.length > 1 && (
          <SecondaryButton
            onPress={() => dispatch(switchAccountFromTaxCertification())}
            text={strings.tax_certification_switch_account}
          />
        )
      }
      title={title}
    >
      {children}
      {downloads}
      <TaxCertificationContactInfo />
    </TaxPage>
  );
};

export const CancelConfirmationScreen = () => (
  <OfflinePage title={strings.tax_certification_cancel_certification}>
    <Text style={taxStyles.text}>{strings.tax_certification_cancel_description}</Text>
  </OfflinePage>
);

/**
 * Passing its own downloads replaces the default pair, so only the W-8 is offered here.
 */
export const LetterOfExplanationScreen = () => (
  <OfflinePage downloads={<W8Download question={strings.tax_certification_letter_action} />}>
    <Text style={taxStyles.text}>
      {withWholeFormNames(strings.tax_certification_letter_description)}
    </Text>
  </OfflinePage>
);

interface OnlineOrOfflinePageProps extends ActionProps {
  /**
   * A node and not a string, because the decertified page passes text with an emphasised part.
   */
  readonly introduction: ReactNode;
}

/**
 * The online action comes first and the sentence about the offline alternative after it, since the
 * default downloads of OfflinePage follow directly below and are what that sentence leads to.
 */
const OnlineOrOfflinePage = ({ introduction, question, children }: OnlineOrOfflinePageProps) => (
  <OfflinePage>
    <Text style={taxStyles.text}>{introduction}</Text>
    <Action question={question}>{children}</Action>
    <WholeWords style={taxStyles.text}>
      {strings.tax_certification_certify_offline_alternative}
    </WholeWords>
  </OfflinePage>
);

/**
 * Tells why the certification was withdrawn and lets the participant start again. The button
 * resets the stack to the first question about being a U.S. person and doesn't push it on top of
 * this page.
 */
export const TaxCertificationDecertifiedScreen = () => {
  // May be absent, as may the reason in it; the introduction is then formatted with an empty text
  // in its place.
  const status = useAppSelector(selectTaxCertification)?.certificationStatus;

  return (
    <OnlineOrOfflinePage
      introduction={formatStringWithEmphasis(
        strings.tax_certification_decertified_info,
        status?.decertificationReason ?? '',
      )}
      question={formatString(strings.tax_certification_decertified_recertify, getAppName())}
    >
      <PrimaryButton
        onPress={() => resetStackToScreen(SCREEN_TAX_CERTIFICATION_US_PERSON, {})}
        text={strings.tax_certification_certify_now}
      />
    </OnlineOrOfflinePage>
  );
};

/**
 * Handled like a question with a single answer: the button chooses the W-9 flow and lets
 * answerTaxQuestion go on from this page. Whoever disagrees is left with the downloads below.
 */
export const TaxCertificationUSIndiciaDetectedScreen = (page: AskingPage) => {
  const dispatch = useAppDispatch();

  return (
    <OnlineOrOfflinePage
      introduction={strings.tax_certification_us_indicia_description}
      question={formatString(strings.tax_certification_us_indicia_continue, getAppName())}
    >
      <PrimaryButton
        onPress={() => dispatch(answerTaxQuestion(page, setTaxCertificationFlow('W-9')))}
        text={strings.tax_certification_us_indicia_certify}
      />
    </OnlineOrOfflinePage>
  );
};

/**
 * Expects reasons that are already filtered, as it turns each entry into a bullet point.
 */
const OfflineReasonsPage = ({ reasons }: { readonly reasons: readonly string[] }) => (
  <OfflinePage>
    <Text style={taxStyles.text}>{strings.tax_certification_error_validation}</Text>
    <BulletPointArray input={reasons} />
    <WholeWords style={taxStyles.text}>{strings.tax_certification_error_offline_action}</WholeWords>
  </OfflinePage>
);

/**
 * Drops undefined and empty reasons, which would otherwise become blank bullets. Being a type
 * guard, it also narrows the filtered list to plain strings, as OfflineReasonsPage requires.
 */
const isPresent = (reason: string | undefined): reason is string => !isStringNullOrEmpty(reason);

export const TaxCertificationWorkflowNotAllowedErrorScreen = () => {
  // Falls back to the W-8BEN if no form has been chosen, so that there is always a code to compare
  // with.
  const form = useAppSelector(selectTaxForm) ?? 'W-8BEN';
  // Two defaults are needed: one for an absent certification, one for a certification without
  // workflows.
  const { allowedWorkflows = [] } = useAppSelector(selectTaxCertification) ?? {};

  // Form names and certification types are spelled differently, so TAX_FORM_CODES translates
  // before comparing. If two workflows match the form and only one carries a reason, one bullet is
  // shown.
  return (
    <OfflineReasonsPage
      reasons={allowedWorkflows
        .filter(({ certificationType }) => certificationType === TAX_FORM_CODES[form])
        .map(({ offlineRequiredReason }) => offlineRequiredReason)
        .filter(isPresent)}
    />
  );
};

/**
 * Reads the same list of requirements as the choice of an email address, but picks the entries
 * that say online verification is impossible.
 */
export const TaxCertificationMissing2FARequirementsScreen = () => {
  const data = useAppSelector(selectTaxCertification);

  return (
    <OfflineReasonsPage
      reasons={(data?.multiFactorAuthenticationRequirements ?? [])
        .filter(({ type }) => type === 'OFFLINE_REQUIRED')
        .map(({ reason }) => reason)
        .filter(isPresent)}
    />
  );
};

/**
 * The reason is fixed text, so nothing is read from the store.
 */
export const TaxCertificationMissingInformationScreen = () => (
  <OfflineReasonsPage reasons={[strings.tax_certification_reason_address]} />
);
