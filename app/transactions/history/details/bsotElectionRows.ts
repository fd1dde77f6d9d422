import { strings } from '../../../core/i18n/strings';
import { formatJsonLocalDate } from '../../../core/values/formatDates';
import type { BsotElectionRead } from './detailRecords';
import { type DetailRow, filledRows } from './DetailRows';
import { grantRows, marketPriceAtGrantRows } from './grantRows';

/** What is known of the release that was elected for. */
export const bsotElectionRows = (election: BsotElectionRead): readonly DetailRow[] => [
  ...grantRows(election),
  ...marketPriceAtGrantRows(election),
  ...filledRows({
    label: election.labelOverrideTransactionDate || strings.txHistoryDetailSot_transactionDate_bsot,
    value: formatJsonLocalDate(election.eventDate),
  }),
];
