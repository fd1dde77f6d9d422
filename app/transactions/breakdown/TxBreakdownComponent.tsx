/*
 * Draws a transaction's blocks one under the other, then the footnotes in a box of their own. A
 * row gets its texts from the functions of breakdownTexts and decides here only how they stand:
 * label and value side by side, notes on an amount due or a fraction of a share below. The block
 * is handed down to its rows because it sets the digits of their numbers, and the whole breakdown
 * because it holds the switch for amounts due.
 */
import { Fragment } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { log } from '../../core/log';
import { BULLET_POINT } from '../../core/values/texts';
import { isPopulatedArray, type Maybe } from '../../core/values/valueTests';
import { KeyValueStyles } from '../../ui/rows/KeyValueStyles';
import { Colors } from '../../ui/theme/colors';
import { CommonStyles } from '../../ui/theme/styles';
import { tID } from '../../ui/theme/testIds';
import { FontMetrics, ovFontStyle, ovText } from '../../ui/theme/typography';
import { useHasEnlargedTexts } from '../../ui/theme/useHasEnlargedTexts';
import { BreakdownHeading } from './BreakdownHeading';
import type {
  TxBreakdown,
  TxBreakdownBlock,
  TxBreakdownFootnote,
  TxBreakdownRow,
} from './breakdownRecords';
import {
  amountDueText,
  breakdownLabel,
  breakdownValue,
  fractionalShareText,
} from './breakdownTexts';

/** Those of key-value rows, so that all figures of a page stand in one column. */
const INSET = { left: 12, right: 10 };

/**
 * Base of label, value and note. Each spreads it first, so that the colour or size written after
 * it wins.
 */
const text = ovText(FontMetrics.optionsCellFontSize);
/**
 * Spread into both the symbol and the text of a footnote, so that the two share a line height and
 * stay level.
 */
const footnote = { ...ovText(FontMetrics.footnoteFontSize, Colors.bodyTextLight), lineHeight: 18 };

/**
 * `strong` comes last where it is used and also undoes something: its empty `fontVariant` takes
 * the tabular figures of `value` away again.
 */
const styles = StyleSheet.create({
  rows: { paddingVertical: 4 },
  line: {
    backgroundColor: Colors.outsideHeadingTextColor,
    height: StyleSheet.hairlineWidth,
    marginLeft: INSET.left,
    marginRight: INSET.right,
    marginVertical: 4,
  },
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingLeft: INSET.left,
    paddingRight: INSET.right,
    paddingVertical: 6,
  },
  label: {
    ...text,
    color: Colors.bodyTextVeryDark,
    flexBasis: 0,
    flexGrow: 1,
    flexShrink: 1,
    paddingRight: 8,
  },
  // An amount that has no room beside its label stands below it. Phones measure the label only without
  // `flex`, and where both can shrink.
  enlarged: { flexWrap: 'wrap' },
  enlargedLabel: { flexBasis: 'auto' },
  value: {
    ...text,
    color: Colors.bodyTextLight,
    fontVariant: ['tabular-nums'],
    marginLeft: 'auto',
    maxWidth: '70%',
    textAlign: 'right',
  },
  enlargedValue: { flexShrink: 1, maxWidth: '100%' },
  strong: { ...ovFontStyle('bold'), color: Colors.bodyText, fontVariant: [] },
  note: {
    ...text,
    color: Colors.bodyTextLight,
    fontSize: FontMetrics.normalFontSize,
    paddingBottom: 6,
    paddingLeft: INSET.left,
    paddingRight: INSET.right,
  },
  rightNote: { textAlign: 'right' },
  footnotes: { paddingLeft: INSET.left, paddingRight: INSET.right, paddingVertical: 8 },
  footnoteLine: { flexDirection: 'row', paddingVertical: 2 },
  footnote,
  shortSymbol: { width: 10 },
  footnoteText: { ...footnote, flex: 1 },
});

