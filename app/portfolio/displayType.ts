import type { PtpSummaryConfigType } from './portfolioRecords';

/** Whether amounts are shown as money or as numbers of shares. */
export type DisplayType = 'VALUE' | 'QUANTITY';

/** What the participant chose to see; it outlives a refresh, which takes the view away for a moment. */
export interface DisplayTypeChoice {
  readonly chosenDisplayType: DisplayType | undefined;
  readonly chooseDisplayType: (displayType: DisplayType) => void;
}

/** What a view shows before the participant chooses. */
export const getInitialDisplayType = (
  ptpSummaryConfigType: PtpSummaryConfigType | undefined,
): DisplayType =>
  ptpSummaryConfigType === 'QUANTITY_ONLY' || ptpSummaryConfigType === 'QUANTITY_VALUE'
    ? 'QUANTITY'
    : 'VALUE';
