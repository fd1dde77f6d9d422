import { View } from 'react-native';

import { bandStyle } from '../components/bandStyle';
import type { SayeContractSummary } from './sayeContractRecords';
import { SayeContractSummaryHeader } from './SayeContractSummaryHeader';

/** Tells at the top of a page which contract it is about. */
export const SayeContractSummaryBand = ({ summary }: { readonly summary: SayeContractSummary }) => (
  <View style={bandStyle}>
    <SayeContractSummaryHeader summary={summary} />
  </View>
);
