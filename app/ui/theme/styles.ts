import { StyleSheet } from 'react-native';
import { Colors } from './colors';
import { FontMetrics, ovText, ovTypography } from './typography';

const { hairlineWidth } = StyleSheet;

/**
 * Takes the room that is left, as `flex: 1` does, but is as high as its content where none is left over.
 * `flex: 1` has no height of its own there: on phones, though not in a browser, its content vanishes.
 */
export const growing = { flexGrow: 1, flexShrink: 1 } as const;

/**
 * For texts whose lines are no higher than their letters: a phone cuts what hangs out of the box, as the tail
 * of a "g" or an accent. So the box is larger, but takes no more room. Eight points are whole pixels on nearly
 * every Android; with a fraction of one, it would cut before the padding.
 */
export const uncut = { marginVertical: -8, paddingVertical: 8 } as const;

/** Containers, separators and texts that screens of every feature share. */
export const CommonStyles = StyleSheet.create({
  flexContainer: { flex: 1 },
  basicContainer: { flex: 1, backgroundColor: Colors.contentBackground },
  basicGreyContainer: { flex: 1, backgroundColor: Colors.outsideBackground },
  keyboardSpacer: { backgroundColor: Colors.outsideBackground },
  outsideContainer: { flex: 1, backgroundColor: Colors.outsideBackground },
  outsideContainerInModal: { flex: 1, backgroundColor: Colors.outsideBackground },
  insideContainerWithBottomPad: {
    flex: 1,
    paddingBottom: 36,
    backgroundColor: Colors.outsideBackground,
  },
  contentContainer: { backgroundColor: Colors.contentBackground },
  dashboardCardTitleContainer: { paddingTop: 12, paddingHorizontal: 16 },
  listRowSeparator: { height: hairlineWidth, backgroundColor: Colors.hairlineSeparator },
  listRowSeparatorHide: { opacity: 0 },
  listRowMoreItemsButton: { fontSize: FontMetrics.mediumFontSize },
  pageHeaderInfoMessage: {
    padding: 10,
    borderTopWidth: hairlineWidth,
    borderBottomWidth: hairlineWidth,
    borderColor: Colors.hairlineSeparator,
    backgroundColor: Colors.tabBarBackground,
  },
  pageHeaderInfoMessageTextLeft: {
    ...ovText(FontMetrics.mediumFontSize, Colors.bodyText),
    alignItems: 'flex-start',
  },
  boxWithShadow: {
    borderWidth: hairlineWidth,
    borderColor: Colors.hairlineSeparator,
    shadowColor: Colors.bodyTextLight,
    shadowOffset: { width: 0, height: 5 },
    shadowRadius: 5,
    shadowOpacity: 1,
    elevation: 10,
  },
  emptyScreenMessage: { padding: 16, marginTop: 80 },
  emptyScreenMessageText: {
    ...ovText(FontMetrics.largeFontSize, Colors.bodyText),
    lineHeight: FontMetrics.largeFontSize,
    textAlign: 'center',
  },
  outerScrollViewWithStaticButtonsContainer: {
    flex: 1,
    backgroundColor: Colors.contentBackground,
  },
  outerScrollViewWithStaticButtonsTopScrollableSection: { flex: 1 },
  txListItemContainer: {
    padding: 12,
    paddingRight: 8,
    backgroundColor: Colors.contentBackground,
  },
  txListItemCancelledContainer: { backgroundColor: Colors.outsideBackground },
  txListItemUnsuppportedContainer: { paddingRight: 32 },
  txListItemDetailRow: { paddingVertical: 1 },
  txListItemDetailRowText: {
    ...ovText(FontMetrics.normalFontSize, Colors.bodyText),
    lineHeight: 18,
  },
});

/** Form and workflow screens. */
export const FormStyles = StyleSheet.create({
  bodyLabel: ovTypography('Body'),
  flexibleBodyLabel: { flex: 1, ...ovTypography('Body') },
  header: { ...ovTypography('H5'), marginTop: 8, marginBottom: 24 },
  footer: {
    padding: 16,
    backgroundColor: Colors.contentBackground,
  },
  footerShadow: {
    shadowColor: 'black',
    shadowRadius: 4,
    shadowOffset: { width: 0, height: 0 },
    shadowOpacity: 0.2,
    elevation: 8,
  },
});
