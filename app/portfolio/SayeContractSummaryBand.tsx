/*
 * Sets a contract's summary header in a padded band with a line beneath, to part it from the page
 * that follows.
 */
import { StyleSheet, View } from 'react-native';

import { Colors } from '../ui/theme/colors';
import type { SayeContractSummary } from './sayeContractRecords';
import { SayeContractSummaryHeader } from './SayeContractSummaryHeader';

/**
 * `hairlineWidth` is the thinnest line the platform draws, so it varies with the screen's density.
 */
const styles = StyleSheet.create({
  band: {
    backgroundColor: Colors.contentBackground,
    borderBottomColor: Colors.hairlineSeparator,
    borderBottomWidth: StyleSheet.hairlineWidth,
    padding: 12,
  },
});

/** Tells at the top of a page which contract it is about. */
export const SayeContractSummaryBand = ({ summary }: { readonly summary: SayeContractSummary }) => (
  <View style={styles.band}>
    <SayeContractSummaryHeader summary={summary} />
  </View>
);
