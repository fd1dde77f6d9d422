/*
 * Shows choices as rows with a label, optional details, an error and a round mark at the right.
 * The marked row is worked out from `selectedKey` on every render; nothing is remembered here. A
 * tap goes through `ChoiceTouchable` to `onChange`, and the mark moves when the owner passes the
 * new key back. The rows come back as a bare array without a view around them, so the parent
 * decides how they are laid out.
 */
import { Fragment } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import filledCircleIcon from '../../images/icon/circleCheckmark.png';
import emptyCircleIcon from '../../images/icon/circleOutline.png';
import { HtmlView } from '../html/HtmlView';
import { Colors } from '../theme/colors';
import { CommonStyles, uncut } from '../theme/styles';
import { tID } from '../theme/testIds';
import { FontMetrics, ovFontStyle, ovText, ovTypography } from '../theme/typography';
import { WholeWords } from '../theme/WholeWords';
import { ChoiceTouchable } from './ChoiceTouchable';
import type { ListSelectProps } from './ListSelectChoice';

/**
 * `circleBox` has a fixed width of 40, the circle's 30 and a right padding of 10. The texts take
 * the rest, so their width is the same with and without a circle.
 */
const styles = StyleSheet.create({
  choice: { flexDirection: 'row', justifyContent: 'space-between' },
  disabledChoice: { backgroundColor: Colors.touchableUnderlayColor },
  texts: { flex: 1 },
  labelBox: {
    alignItems: 'flex-start',
    flexGrow: 1,
    paddingLeft: 20,
    paddingRight: 20,
    paddingTop: 10,
  },
  label: {
    ...ovText(FontMetrics.mediumFontSize, Colors.bodyText),
    marginTop: 2,
    textAlign: 'left',
  },
  selectedLabel: { ...ovFontStyle('bold'), color: Colors.bodyTextVeryDark },
  description: { flexGrow: 1, padding: 14, paddingTop: 7 },
  detailsBox: {
    justifyContent: 'space-between',
    marginRight: 10,
    paddingLeft: 16,
    paddingRight: 8,
    paddingTop: 2,
  },
  details: {
    ...ovTypography('Small'),
    ...uncut,
    color: Colors.bodyTextLight,
    lineHeight: 14,
    textAlign: 'left',
  },
  selectedDetails: { color: Colors.bodyTextVeryDark },
  disabledText: { color: Colors.bodyTextDarkGray },
  error: { color: Colors.stockNegativeBackground },
  // Its room is kept where a disabled choice shows no circle.
  circleBox: { flexDirection: 'row', alignItems: 'center', paddingRight: 10, width: 40 },
  filledCircle: { height: 30, tintColor: Colors.lightBackgroundInteractiveColor, width: 30 },
  emptyCircle: { height: 30, tintColor: Colors.messageSectionHeaderText, width: 30 },
});

/**
 * Selection is tested before the disabled state, so a choice that is both still shows its filled
 * circle. Only a disabled choice that is not selected shows none.
 */
const renderCircle = (isSelected: boolean, isDisabled: boolean) => {
  if (isSelected) {
    return (
      <Image
        source={filledCircleIcon}
        style={styles.filledCircle}
        testID={tID('choiceCheckboxChecked')}
      />
    );
  }
  return isDisabled ? null : (
    <Image
      source={emptyCircleIcon}
      style={styles.emptyCircle}
      testID={tID('choiceCheckboxUnchecked')}
    />
  );
};

/**
 * Keys should be unique within `choices`: they serve as React keys, and two rows with the same key
 * would both be marked.
 */
export const OvRoundCheckboxListSelect = ({
  choices,
  selectedKey,
  onChange,
  onlyShowDetailsOnSelect = false,
  errorTextStyle,
}: ListSelectProps) =>
  choices.map(choice => {
    const { key, label, details, detailsIsHtml, detailsElement, errorText } = choice;
    const isDisabled = choice.isDisabled ?? false;
    // Keys are strings, so a `selectedKey` of null or undefined marks no row.
    const isSelected = key === selectedKey;
    // Later entries win, so a row that is both selected and disabled has its details in the
    // disabled colour. The error text starts from this same list, then adds the error colour and
    // last the caller's `errorTextStyle`.
    const detailsStyle = [
      styles.details,
      isSelected && styles.selectedDetails,
      isDisabled && styles.disabledText,
    ];
    // With `onlyShowDetailsOnSelect` and rows A and B, a `selectedKey` of A shows the details of A
    // alone; without it both show theirs. The error text does not depend on this and stays visible
    // on rows that are not selected.
    const showsDetails = isSelected || !onlyShowDetailsOnSelect;

    // `ChoiceTouchable` gets the same `onlyShowDetailsOnSelect` as the rows, since it uses it to
    // animate the layout change when details open and close. The separator stands outside the
    // touchable, so it is not part of the pressed area, and it follows the last row too.
    return (
      <Fragment key={key}>
        <ChoiceTouchable
          choice={choice}
          isSelected={isSelected}
          onChange={onChange}
          onlyShowDetailsOnSelect={onlyShowDetailsOnSelect}
          testID={`choice-${key}`}
        >
          <View
            style={[styles.choice, isDisabled && styles.disabledChoice]}
            testID={tID('choiceDeliveryMethod')}
          >
            <View style={styles.texts} testID={tID('elementBlockLeft')}>
              {label ? (
                <View style={styles.labelBox}>
                  <WholeWords
                    accessibilityLabel={label}
                    style={[
                      styles.label,
                      isSelected && styles.selectedLabel,
                      isDisabled && styles.disabledText,
                    ]}
                    testID={tID('choiceLabel')}
                  >
                    {label}
                  </WholeWords>
                </View>
              ) : null}
              <View style={styles.description} testID={tID('elementBlockDescription')}>
                {showsDetails && (details || detailsElement) ? (
                  <View style={styles.detailsBox} testID={tID('choiceDetails')}>
                    {details ? (
                      <Text style={detailsStyle} testID={tID('choiceDetails')}>
                        {detailsIsHtml ? <HtmlView value={details} /> : details}
                      </Text>
                    ) : null}
                    {detailsElement && <View testID={tID('choiceDetails')}>{detailsElement}</View>}
                  </View>
                ) : null}
                {errorText ? (
                  <View style={styles.detailsBox}>
                    <Text
                      style={[detailsStyle, styles.error, errorTextStyle]}
                      testID={tID(`choiceError-${key}`)}
                    >
                      {errorText}
                    </Text>
                  </View>
                ) : null}
              </View>
            </View>
            <View style={styles.circleBox} testID={tID('elementBlockRadioButton')}>
              {renderCircle(isSelected, isDisabled)}
            </View>
          </View>
        </ChoiceTouchable>
        <View style={CommonStyles.listRowSeparator} />
      </Fragment>
    );
  });
