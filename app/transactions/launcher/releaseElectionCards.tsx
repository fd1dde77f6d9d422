/*
 * Makes a card for each available release that has at least one origin. The text joins three
 * parts: what is released, until when a method can be chosen, and whose choice holds meanwhile,
 * with the present method as a bullet. The button opens the election for all origins of the
 * release at once.
 */
import { strings } from '../../core/i18n/strings';
import { SCREEN_BSOT_ELECTION } from '../../core/navigation/routeNames';
import { formatJsonInstant, formatJsonLocalDate } from '../../core/values/formatDates';
import { formatJsonNumber } from '../../core/values/formatNumbers';
import { mapIntact } from '../../core/values/mapIntact';
import { getFirstValidString } from '../../core/values/texts';
import { formatStringWithEmphasis } from '../../ui/theme/styledTemplates';
import { startTxWorkflow } from '../framework/startTxWorkflow';
import { isAvailable } from '../framework/transactionAvailability';
import { TxCardText, type TxCard } from './AvailableTxCard';
import type { OpenReleaseElection } from './transactableSummary';

/**
 * Opts a value out of the emphasis that the other values in the sentence get.
 */
const plain = (text: string) => ({ text, highlight: false });

const describeRelease = (election: OpenReleaseElection) => {
  const { sotOrigins = [], totalQuantity, awardNamePlural, eventDate } = election;
  const [origin, ...others] = sotOrigins;
  // Also true for an empty list, but releaseElectionCards lets none through. One origin is told by
  // its grant name, or else its number; three origins are told as the text 3.
  const isOfOneGrant = others.length === 0;
  return formatStringWithEmphasis(
    isOfOneGrant
      ? strings.availableTx_bsot_summary_oneGrant
      : strings.availableTx_bsot_summary_multiGrant,
    formatJsonNumber(totalQuantity),
    awardNamePlural,
    plain(
      isOfOneGrant
        ? getFirstValidString(origin?.grantName, origin?.grantNumber)
        : String(sotOrigins.length),
    ),
    formatJsonLocalDate(eventDate),
  );
};

/** Until when to choose, and whose choice holds until then. */
const electionTemplates = (methodSource = '') => {
  // An own election and PTP_DEFAULT share their texts. An unknown or absent source gets empty
  // ones, so the card still describes the release and the method but says nothing of a deadline.
  switch (methodSource) {
    case 'ELECTED':
    case 'PTP_DEFAULT':
      return {
        deadline: strings.availableTx_bsot_electionDeadline_electedOrPtpDefault,
        current: strings.availableTx_bsot_electionCurrent_electedOrPtpDefault,
      };
    case 'BSOT_CONFIG_DEFAULT':
      return {
        deadline: strings.availableTx_bsot_electionDeadline_usingCompanyDefault,
        current: strings.availableTx_bsot_electionCurrent_usingCompanyDefault,
      };
    default:
      return { deadline: '', current: '' };
  }
};

const describeElection = (election: OpenReleaseElection) => {
  const { deadline, current } = electionTemplates(election.methodSource);
  return (
    <TxCardText
      bullets={[election.methodLabel]}
      text={[
        describeRelease(election),
        '\n\n',
        // Not the day alone: in another time zone it may end on the day after.
        formatStringWithEmphasis(deadline, formatJsonInstant(election.electionWindowEnd)),
        '\n\n',
        current,
      ]}
    />
  );
};

/** A card for each release whose method can be chosen now. */
export const releaseElectionCards = (
  bsotElections: readonly OpenReleaseElection[] = [],
): readonly TxCard[] =>
  mapIntact(bsotElections, (election, position): TxCard[] => {
    // An absent method becomes an empty string, so that the test ID of the first card reads
    // bsotElection-0 and not undefined0. The position keeps IDs and keys distinct when labels or
    // methods repeat.
    const { availability, sotOrigins = [], electLabel, method = '' } = election;
    return isAvailable(availability) && sotOrigins.length > 0
      ? [
          {
            key: `bsotElection_${electLabel}_${position}`,
            body: describeElection(election),
            buttons: [
              {
                testID: `bsotElection-${method}${position}`,
                label: electLabel,
                start: startTxWorkflow(SCREEN_BSOT_ELECTION, electLabel, {
                  sotOriginKeys: sotOrigins.map(({ sotOriginKey }) => sotOriginKey),
                }),
              },
            ],
          },
        ]
      : [];
  }).flat();
