/*
 * Turns the record of an exercise or release into two lists: sotRows gives the facts, sotLinks the
 * entries that lead to further pages. The helpers each return an array, empty when there is
 * nothing to tell, and the two exported functions spread them in display order. A row passed
 * through filledRows disappears when its value is empty, so '' is the way to hide one, while a row
 * written straight into an array stays. The type 'BSOT' marks a release and selects wording and
 * some rows. A single grant is told among the facts, several become one link.
 */
import { strings } from '../../../core/i18n/strings';
import { pushScreen } from '../../../core/navigation/navigation';
import {
  SCREEN_PORTFOLIO_STOCK_CERTIFICATE_DETAIL,
  SCREEN_TX_HISTORY_DETAIL_DIRECTION_FORM,
  SCREEN_TX_HISTORY_DETAIL_SOT_DISQUALIFYING_DISPOSITION_LIST,
  SCREEN_TX_HISTORY_DETAIL_SOT_GRANT_LIST,
} from '../../../core/navigation/routeNames';
import { formatJsonInstant, formatJsonLocalDate } from '../../../core/values/formatDates';
import {
  formatJsonMoneyAsPerShareAmount,
  formatJsonNumber,
} from '../../../core/values/formatNumbers';
import { formatString } from '../../../core/values/formatString';
import { pastOrderInstruction } from '../../orders/pastOrder';
import { isAccruedCashRelease } from '../list-item/txListItem';
import { deliveryLinks, orderLinks } from './detailLinks';
import type { TxHistoryDetailSot } from './detailRecords';
import { type DetailRow, filledRows } from './DetailRows';
import { grantRows, marketPriceAtGrantRows } from './grantRows';

/**
 * The number is shown whether or not it can be opened. Opening needs both the key and the caller's
 * permission, and without a number there is no row even if the key is known. The pushed page gets
 * allowNavToSot as false, the counterpart of the permission taken here.
 */
const certificateRows = (
  { stockCertificateNumber, stockCertificatePK }: TxHistoryDetailSot,
  allowNavToStockCertificate: boolean,
): readonly DetailRow[] =>
  filledRows({
    label: strings.txHistoryDetailSot_stockCertificate,
    value: stockCertificateNumber,
    open:
      stockCertificatePK && allowNavToStockCertificate
        ? () =>
            pushScreen(SCREEN_PORTFOLIO_STOCK_CERTIFICATE_DETAIL, {
              stockCertificatePK,
              allowNavToSot: false,
            })
        : undefined,
  });

/** Several grants have a page of their own. */
const onlyGrantRows = (
  { grants = [], txApiType }: TxHistoryDetailSot,
  isAccruedCash: boolean,
): readonly DetailRow[] => {
  // The default covers a missing list only, and an empty one leaves grant undefined. None and
  // several thus both end in the empty result below.
  const [grant] = grants;
  if (!grant || grants.length > 1) {
    return [];
  }
  // The market price at the time of grant is added for releases only, and not when dividends are
  // released in cash.
  return [
    ...grantRows(grant),
    ...(txApiType === 'BSOT' && !isAccruedCash ? marketPriceAtGrantRows(grant) : []),
  ];
};

/**
 * The factor bypasses filledRows: once the record asks for it, its row stays even with an empty
 * value. Labels and the factor text fall back with ||, so an empty override counts as none. For
 * example, an override of '' gives "Quantity Factor: ". The two yes/no fields appear only as
 * "Yes", since false is turned into '' and its row is dropped.
 */
const quantityRows = (detail: TxHistoryDetailSot, isAccruedCash: boolean): readonly DetailRow[] => [
  ...filledRows({
    label: strings.txHistoryDetailSot_quantityRequested,
    value: formatJsonNumber(detail.quantityRequested),
  }),
  ...(detail.quantityFactorShouldBeShown
    ? [
        {
          label: detail.labelOverrideQuantityFactor || strings.txHistoryDetailSot_quantityFactor,
          value: detail.quantityFactorText || formatJsonNumber(detail.quantityFactorNumeric),
        },
      ]
    : []),
  ...filledRows(
    {
      label: detail.labelOverrideQuantityWithFactor || strings.txHistoryDetailSot_quantity,
      value: isAccruedCash ? '' : formatJsonNumber(detail.quantityWithFactor),
    },
    {
      label: strings.txHistoryDetailSot_earlyExercise,
      value: detail.earlyExercise ? strings.boolean_yes : '',
    },
    {
      label: strings.txHistoryDetailSot_election83b,
      value: detail.election83b ? strings.boolean_yes : '',
    },
  ),
];

/**
 * Labels are chosen in two steps: an override from the record wins, otherwise the wording depends
 * on whether this is a release. Values that do not apply are blanked, so the order of the rows
 * stays fixed whatever is left out.
 */
