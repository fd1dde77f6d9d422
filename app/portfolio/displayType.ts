import type { PtpSummaryConfigType } from './portfolioRecords';

/** Whether amounts are shown as money or as numbers of shares. */
export type DisplayType = 'VALUE' | 'QUANTITY';

/** What a view shows before the participant chooses. */
export const getInitialDisplayType = (
  ptpSummaryConfigType: PtpSummaryConfigType | undefined,
): DisplayType =>
  ptpSummaryConfigType === 'QUANTITY_ONLY' || ptpSummaryConfigType === 'QUANTITY_VALUE'
    ? 'QUANTITY'
    : 'VALUE';
