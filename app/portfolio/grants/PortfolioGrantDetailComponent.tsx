/*
 * Lays out the body of a grant's detail view: award type and fund on a band, then the labelled
 * summary values, then a preview of future and of past events. All of it comes from the
 * grantDetail prop; nothing is loaded or stored here. Parts whose data is absent are left out, so
 * a record with only an award type name still renders. Each preview can lead to a screen with the
 * full list, which is given the same activity object.
 */
import { StyleSheet, Text, View } from 'react-native';

import { strings } from '../../core/i18n/strings';
import { pushScreen } from '../../core/navigation/navigation';
import {
  SCREEN_PORTFOLIO_GRANT_DETAIL_FUTURE_ACTIVITY,
  SCREEN_PORTFOLIO_GRANT_DETAIL_PAST_ACTIVITY,
} from '../../core/navigation/routeNames';
import { OvKeyValueHeaderRow } from '../../ui/rows/OvKeyValueHeaderRow';
import { OvKeyValueRow } from '../../ui/rows/OvKeyValueRow';
import { Colors } from '../../ui/theme/colors';
import { FontMetrics, ovText } from '../../ui/theme/typography';
import { bandStyle } from '../components/bandStyle';
import { FundNameComponent } from '../components/FundNameComponent';
import type { GrantDetail } from './grantRecords';
import { grantDatumText } from './grantTexts';
import { PortfolioGrantActivityPreview, PREVIEW_LENGTH } from './PortfolioGrantActivityPreview';

const styles = StyleSheet.create({
  band: {
    ...bandStyle,
    paddingTop: 0,
  },
  awardType: {
    ...ovText(FontMetrics.mediumFontSize, Colors.bodyText),
    marginBottom: 4,
  },
});

type PortfolioGrantDetailComponentProps = {
  /**
   * Not shown in this view; it only travels on to the two activity screens.
   */
  readonly employeeGrantPK: string;
  readonly grantDetail: GrantDetail;
};

/** The terms of a grant, what is left of it, and its next and latest events. */
export const PortfolioGrantDetailComponent = ({
  employeeGrantPK,
  grantDetail: { awardTypeName, simpleFundInfo, summaryData = [], activity },
}: PortfolioGrantDetailComponentProps) => {
  // A missing list counts as empty, so the length checks below work and the preview still gets an
  // array. Without an activity object neither preview is drawn, but with one both are, even when
  // their lists are empty.
  const futureRows = activity?.futureRows ?? [];
  const pastRows = activity?.pastRows ?? [];

  // A fragment rather than a container: the rows become part of whatever scroll view the screen
  // puts around them. The "more" handlers are passed only when a list is longer than
  // PREVIEW_LENGTH; a list of exactly that length gets undefined.
  return (
    <>
      <View style={styles.band}>
        <Text style={styles.awardType}>{awardTypeName}</Text>
        {simpleFundInfo && <FundNameComponent simpleFundInfo={simpleFundInfo} />}
      </View>
      {summaryData.length > 0 && (
        <OvKeyValueHeaderRow headerText={strings.portfolio_grant_accountSummary} />
      )}
      {summaryData.map((datum, index) => (
        <OvKeyValueRow
          // Nothing says that a label comes only once.
          key={index}
          leftText={datum.labelText}
          preferLabelWrap
          rightText={grantDatumText(datum)}
        />
      ))}
      {activity && (
        <>
          <PortfolioGrantActivityPreview
            activity={activity}
            headerText={strings.portfolio_grant_futureActivity}
            moreText={strings.portfolio_grant_futureActivity_more}
            onMore={
              futureRows.length > PREVIEW_LENGTH
                ? () =>
                    pushScreen(SCREEN_PORTFOLIO_GRANT_DETAIL_FUTURE_ACTIVITY, {
                      activity,
                      employeeGrantPK,
                    })
                : undefined
            }
            rows={futureRows}
          />
          <PortfolioGrantActivityPreview
            activity={activity}
            headerText={strings.portfolio_grant_pastActivity}
            moreText={strings.portfolio_grant_pastActivity_more}
            onMore={
              pastRows.length > PREVIEW_LENGTH
                ? () =>
                    pushScreen(SCREEN_PORTFOLIO_GRANT_DETAIL_PAST_ACTIVITY, {
                      activity,
                      employeeGrantPK,
                    })
                : undefined
            }
            rows={pastRows}
          />
        </>
      )}
    </>
  );
};