type BreakdownRowProps = {
  readonly row: TxBreakdownRow;
  readonly block: TxBreakdownBlock;
  readonly txBreakdown: TxBreakdown;
};

const BreakdownRow = ({ row, block, txBreakdown }: BreakdownRowProps) => {
  // Stands above the early returns because React needs the same hooks in the same order on each
  // render.
  const isEnlarged = useHasEnlargedTexts();
  if (row.rowType === 'LINE') {
    return <View style={styles.line} />;
  }
  // `rowType` is a plain string, so a type unknown here can arrive. It is logged and skipped, and
  // the other rows of the block are still drawn.
  if (row.rowType !== 'DATA') {
    log(`Unknown row type: ${row.rowType}`);
    return null;
  }
  // Both texts are empty when there is nothing to tell, and the checks against '' below then leave
  // out the whole line with its padding. With a value of 90 USD and 100 USD due, "($100.00 Due)"
  // stands below the row if `showAmountDue` is set.
  const amountDue = amountDueText(row, txBreakdown);
  const fractionalShare = fractionalShareText(row.detailedBreakdown);

  return (
    <>
      <View style={[styles.row, isEnlarged && styles.enlarged]}>
        <Text
          style={[styles.label, isEnlarged && styles.enlargedLabel]}
          testID={tID('breakdownLabel')}
        >
          {breakdownLabel(row)}
        </Text>
        <Text
          style={[
            styles.value,
            isEnlarged && styles.enlargedValue,
            row.strongStyle && styles.strong,
          ]}
          testID={tID('breakDownAmount')}
        >
          {breakdownValue(row, block)}
        </Text>
      </View>
      {amountDue !== '' && <Text style={styles.note}>{amountDue}</Text>}
      {fractionalShare !== '' && (
        <Text style={[styles.note, styles.rightNote]}>{fractionalShare}</Text>
      )}
    </>
  );
};

const Footnote = ({ symbol, text: content, strongStyle }: TxBreakdownFootnote) => {
  // `||` also replaces an empty symbol. A symbol of one character gets a fixed width, so that
  // texts below each other start at the same place, while a longer one such as "(1)" takes the
  // room it needs.
  const shownSymbol = symbol || BULLET_POINT;
  return (
    <View style={styles.footnoteLine}>
      <Text
        style={[styles.footnote, shownSymbol.length === 1 && styles.shortSymbol]}
        testID={tID('footnoteBulletpoint')}
      >
        {`${shownSymbol} `}
      </Text>
      <Text
        style={[styles.footnoteText, strongStyle && styles.strong]}
        testID={tID('footnoteText')}
      >
        {content}
      </Text>
    </View>
  );
};

/** What a transaction pays and costs, line by line. */
export const TxBreakdownComponent = ({
  txBreakdown,
}: {
  /**
   * Without a breakdown the container stays empty. A missing or empty `headerText` yields null,
   * since `&&` would leave an empty string outside a Text, where React Native allows no strings.
   */
  readonly txBreakdown: Maybe<TxBreakdown>;
}) => (
  <View style={CommonStyles.contentContainer}>
    {txBreakdown?.blocks?.map((block, blockIndex) => (
      <Fragment key={blockIndex}>
        {block.headerText ? <BreakdownHeading text={block.headerText} /> : null}
        {isPopulatedArray(block.rows) && (
          <View style={[styles.rows, KeyValueStyles.bordered]}>
            {block.rows.map((row, rowIndex) => (
              <BreakdownRow block={block} key={rowIndex} row={row} txBreakdown={txBreakdown} />
            ))}
          </View>
        )}
      </Fragment>
    ))}
    {isPopulatedArray(txBreakdown?.footnotes) && (
      <View style={[styles.footnotes, KeyValueStyles.bordered]}>
        {txBreakdown.footnotes.map((note, index) => (
          <Footnote key={index} {...note} />
        ))}
      </View>
    )}
  </View>
);
