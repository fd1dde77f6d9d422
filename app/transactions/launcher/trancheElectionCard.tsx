/*
 * Builds the card that leads to the release elections for future vests, or no card when there is
 * no grant. The card takes its title from the first grant, but its text from the tranches of all
 * grants: the earliest vest date is found, and its vests are told in detail once that day is near.
 * Its button runs a thunk that opens the same screen in one of two ways, as a workflow or as a
 * plain page.
 */
import moment from 'moment';
import { StyleSheet, Text, View } from 'react-native';

import { strings } from '../../core/i18n/strings';
import { pushScreen } from '../../core/navigation/navigation';
import { SCREEN_TRANCHE_LEVEL_RELEASE_ELECTIONS } from '../../core/navigation/routeNames';
import type { AppThunk } from '../../core/store/types';
import { compareTexts } from '../../core/values/compareTexts';
import { isYetToStart } from '../../core/values/periods';
import { nextTrancheVestHTMLString } from '../../messages/trancheVestText';
import { BrandedHTMLView } from '../../ui/html/BrandedHTMLView';
import { ovFontStyle, ovTypography } from '../../ui/theme/typography';
import { startTxWorkflow } from '../framework/startTxWorkflow';
import type { TxCard } from './AvailableTxCard';
import type { TrancheLevelBsotElections } from './transactableSummary';

/**
 * Also the limit between the general text and the one about a particular vest.
 */
const DAYS_OF_NOTICE = 30;

const styles = StyleSheet.create({
  title: { ...ovTypography('Body'), ...ovFontStyle('bold'), marginBottom: 4 },
});

/** What happens at the next vest, once that is near. */
export const getTrancheTxCardHTMLDescription = ({
  electionsByTranche = [],
}: TrancheLevelBsotElections): string => {
  // A grant without tranches adds nothing, so an empty result ends below in an empty text.
  const tranches = electionsByTranche.flatMap(grant => grant.tranches ?? []);
  // The dates are sorted as texts, which puts the earliest first as long as they are written year
  // first. `map` has made a new array, so sorting it leaves the stored summary as it is.
  const [date] = tranches.map(({ vestLocalDate }) => vestLocalDate).sort(compareTexts);
  if (!date) {
    return '';
  }
  // The vest is compared with a day 30 days ahead, not with today. Seen on 1 March, that day is 31
  // March: a vest in May gets the general text, one on 10 March its own.
  if (isYetToStart(date, moment().add(DAYS_OF_NOTICE, 'days').toDate())) {
    return `<p>${strings.trancheReleaseElections_txCardDefaultDescription}</p>`;
  }
  const next = tranches.filter(({ vestLocalDate }) => vestLocalDate === date);
  // Only a single vest is told with its method; one that is no longer permitted is as good as none.
  const method = next.find(
    ({ electedReleaseMethodCode: code, permittedReleaseMethods = [] }) =>
      code && permittedReleaseMethods.includes(code),
  )?.electedReleaseMethodDescription;
  return nextTrancheVestHTMLString(next.length, date, method, false);
};

/** Who may not transact can still read them, and is not asked for a PIN. */
const viewVests: AppThunk = (dispatch, getState) => {
  const title = strings.trancheReleaseElections_viewScreenTitle;
  // Read when the button is pressed, not when the card is built.
  if (getState().auth.allowedToTransact) {
    dispatch(startTxWorkflow(SCREEN_TRANCHE_LEVEL_RELEASE_ELECTIONS, title, {}));
  } else {
    pushScreen(SCREEN_TRANCHE_LEVEL_RELEASE_ELECTIONS, {}, title);
  }
};

/** The choice of how the shares of all future vests are released. */
export const trancheElectionCards = (
  elections: TrancheLevelBsotElections = {},
): readonly TxCard[] => {
  const [grant] = elections.electionsByTranche ?? [];
  return grant
    ? [
        {
          key: 'TaxElectionsCard',
          body: (
            <View>
              <Text style={styles.title}>
                {grant.awardNamePlural ||
                  strings.important_notification_tranche_level_election_multiple_vests_title}
              </Text>
              <BrandedHTMLView html={getTrancheTxCardHTMLDescription(elections)} />
            </View>
          ),
          buttons: [
            {
              testID: 'ViewTrancheReleaseElection',
              label: strings.trancheReleaseElections_txCardButtonTitle,
              start: viewVests,
              isView: true,
            },
          ],
        },
      ]
    : [];
};
