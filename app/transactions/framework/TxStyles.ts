/*
 * Defines the shared look of the transaction pages as one style sheet, plus the styles for a
 * compact choice list. Text and border fragments used in several places are plain objects, spread
 * into the entries that need them; where an entry sets a property that its fragment may also have,
 * the entry's own value comes later and wins. The compact list's styles are built by a function,
 * which returns a new object at each call, so a caller who needs a stable reference has to keep
 * the result.
 */
import { StyleSheet } from 'react-native';

import { setOpacity } from '../../../packages/utility/colors';
import type { SmallListSelectStyles } from '../../ui/choices/OvSmallListSelect';
import { Colors } from '../../ui/theme/colors';
import { FontMetrics, ovFontStyle, ovText, ovTypography } from '../../ui/theme/typography';

/**
 * Only the bottom edge is drawn, so that stacked rows get one line between them and not two. The
 * width follows the screen: with two pixels to a point it is half a point, which is one pixel.
 * Header rows, info messages, grouping headers and order rows all use it, so a change here shows
 * in each of them.
 */
const hairlineBelow = {
  borderBottomColor: Colors.hairlineSeparator,
  borderBottomWidth: StyleSheet.hairlineWidth,
};

/**
 * The line height follows the spread so that it holds even if ovText brings one. Alignment is left
 * open, because simple messages are set to the left and list messages to the centre.
 */
const mediumText = { ...ovText(FontMetrics.mediumFontSize, Colors.bodyText), lineHeight: 21 };

/**
 * Has no colour of its own; the warning and info headers each add theirs. The const assertion
 * keeps 'center' as a literal type, since a plain string would not be accepted as a text
 * alignment.
 */
const bannerText = { ...ovFontStyle('bold'), fontSize: 20, textAlign: 'center' } as const;

/**
 * Used unchanged for both the caption and the number below it, so the two cannot differ without
 * being split. The bold variant carries only the font style and is meant to be laid over this one.
 */
const referenceNumberText = { ...ovTypography('Body'), textAlign: 'center' } as const;

/**
 * Ten wider than the checkbox image, which is 30, so that the label beside it starts at the same
 * place in each row and does not touch the image.
 */
const checkboxColumnWidth = 40;

