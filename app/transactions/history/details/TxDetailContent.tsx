/*
 * Lays out a loaded transaction in a fixed order: head, summary, the caller's own breakdown,
 * detail rows, links and disclaimer. It holds no state and loads nothing; the caller prepares the
 * rows and links and passes on the refresh control. Pressing the disclaimer row pushes a separate
 * screen, which gets the HTML as a navigation prop.
 */
import type { ReactNode } from 'react';

import { strings } from '../../../core/i18n/strings';
import { pushScreen } from '../../../core/navigation/navigation';
import { SCREEN_TX_HISTORY_DETAIL_DISCLAIMER } from '../../../core/navigation/routeNames';
import { ListRowSeparator } from '../../../ui/rows/ListRowSeparator';
import { OvDisclosureRow } from '../../../ui/rows/OvDisclosureRow';
import { OvKeyValueHeaderRow } from '../../../ui/rows/OvKeyValueHeaderRow';
import { OvKeyValueSpacerRow } from '../../../ui/rows/OvKeyValueSpacerRow';
import type { RefreshControlElement } from '../../../ui/pages/PageRefreshControl';
import type { TxSummary } from '../../breakdown/breakdownRecords';
import { TxSummaryComponent } from '../../breakdown/TxSummaryComponent';
import { type DetailRow, DetailRows } from './DetailRows';
import { DetailScrollView } from './DetailScrollView';

type TxDetailContentProps = {
  readonly head: ReactNode;
  readonly summary: TxSummary | undefined;
  /** How much, and what came of it. */
  readonly children: ReactNode;
  /**
   * The heading above these is drawn even when the list is empty.
   */
  readonly rows: readonly DetailRow[];
  /**
   * Kept apart from `rows` so that a spacer can set them off; an empty list leaves the spacer out
   * too.
   */
  readonly links: readonly DetailRow[];
  /**
   * If undefined or empty, neither the disclaimer row nor its spacer is drawn. The ternary keeps
   * an empty string from being rendered as a child outside a text element, which React Native
   * rejects.
   */
  readonly disclaimerHtml?: string;
  readonly refreshControl: RefreshControlElement;
};

/** A transaction in detail, from what became of it to its small print. */
export const TxDetailContent = ({
  head,
  summary,
  children,
  rows,
  links,
  disclaimerHtml,
  refreshControl,
}: TxDetailContentProps) => (
  <DetailScrollView refreshControl={refreshControl}>
    {head}
    <ListRowSeparator />
    <TxSummaryComponent showFillAmounts showSummarySold summary={summary} />
    {children}
    <OvKeyValueHeaderRow headerText={strings.txHistoryDetailSot_details} />
    <DetailRows rows={rows} />
    {links.length > 0 && <OvKeyValueSpacerRow />}
    <DetailRows rows={links} />
    {disclaimerHtml ? (
      <>
        <OvKeyValueSpacerRow />
        <OvDisclosureRow
          leftText={strings.txHistoryDetailSot_disclaimer}
          onPress={() => pushScreen(SCREEN_TX_HISTORY_DETAIL_DISCLAIMER, { disclaimerHtml })}
        />
      </>
    ) : null}
  </DetailScrollView>
);
