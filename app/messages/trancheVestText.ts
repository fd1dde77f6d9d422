/*
 * Words the message about the next vest of a tranche: `vestSentence` picks one of three texts by
 * the number of vests and the release method, and the exported function wraps it in a paragraph,
 * with a pointer to another tab when asked.
 */
import { joinPhrases } from '../core/i18n/joining';
import { strings } from '../core/i18n/strings';
import { formatLongJsonLocalDate } from '../core/values/formatDates';
import { formatSentence } from '../core/values/formatString';
import { isStringNullOrEmpty } from '../core/values/valueTests';

const vestSentence = (count: number, date: string, releaseMethod: string | undefined): string => {
  // With several vests no release method is named, so `releaseMethod` is ignored here.
  if (count > 1) {
    return formatSentence(
      strings.important_notifications_tranche_level_election_multiple_vests_body,
      date,
      count,
    );
  }
  // One vest with a missing or empty method gets its own text. With 1 and `'Sell'` the last text
  // is used, and `<b>Sell</b>` fills its second place.
  return count === 1 && isStringNullOrEmpty(releaseMethod)
    ? formatSentence(
        strings.important_notifications_tranche_level_election_forbidden_method_body,
        date,
      )
    : formatSentence(
        strings.important_notifications_tranche_level_election_single_vest_body,
        date,
        `<b>${releaseMethod ?? ''}</b>`,
      );
};

/** What happens at the next vest, as an HTML paragraph; with `hasGoTo` also where to decide. */
export const nextTrancheVestHTMLString = (
  count: number,
  vestDate: string,
  releaseMethod: string | undefined,
  hasGoTo: boolean,
): string => {
  const sentence = vestSentence(count, formatLongJsonLocalDate(vestDate), releaseMethod);
  const goTo = hasGoTo
    ? formatSentence(
        strings.important_notifications_tranche_level_election_goto_tab,
        strings.topTab_Transactions,
      )
    : '';
  return `<p>${joinPhrases(sentence, goTo)}</p>`;
};