/** The look that the pages of all guided transactions share, by what each style is for. */
export const TxStyles = StyleSheet.create({
  rpcLoading: { alignItems: 'center', paddingTop: 100 },

  headerRow: {
    ...hairlineBelow,
    backgroundColor: Colors.outsideBackground,
    flexDirection: 'row',
    padding: 16,
  },
  headerText: { ...ovTypography('Body'), flex: 1, textAlign: 'left' },
  headerTextEmphasis: ovFontStyle('bold'),
  infoMessage: {
    ...hairlineBelow,
    backgroundColor: Colors.infoMessageBackground,
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  infoMessageText: { ...ovTypography('Small'), textAlign: 'left' },
  smallFootnote: { paddingHorizontal: 16, paddingVertical: 8 },
  smallFootnoteText: { ...ovText(12, Colors.bodyTextLight), lineHeight: 18 },

  warningContainer: { backgroundColor: '#ffe0e0' },
  warningHeader: { padding: 16 },
  warningHeaderText: { ...bannerText, color: Colors.txFailureMessage },
  infoHeader: { backgroundColor: '#ffffe0', padding: 16 },
  infoHeaderText: { ...bannerText, color: Colors.bodyText },
  infoHeaderBorder: hairlineBelow,

  simpleMessageBlock: { paddingHorizontal: 16, paddingVertical: 8 },
  simpleMessage: { paddingVertical: 8 },
  simpleMessageText: { ...mediumText, textAlign: 'left' },
  listMessageBlock: { paddingHorizontal: 16, paddingVertical: 8 },
  listMessageText: { ...mediumText, textAlign: 'center' },

  quantityInputContainer: { backgroundColor: Colors.contentBackground, padding: 16 },
  quantityInput: { paddingTop: 12 },
  quantityInputAvailableAmount: { paddingTop: 8 },
  quantityInputAvailableAmountText: ovText(FontMetrics.normalFontSize, Colors.bodyText),
  quantityInputSimpleHeader: { paddingBottom: 8 },
  quantityInputSimpleHeaderText: ovTypography('Body'),

  largeIconImageWrapper: { alignItems: 'center', paddingBottom: 16, paddingTop: 40 },
  largeIconImageSuccess: { tintColor: Colors.txSuccessMessage },
  completeScreenHeader: { alignItems: 'center', paddingHorizontal: 16, paddingVertical: 8 },
  completeScreenHeaderText: {
    ...ovTypography('H6'),
    color: Colors.txSuccessMessage,
    textAlign: 'center',
  },
  completeScreenMessage: { alignItems: 'center', paddingHorizontal: 16, paddingVertical: 8 },
  completeScreenMessageText: { ...ovTypography('Body'), textAlign: 'center' },
  completeScreenReferenceNumberHeader: { alignItems: 'center', paddingTop: 16 },
  completeScreenReferenceNumberHeaderText: referenceNumberText,
  completeScreenReferenceNumber: { alignItems: 'center', paddingTop: 4 },
  completeScreenReferenceNumberText: referenceNumberText,
  completeScreenReferenceNumberTextBold: ovFontStyle('bold'),

  choicesContainer: { backgroundColor: Colors.contentBackground },
  choiceGroupingHeader: { ...hairlineBelow, paddingHorizontal: 16, paddingVertical: 12 },
  choiceGroupingHeaderText: {
    ...ovFontStyle('bold'),
    color: Colors.headingText,
    fontSize: FontMetrics.largeFontSize,
  },
  choiceGroupingAdditionalInfoText: { ...mediumText, marginTop: 4 },
  choiceContainer: {
    flexDirection: 'row',
    paddingLeft: 16,
    paddingRight: 16,
    paddingVertical: 12,
  },
  choiceContainerNotSelectable: { backgroundColor: '#c0c0c0' },
  choiceCheckboxContainer: { width: checkboxColumnWidth },
  choiceCheckboxImage: { height: 30, width: 30 },

  orderVerifyBlock: { backgroundColor: Colors.contentBackground },
  orderVerifyDataRow: { ...hairlineBelow, paddingHorizontal: 12, paddingVertical: 10 },
  orderVerifyDataRowText: {
    ...ovText(FontMetrics.optionsCellFontSize, Colors.bodyTextVeryDark),
    lineHeight: 22,
  },
  verifySelectedItemsBlock: { backgroundColor: Colors.contentBackground },

  csoNqBannerContainer: { padding: 16 },
  csoBannerRow: { flexDirection: 'row' },
  csoIconContainer: { marginRight: 12 },
  csoIcon: { height: 24, tintColor: Colors.csoBannerColor, width: 24 },
  csoBannerContent: { flex: 1 },
  csoBannerText: { ...ovTypography('Small'), color: Colors.csoBannerColor },
  backgroundedItemsBlock: {
    backgroundColor: Colors.outsideBackground,
    borderColor: Colors.hairlineSeparator,
    borderRadius: 8,
    borderWidth: StyleSheet.hairlineWidth,
    margin: 16,
    padding: 12,
  },

  changeOrderPhoneNumberHeader: { paddingHorizontal: 16, paddingTop: 16 },
  changeOrderPhoneNumberHeaderText: ovText(13, Colors.bodyText),
  changeOrderPhoneNumberContainer: { paddingHorizontal: 16, paddingVertical: 8 },
});

/**
 * The checkmark is positioned absolutely and takes no room in the layout, so the padding has to
 * keep the label clear of it. It sits 16 from the right edge and is 30 wide, which makes 46, and
 * the 54 here leaves a gap of 8. Change these numbers together. A selected choice spreads this
 * object and then replaces the background, so both states have the same size and the text does not
 * move on selection.
 */
const smallListChoice = {
  backgroundColor: Colors.contentBackground,
  paddingLeft: 20,
  // Leaves room for the checkmark beside a long label.
  paddingRight: 54,
  paddingVertical: 10,
} as const;

/** A compact list of a few choices. */
export const sellSharesSmallListStyle = (): SmallListSelectStyles => ({
  labelText: ovTypography('Body'),
  detailsText: ovText(FontMetrics.normalFontSize, Colors.headingText),
  checkboxImage: {
    height: 22,
    position: 'absolute',
    right: 16,
    tintColor: Colors.lightBackgroundInteractiveColor,
    top: 12,
    width: 30,
  },
  choiceContainer: smallListChoice,
  selectedChoiceContainer: {
    ...smallListChoice,
    backgroundColor: setOpacity(Colors.underlayColour, 0.2),
  },
});