const priceAndDateRows = (
  detail: TxHistoryDetailSot,
  isAccruedCash: boolean,
): readonly DetailRow[] => {
  const isRelease = detail.txApiType === 'BSOT';
  // The dates are compared as the raw strings of the record. A release with '2024-01-05' twice
  // tells only its release date, and an ordinary exercise with the same dates tells both. Two
  // missing dates also count as equal, which changes nothing because their row would be empty
  // anyway.
  const settlesAtOnce =
    (isRelease || detail.historical) && detail.transactionDate === detail.settlementDate;
  // A historical record loses the rows for its creation and for the market price at entry, even
  // when it has these values.
  return filledRows(
    {
      label:
        detail.labelOverrideFmv ||
        (isRelease ? strings.txHistoryDetailSot_fmv_bsot : strings.txHistoryDetailSot_fmv),
      value: isAccruedCash ? '' : formatJsonMoneyAsPerShareAmount(detail.fmv),
      preferLabelWrap: true,
    },
    {
      label: strings.txHistoryDetailSot_netWithheldPrice,
      value: formatJsonMoneyAsPerShareAmount(detail.netWithheldPrice),
      preferLabelWrap: true,
    },
    {
      label:
        detail.labelOverrideTransactionDate ||
        (isRelease
          ? strings.txHistoryDetailSot_transactionDate_bsot
          : strings.txHistoryDetailSot_transactionDate),
      value: formatJsonLocalDate(detail.transactionDate),
      preferLabelWrap: true,
    },
    {
      label: detail.labelOverrideSettlementDate || strings.txHistoryDetailSot_settlementDate,
      value: settlesAtOnce ? '' : formatJsonLocalDate(detail.settlementDate),
      preferLabelWrap: true,
    },
    {
      label: strings.txHistoryDetailSot_createdInstant,
      value: detail.historical ? '' : formatJsonInstant(detail.createdInstant),
    },
    {
      label: strings.txHistoryDetailSot_marketPriceAtEntry,
      value: detail.historical ? '' : formatJsonMoneyAsPerShareAmount(detail.marketPriceAtEntry),
      preferLabelWrap: true,
    },
    {
      label: isRelease
        ? strings.txHistoryDetailSot_locationAtTimeOfTransaction_bsot
        : strings.txHistoryDetailSot_locationAtTimeOfTransaction,
      value: detail.locationAtTimeOfTransaction,
    },
  );
};

/** What is known of an exercise or release. */
export const sotRows = (
  detail: TxHistoryDetailSot,
  allowNavToStockCertificate: boolean,
): readonly DetailRow[] => {
  // Decided once here and handed down, so that quantity, release price and market price at grant
  // disappear together. A record without its list item is treated as an ordinary one.
  const isAccruedCash = !!detail.listItem && isAccruedCashRelease(detail.listItem);
  return [
    ...certificateRows(detail, allowNavToStockCertificate),
    ...onlyGrantRows(detail, isAccruedCash),
    ...quantityRows(detail, isAccruedCash),
    ...priceAndDateRows(detail, isAccruedCash),
  ];
};

/**
 * The counterpart of onlyGrantRows: the link starts at two grants, exactly where the rows stop, so
 * a grant is not told in both places. Keep the two limits in step.
 */
const grantListLinks = (txHistoryDetailSot: TxHistoryDetailSot): readonly DetailRow[] => {
  const { grants = [] } = txHistoryDetailSot;
  return grants.length > 1
    ? [
        {
          label: strings.txHistoryDetailSot_grants,
          value: formatString(strings.txHistoryDetailSot_grantCount, grants.length),
          // The whole record goes along as a parameter, not just its grants.
          open: () => pushScreen(SCREEN_TX_HISTORY_DETAIL_SOT_GRANT_LIST, { txHistoryDetailSot }),
        },
      ]
    : [];
};

/**
 * There are three outcomes: no row unless this is a completed US ISO, a plain "None" when the
 * count is zero, and otherwise a link with the count.
 */
const dispositionListLinks = (txHistoryDetailSot: TxHistoryDetailSot): readonly DetailRow[] => {
  const { usIso, statusComplete, disqualifyingDispositions = [] } = txHistoryDetailSot;
  const count = disqualifyingDispositions.length;
  const label = strings.txHistoryDetailSot_disqualifyingDispositions;
  // This comes before the count is looked at, so dispositions in any other record are not
  // mentioned.
  if (!usIso || !statusComplete) {
    return [];
  }
  if (count === 0) {
    const value = strings.txHistoryDetailSot_disqualifyingDispositionsCountNone;
    // Without an open handler this would not be recognisable as a link, hence the explicit mark
    // that it belongs among them.
    return [{ label, value, isAmongLinks: true }];
  }
  // One disposition has a text of its own, and only larger counts are put into the pattern: 1
  // gives "1 disposition".
  return [
    {
      label,
      value:
        count === 1
          ? strings.txHistoryDetailSot_disqualifyingDispositionsCountOne
          : formatString(strings.txHistoryDetailSot_disqualifyingDispositionsCountMany, count),
      open: () =>
        pushScreen(SCREEN_TX_HISTORY_DETAIL_SOT_DISQUALIFYING_DISPOSITION_LIST, {
          txHistoryDetailSot,
        }),
    },
  ];
};

/**
 * A missing or empty form makes no link. Otherwise the HTML itself is passed to the page, which
 * needs no key to look it up.
 */
const directionFormLink = (
  label: string,
  directionFormHtml: string | undefined,
): readonly DetailRow[] =>
  directionFormHtml
    ? [
        {
          label,
          open: () => pushScreen(SCREEN_TX_HISTORY_DETAIL_DIRECTION_FORM, { directionFormHtml }),
        },
      ]
    : [];

/** What belongs to an exercise or release and has a page of its own. */
export const sotLinks = (
  detail: TxHistoryDetailSot,
  orderReferenceNumber: string | undefined,
): readonly DetailRow[] => {
  // The name of the first form depends on the second: alone it is "Direction Form", and it becomes
  // "First Direction Form" only when the other exists too. The second keeps its name in either
  // case.
  const { order, directionForm1Html, directionForm2Html } = detail;
  return [
    ...grantListLinks(detail),
    ...dispositionListLinks(detail),
    ...deliveryLinks(detail),
    ...orderLinks(order, order ? pastOrderInstruction(order) : '', { orderReferenceNumber }),
    ...directionFormLink(
      directionForm2Html
        ? strings.txHistoryDetailSot_firstDirectionForm
        : strings.txHistoryDetailSot_directionForm,
      directionForm1Html,
    ),
    ...directionFormLink(strings.txHistoryDetailSot_secondDirectionForm, directionForm2Html),
  ];
};
