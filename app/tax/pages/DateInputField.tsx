/*
 * Draws three number boxes for month, day and year and reports each change as a whole TypedDate.
 * The parent owns the typed text; kept here are only the handles of the boxes, for moving the
 * focus, and whether the year was once filled.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { getFontScale } from '../../core/device/device';
import { strings } from '../../core/i18n/strings';
import { ErrorMessage } from '../../ui/inputs/ErrorMessage';
import {
  FORM_FIELD_INPUT_TYPE_INTEGER,
  InputField,
  type InputFieldHandle,
} from '../../ui/inputs/InputField';
import { FontMetrics } from '../../ui/theme/typography';
import { widestWord } from '../../ui/theme/wordWidth';
import {
  partAfterTyping,
  partBefore,
  readTypedDate,
  type DatePart,
  type TypedDate,
} from './typedDate';

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  part: { flexGrow: 1, flexShrink: 1 },
  centred: { textAlign: 'center' },
});

const BOX_PADDING = 26;

/** For the name of the part above the box, and what stands in it; figures are no wider than its letters. */
const widthFor = (label: string, placeholder: string): number => {
  // Follows the font size set on the device. Where the widths no longer fit side by side, the row
  // wraps.
  const fontSize = FontMetrics.largeFontSize * getFontScale();
  return Math.max(widestWord(label, fontSize), widestWord(placeholder, fontSize) + BOX_PADDING);
};

interface DateInputFieldProps {
  readonly typed: TypedDate;
  readonly isEditable: boolean;
  readonly onChange: (typed: TypedDate) => void;
}

/** A date far back, typed in three parts; the focus moves on by itself. */
export const DateInputField = ({ typed, isEditable, onChange }: DateInputFieldProps) => {
  const fields = useRef<Partial<Record<DatePart, InputFieldHandle>>>({});
  const [wasComplete, setWasComplete] = useState(false);
  // No error shows while the date is first being typed. Once the year has had four figures the
  // flag stays set, so later corrections are judged at every key.
  const isWrong = wasComplete && readTypedDate(typed) === undefined;

  const moveTo = (part: DatePart | undefined) => part && fields.current[part]?.onFocus();

  const change = (part: DatePart, text: string) => {
    // The other two parts are copied along, since the parent gets the whole date.
    onChange({ ...typed, [part]: text });
    moveTo(partAfterTyping(part, text));
    if (part === 'year' && text.length === 4) {
      setWasComplete(true);
    }
  };

  const field = (part: DatePart, label: string, placeholder: string) => (
    <InputField
      contextMenuHidden
      editable={isEditable}
      getRef={handle => {
        // Kept in a ref, as storing a handle needs no new render.
        fields.current[part] = handle;
      }}
      innerInputStyle={styles.centred}
      inputFieldType={FORM_FIELD_INPUT_TYPE_INTEGER}
      label={label}
      maxLength={placeholder.length}
      onChangeText={text => change(part, text)}
      onKeyPress={({ nativeEvent }) => {
        // Deleting the last figure keeps the focus; only another Backspace, in the box now empty,
        // goes back to the part before.
        if (nativeEvent.key === 'Backspace' && typed[part] === '') {
          moveTo(partBefore(part));
        }
      }}
      outerStyle={[styles.part, { flexBasis: widthFor(label, placeholder) }]}
      placeholder={placeholder}
      submitBehavior="submit"
      testID={`${part}InputField`}
      value={typed[part]}
    />
  );

  return (
    <View>
      <View style={styles.row}>
        {field('month', strings.general_month, 'MM')}
        {field('day', strings.general_day, 'DD')}
        {field('year', strings.general_year, 'YYYY')}
      </View>
      <ErrorMessage message={isWrong ? strings.tax_certification_error_invalid_date : undefined} />
    </View>
  );
};
