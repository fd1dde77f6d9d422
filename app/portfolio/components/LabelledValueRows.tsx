/*
 * Draws labelled values as rows in the order given, with one text style for both sides.
 */
import type { StyleProp, TextStyle } from 'react-native';

import { OvKeyValueRow } from '../../ui/rows/OvKeyValueRow';

export interface LabelledValue {
  /**
   * Also the React key of the row, so labels must differ within a list.
   */
  readonly label: string;
  /**
   * When undefined, the row is still drawn with its label.
   */
  readonly value: string | undefined;
}

type LabelledValueRowsProps = {
  readonly rows: readonly LabelledValue[];
  readonly textStyle?: StyleProp<TextStyle>;
};

/** What a record says, a line for each value. */
export const LabelledValueRows = ({ rows, textStyle }: LabelledValueRowsProps) =>
  rows.map(({ label, value }) => (
    <OvKeyValueRow
      key={label}
      leftText={label}
      leftTextExtraStyle={textStyle}
      rightText={value}
      rightTextExtraStyle={textStyle}
    />
  ));
