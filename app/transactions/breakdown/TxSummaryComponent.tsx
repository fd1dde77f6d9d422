/*
 * Draws the pie chart of a transaction's summary with a separator below it.
 */
import { useWindowDimensions, View } from 'react-native';

import type { Maybe } from '../../core/values/valueTests';
import { ListRowSeparator } from '../../ui/rows/ListRowSeparator';
import { CommonStyles } from '../../ui/theme/styles';
import type { TxSummary } from './breakdownRecords';
import { SimplePieChart } from './SimplePieChart';
import { type SummaryChoice, summarySlices } from './summarySlices';

type TxSummaryComponentProps = SummaryChoice & { readonly summary: Maybe<TxSummary> };

/** The chart of a transaction, where there is something to be seen. */
export const TxSummaryComponent = ({ summary, ...choice }: TxSummaryComponentProps) => {
  // Follows the window, so a rotated phone draws the chart anew in its new width.
  const { width } = useWindowDimensions();
  const slices = summarySlices(summary, choice);

  // The separator belongs to the chart: without slices neither is drawn, and no stray line
  // remains.
  return slices.length === 0 ? null : (
    <>
      <View style={CommonStyles.contentContainer}>
        <SimplePieChart containerWidth={width} slices={slices} />
      </View>
      <ListRowSeparator />
    </>
  );
};
