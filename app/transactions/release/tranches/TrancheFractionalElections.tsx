/*
 * Tells, for the vests that getStcTranchesToShow picks, whether the fraction of a share left over
 * is deposited or paid in cash. One predicate splits the vests into two titled groups, and Vests
 * draws each. The page only informs: it takes no input and changes no state.
 */
import { Fragment } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { strings } from '../../../core/i18n/strings';
import { formatJsonLocalDate } from '../../../core/values/formatDates';
import { BrandedHTMLView } from '../../../ui/html/BrandedHTMLView';
import { PageTitle } from '../../../ui/pages/PageTitle';
import { ListRowSeparator } from '../../../ui/rows/ListRowSeparator';
import { Branding, Colors } from '../../../ui/theme/colors';
import { ovFontStyle, ovTypography } from '../../../ui/theme/typography';
import { HeadWithNote } from './HeadWithNote';
import { trancheDescription } from './trancheDescription';
import {
  getStcTranchesToShow,
  type ReleaseElectionTranche,
  type TrancheElectionRecord,
} from './trancheElectionRules';

const styles = StyleSheet.create({
  title: { ...ovTypography('Body'), paddingBottom: 4, paddingHorizontal: 16, paddingTop: 32 },
  row: {
    backgroundColor: Branding.base.background,
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  date: { ...ovTypography('Small'), ...ovFontStyle('bold') },
  description: { ...ovTypography('Tiny'), color: Colors.paragraphSubTextColour },
});

type VestsProps = {
  readonly title: string;
  readonly tranches: readonly ReleaseElectionTranche[];
};

/**
 * An empty group draws nothing, not even its title. Separators stand between vests only, since the
 * first index is skipped: three vests get two of them.
 */
const Vests = ({ title, tranches }: VestsProps) =>
  tranches.length > 0 ? (
    <View>
      <PageTitle style={styles.title}>{title}</PageTitle>
      {tranches.map((tranche, index) => (
        <Fragment key={tranche.trancheId}>
          {index > 0 && <ListRowSeparator />}
          <View style={styles.row}>
            <Text style={styles.date}>{formatJsonLocalDate(tranche.vestLocalDate)}</Text>
            <Text style={styles.description}>{trancheDescription(tranche)}</Text>
          </View>
        </Fragment>
      ))}
    </View>
  ) : null;

/** What becomes of the fractions of shares that sales for taxes leave. */
export const TrancheFractionalElections = ({
  rawData,
}: {
  readonly rawData: TrancheElectionRecord;
}) => {
  const tranches = getStcTranchesToShow(rawData);
  // Any code other than FRACTIONALSHARES counts as cash, an absent one included. Because the
  // second list is the exact negation of the first, each vest stands in one group and in no more
  // than one. A new kind of settlement would therefore appear under cash until it is given a group
  // of its own.
  const isDeposited = ({ settlementElectionTypeCode }: ReleaseElectionTranche) =>
    settlementElectionTypeCode === 'FRACTIONALSHARES';
  return (
    <View>
      <HeadWithNote noteHtml={rawData.elections.secondDisclaimer}>
        <BrandedHTMLView
          html={strings.trancheReleaseElections_fractionalSettlementElectionScreenStcInfo}
        />
      </HeadWithNote>
      <Vests
        title={strings.trancheReleaseElections_trancheListFractionalTitle}
        tranches={tranches.filter(isDeposited)}
      />
      <Vests
        title={strings.trancheReleaseElections_trancheListCashTitle}
        tranches={tranches.filter(tranche => !isDeposited(tranche))}
      />
    </View>
  );
};
