/*
 * Turns notices and tasks into the rows of the "Important" section. For each record rowText picks
 * title and text by type, or nothing when the record has no row here; notificationToListItemData
 * adds the id and whether that id is among those read. notificationRows runs this through
 * mapIntact, drops the empty results and sorts unread rows to the front. The text functions may
 * therefore throw on a record that lacks what it is about: only that record is left out.
 */
import moment from 'moment';

import { getAppName, isBrand, ORVELLA } from '../core/brand/brandIdentity';
import { DEFAULT_HOST, getBrandURL } from '../core/brand/brandLinks';
import { strings } from '../core/i18n/strings';
import { formatLongJsonLocalDate } from '../core/values/formatDates';
import { formatQuarrowMoney, formatQuarrowPrice } from '../core/values/formatNumbers';
import { formatSentence } from '../core/values/formatString';
import { mapIntact } from '../core/values/mapIntact';
import { isYetToStart } from '../core/values/periods';
import { isStringNullOrEmpty } from '../core/values/valueTests';
import { openLink } from '../ui/html/openLink';
import { idForNotification } from './notificationIds';
import type {
  GrantElection,
  ImportantNotification,
  OptionExpiry,
  ReleaseElection,
  TrancheReleaseElection,
} from './notificationsApi';
import { nextTrancheVestHTMLString } from './trancheVestText';

/**
 * Both kinds of text may be present at once: a global message puts its subject in body and its
 * markup in htmlBody.
 */
interface RowText {
  readonly title: string;
  readonly body?: string;
  readonly htmlBody?: string;
  readonly button?: { readonly text: string; readonly onPress: () => void };
}

/** A row of the "Important" section. */
export interface NotificationListItem extends RowText {
  /**
   * Not a unique key: it is empty for a grant election that carries its own id, and a notice sent
   * twice gives two rows with the same id.
   */
  readonly id: string;
  /**
   * Also the sort key: false becomes 0 and true 1, so unread rows come first. The sort is stable,
   * which keeps the order sent within each group.
   */
  readonly read: boolean;
}

/** Elections further off than this wait. */
const TRANCHE_ELECTION_DAYS = 30;

const openMifidFAQLink = (): void => openLink(`${getBrandURL(DEFAULT_HOST)}/uk/mifid-ii-faqs/`);

const grantElectionText = ({ selectedChoice, expiresOn }: GrantElection): RowText => {
  // Title and body are chosen as a pair, so the heading cannot say that an award was chosen while
  // the text still asks for a choice.
  const [title, body] = selectedChoice
    ? [
        strings.important_notification_grant_election_award_chosen_title,
        strings.important_notification_grant_election_award_chosen_body,
      ]
    : [
        strings.important_notification_grant_election_choose_award_title,
        strings.important_notification_grant_election_choose_award_body,
      ];
  return { title, body: formatSentence(body, formatLongJsonLocalDate(expiresOn)) };
};

/**
 * The order of the checks decides which sentence wins. A blackout comes before the underwater
 * case, so options that meet both conditions get the blackout text. Missing proceeds make this
 * throw, which leaves out the whole row; a missing date only empties the sentence.
 */
const optionExpiryBody = (notification: OptionExpiry): string => {
  const { canExerciseUnderwater, estimatedProceeds, exerciseEligibilityStatus } = notification;
  const worth = formatQuarrowMoney(estimatedProceeds.totalGain);
  const lastDay = formatLongJsonLocalDate(notification.expiresOn);
  if (exerciseEligibilityStatus?.includes('INELIGIBLE_DUE_TO_BLACKOUT')) {
    return formatSentence(
      strings.important_notification_blackout_option_expiry_body_message,
      worth,
      lastDay,
    );
  }
  // The flag alone selects this text; the two prices are printed but not compared here.
  if (canExerciseUnderwater) {
    return formatSentence(
      strings.important_notification_underwater_option_expiry_body_message,
      worth,
      lastDay,
      formatQuarrowPrice(estimatedProceeds.marketPrice),
      formatQuarrowPrice(notification.grantPrice),
    );
  }
  return formatSentence(
    strings.important_notification_default_option_expiry_body_message,
    worth,
    lastDay,
    strings.topTab_Transactions,
  );
};

const releaseElectionText = (notification: ReleaseElection): RowText => {
  const lastDay = formatLongJsonLocalDate(notification.expiresOn);
  // Only the text that still asks for a decision names the estimated worth, so proceeds are not
  // read once a method is chosen.
  return notification.selectedReleaseMethod
    ? {
        title: strings.important_notification_release_election_method_chosen_title,
        body: formatSentence(
          strings.important_notification_release_election_method_chosen_body,
          lastDay,
          strings.topTab_Transactions,
        ),
      }
    : {
        title: strings.important_notification_release_election_choose_method_title,
        body: formatSentence(
          strings.important_notification_release_election_choose_method_body,
          formatQuarrowMoney(notification.estimatedProceeds.totalGain),
          lastDay,
          strings.topTab_Transactions,
        ),
      };
};

