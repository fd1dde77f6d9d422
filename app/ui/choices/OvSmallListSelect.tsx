/*
 * Shows choices as compact rows with a label, details and an error, and a checkmark on the
 * selected one. The selection is derived from `selectedKey` on each render, and taps travel
 * through `ChoiceTouchable` to the owner's `onChange`. Callers can restyle single elements through
 * `styleOverride`; an element without an override keeps its default.
 */
import { Fragment } from 'react';
import {
  Image,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import checkmarkIcon from '../../images/icon/checkmark.png';
import { HtmlView } from '../html/HtmlView';
import { Colors } from '../theme/colors';
import { CommonStyles, growing } from '../theme/styles';
import { tID } from '../theme/testIds';
import { FontMetrics, ovText } from '../theme/typography';
import { WholeWords } from '../theme/WholeWords';
import { ChoiceTouchable } from './ChoiceTouchable';
import type { ListSelectChoice, ListSelectProps } from './ListSelectChoice';

/**
 * The checkmark is placed absolutely, so the texts do not move when it appears. It covers 10 to 26
 * from the right edge, while the label ends at 20 + 8 = 28; keep that gap when changing either
 * padding.
 */
const styles = StyleSheet.create({
  list: growing,
  choice: {
    ...growing,
    backgroundColor: Colors.contentBackground,
    padding: 10,
    paddingLeft: 20,
    paddingRight: 20,
  },
  disabled: { backgroundColor: '#e0e0e0' },
  labelBox: { alignItems: 'flex-start', paddingRight: 8 },
  label: {
    ...ovText(FontMetrics.mediumFontSize, Colors.bodyText),
    marginBottom: 2,
    marginTop: 2,
    textAlign: 'left',
  },
  detailsBox: { alignItems: 'flex-start', paddingLeft: 16, paddingRight: 8, paddingTop: 6 },
  details: { ...ovText(FontMetrics.normalFontSize, Colors.bodyTextLight), textAlign: 'left' },
  error: { color: Colors.stockNegativeBackground },
  checkmark: {
    height: 16,
    position: 'absolute',
    right: 10,
    tintColor: Colors.lightBackgroundInteractiveColor,
    top: 13,
    width: 16,
  },
});

/** The checkmark stands beside the first line of the label, whose middle moves down as texts grow. */
const HALF_LINE = 10;

/** Each style that is given replaces the default of its element whole. */
export type SmallListSelectStyles = {
  readonly choiceContainer?: StyleProp<ViewStyle>;
  /**
   * Does not fall back to `choiceContainer`: if only that one is given, the selected row gets the
   * default look.
   */
  readonly selectedChoiceContainer?: StyleProp<ViewStyle>;
  readonly labelText?: StyleProp<TextStyle>;
  /**
   * Applies to plain details only; HTML details and error texts keep the default style.
   */
  readonly detailsText?: StyleProp<TextStyle>;
  /**
   * Must bring its own size and position, since the default's absolute placement goes with it. A
   * `marginTop` in it has no effect, because the shift for the font scale is laid over it.
   */
  readonly checkboxImage?: StyleProp<ImageStyle>;
};

type OvSmallListSelectProps = ListSelectProps & { readonly styleOverride?: SmallListSelectStyles };

const choiceStyle = (
  choice: ListSelectChoice,
  isSelected: boolean,
  { choiceContainer, selectedChoiceContainer }: SmallListSelectStyles,
) => {
  // A disabled choice ignores both container overrides, even while it is selected.
  if (choice.isDisabled) {
    return [styles.choice, styles.disabled];
  }
  return (isSelected ? selectedChoiceContainer : choiceContainer) ?? styles.choice;
};

export const OvSmallListSelect = ({
  choices,
  selectedKey,
  onChange,
  onlyShowDetailsOnSelect = false,
  errorTextStyle,
  styleOverride = {},
}: OvSmallListSelectProps) => {
  // Read through the hook so that the rows render again when the font scale changes. At a scale of
  // 1.5 the checkmark moves down by 10 * 0.5 = 5, and at 1 it stays where its style puts it.
  const { fontScale } = useWindowDimensions();
  // Draws the box if there is a text or an element, with the element below the text. The text
  // takes one of two branches, `HtmlView` for HTML and `WholeWords` for plain text. Whether
  // details show at all is decided by the caller below, from the selection.
  const renderDetails = ({ details, detailsIsHtml, detailsElement }: ListSelectChoice) =>
    (details || detailsElement) && (
      <View style={styles.detailsBox}>
        {details && detailsIsHtml ? (
          <Text style={styles.details} testID={tID('choiceDetails')}>
            <HtmlView value={details} />
          </Text>
        ) : null}
        {details && !detailsIsHtml ? (
          <WholeWords
            style={styleOverride.detailsText ?? styles.details}
            testID={tID('itemDetails')}
          >
            {details}
          </WholeWords>
        ) : null}
        {detailsElement && <View>{detailsElement}</View>}
      </View>
    );

  return (
    <View style={styles.list}>
      {choices.map(choice => {
        const { key, label, errorText } = choice;
        const isSelected = key === selectedKey;

        // Every row has the same test ID, unlike in the round list, so a test has to tell rows
        // apart by position or text.
        return (
          <Fragment key={key}>
            <ChoiceTouchable
              choice={choice}
              isSelected={isSelected}
              onChange={onChange}
              onlyShowDetailsOnSelect={onlyShowDetailsOnSelect}
              testID="listItemContainer"
            >
              <View style={choiceStyle(choice, isSelected, styleOverride)}>
                {label ? (
                  <View style={styles.labelBox}>
                    <Text
                      accessibilityLabel={label}
                      style={styleOverride.labelText ?? styles.label}
                      testID={tID('listItemLabel')}
                    >
                      {label}
                    </Text>
                  </View>
                ) : null}
                {(isSelected || !onlyShowDetailsOnSelect) && renderDetails(choice)}
                {errorText ? (
                  <View style={styles.detailsBox}>
                    <Text style={[styles.details, styles.error, errorTextStyle]}>{errorText}</Text>
                  </View>
                ) : null}
                {isSelected && (
                  <Image
                    source={checkmarkIcon}
                    style={[
                      styleOverride.checkboxImage ?? styles.checkmark,
                      { marginTop: HALF_LINE * (fontScale - 1) },
                    ]}
                    testID={tID('checkmark')}
                  />
                )}
              </View>
            </ChoiceTouchable>
            <View style={CommonStyles.listRowSeparator} />
          </Fragment>
        );
      })}
    </View>
  );
};
