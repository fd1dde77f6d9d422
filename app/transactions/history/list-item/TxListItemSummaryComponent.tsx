/*
 * Draws the detail rows of a transaction and lets a yellow layer fade out behind the status when
 * its wording changes. The texts come from getDetailRows, which also says which row may flash. The
 * hook remembers the item drawn last, compares it with the new one after each change and drives
 * one opacity value that the flashing rows share.
 */
import { useLayoutEffect, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet, Text, View } from 'react-native';

import { Colors } from '../../../ui/theme/colors';
import { CommonStyles } from '../../../ui/theme/styles';
import { tID } from '../../../ui/theme/testIds';
import { useHasEnlargedTexts } from '../../../ui/theme/useHasEnlargedTexts';
import { getTxKey, type TxListItem } from './txListItem';
import { getDetailRows } from './txListItemTexts';

const HIGHLIGHT_MS = 2000;

const styles = StyleSheet.create({
  highlight: { backgroundColor: '#ffff80' },
  failure: { color: Colors.txFailureMessage },
});

/**
 * Compares the worded rows, not the raw fields, so a refresh that brings a new object with the
 * same texts does not flash. The key must agree too, since a mounted row can be given another
 * transaction.
 */
const hasChanged = (before: TxListItem, now: TxListItem): boolean =>
  before !== now &&
  getTxKey(before) === getTxKey(now) &&
  JSON.stringify(getDetailRows(before)) !== JSON.stringify(getDetailRows(now));

/** Fades from 1 to 0 when the transaction reads otherwise than before; never for another one. */
const useChangeHighlight = (txListItem: TxListItem): Animated.Value => {
  // The initialiser makes the value once, so a running fade survives later renders.
  const [highlight] = useState(() => new Animated.Value(0));
  const drawnItem = useRef(txListItem);

  // Runs before the new texts are painted, so they appear together with the full highlight.
  useLayoutEffect(() => {
    if (hasChanged(drawnItem.current, txListItem)) {
      // Setting the value also stops a fade still under way; a second change starts again from 1.
      highlight.setValue(1);
      Animated.timing(highlight, {
        toValue: 0,
        duration: HIGHLIGHT_MS,
        easing: Easing.linear,
        useNativeDriver: true,
      }).start();
    }
    // Must come after the comparison, and also when nothing flashed, or the next change would be
    // measured against an outdated item.
    drawnItem.current = txListItem;
  }, [highlight, txListItem]);

  return highlight;
};

/** What became of the transaction. */
export const TxListItemSummaryComponent = ({ txListItem }: { readonly txListItem: TxListItem }) => {
  const highlight = useChangeHighlight(txListItem);
  const isEnlarged = useHasEnlargedTexts();

  return getDetailRows(txListItem).map(({ text, oneLine, isFailure, animateHighlight }, index) => (
    <View
      key={`detailRow_${index}`}
      style={CommonStyles.txListItemDetailRow}
      testID={tID(animateHighlight ? 'listItemDetailRowSummary' : 'listItemDetailRow')}
    >
      {animateHighlight && (
        <Animated.View
          style={[StyleSheet.absoluteFill, styles.highlight, { opacity: highlight }]}
        />
      )}
      <Text
        numberOfLines={oneLine && !isEnlarged ? 1 : undefined}
        style={[CommonStyles.txListItemDetailRowText, isFailure && styles.failure]}
      >
        {text}
      </Text>
    </View>
  ));
};