/**
 * Two or more grants get the plural title whatever the method. One grant with an empty or blank
 * method is asked to choose; one grant with a method, and also a count of 0, gets the title about
 * changing it.
 */
const trancheElectionTitle = (count: number, releaseMethod: string | undefined): string => {
  if (count > 1) {
    return strings.important_notification_tranche_level_election_multiple_vests_title;
  }
  return count === 1 && isStringNullOrEmpty(releaseMethod)
    ? strings.important_notification_tranche_level_election_forbidden_method_title
    : strings.important_notification_tranche_level_election_single_vest_title;
};

/**
 * Cuts from the first T on: "2027-04-02T09:00:00" becomes "2027-04-02", and a text without a T
 * stays as it is. The s flag lets the pattern run past line breaks.
 */
const getDateWithoutTime = (text: string): string => text.replace(/T.*/s, '');

/**
 * An election that is too far off gives undefined and so no row. Its id does not depend on the
 * date, so it can count as unread before its row appears.
 */
const trancheElectionText = ({
  expiresOn,
  releaseMethod,
  trancheReleaseElectionIds,
}: TrancheReleaseElection): RowText | undefined => {
  // The full time is compared here, before it is cut off below for display. At noon on March 10
  // the limit is noon on April 9.
  if (isYetToStart(expiresOn, moment().add(TRANCHE_ELECTION_DAYS, 'days').toDate())) {
    return undefined;
  }
  // A missing list counts as no grants; the election still gets its row.
  const count = trancheReleaseElectionIds?.length ?? 0;
  return {
    title: trancheElectionTitle(count, releaseMethod),
    htmlBody: nextTrancheVestHTMLString(count, getDateWithoutTime(expiresOn), releaseMethod, true),
  };
};

const rowText = (notification: ImportantNotification): RowText | undefined => {
  switch (notification.type) {
    case 'GLOBAL_MESSAGE':
      return {
        title: strings.notification_important_global_messages_title,
        body: notification.subject,
        htmlBody: notification.messageHtml,
      };
    case 'UNDELIVERED_MAIL':
      return {
        title: strings.notification_important_undelivered_mail_title,
        body: strings.notification_important_undelivered_mail_detail,
      };
    case 'NO_TRANSACTION_ALLOWED':
      return {
        title: strings.notification_important_no_transaction_allowed_message_title,
        body: strings.notification_important_no_transaction_allowed_message_body,
      };
    case 'GRACE_PERIOD':
      return { title: notification.title, body: notification.message.text };
    case 'GRANT_ELECTION':
      // An id of 0 is treated like a missing one and gives no row.
      return notification.grantElectionId ? grantElectionText(notification) : undefined;
    case 'OPTION_EXPIRY':
      return {
        title: strings.important_notification_default_option_expiry_title,
        body: optionExpiryBody(notification),
      };
    case 'RELEASE_ELECTION':
      return releaseElectionText(notification);
    // App name and brand are looked up on each call, so rows built before a change of brand keep
    // the old text and button.
    case 'MIFID_CERTIFICATION':
      return {
        title: strings.important_notification_mifid_title,
        body: formatSentence(strings.important_notification_mifid_body, getAppName()),
        button: isBrand(ORVELLA)
          ? { text: strings.important_notification_mifid_faq_button, onPress: openMifidFAQLink }
          : undefined,
      };
    case 'TRANCHE_RELEASE_ELECTION':
      return trancheElectionText(notification);
    case 'GRANT_ACCEPTANCE':
    case 'ENROLLMENT':
    case 'FLEXIBLE_GRANT_ELECTION':
    // Takes in types that this code does not know as well, so a new kind of notice gives no row
    // instead of an error.
    default:
      return undefined;
  }
};

/** A notice or task as a row; nothing for those that other screens show. */
export const notificationToListItemData =
  (readIds: readonly string[]) =>
  (notification: ImportantNotification): NotificationListItem | undefined => {
    const text = rowText(notification);
    const id = idForNotification(notification);
    // Without a text the result is undefined, which the filter in notificationRows removes.
    return text && { ...text, id, read: readIds.includes(id) };
  };

/** The rows in the order sent, new ones first. */
export const notificationRows = (
  notifications: readonly ImportantNotification[],
  readIds: readonly string[],
): readonly NotificationListItem[] =>
  mapIntact(notifications, notificationToListItemData(readIds))
    .filter(row => row !== undefined)
    .sort((a, b) => Number(a.read) - Number(b.read));
