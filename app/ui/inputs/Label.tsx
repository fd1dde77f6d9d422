/*
 * Shows the caption of a field with a marker for optional fields and, when a link is given, an
 * icon button that reports its press through `onLinkPress`. The link decides the layout: without
 * one, the marker shares the wrapping row of the caption; with one, the icon takes the end of the
 * row and the marker moves below it. Nothing is kept in state, and opening the link is left to the
 * owner.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { strings } from '../../core/i18n/strings';
import { formatString } from '../../core/values/formatString';
import { isStringPresent } from '../../core/values/valueTests';
import externalLinkIcon from '../../images/icon/icon-external-link.png';
import questionIcon from '../../images/icon/icon-question.png';
import { TouchableWithoutFeedback } from '../buttons/touchables';
import { Branding, Colors } from '../theme/colors';
import { InFirstLine } from '../theme/InFirstLine';
import { ovTypography } from '../theme/typography';
import { FORM_LINK_TYPE_EXTERNAL, type FormLink } from './formLink';

const styles = StyleSheet.create({
  row: { columnGap: 8, flexDirection: 'row', flexWrap: 'wrap' },
  rowWithLink: { flexWrap: 'nowrap', justifyContent: 'space-between' },
  label: { ...ovTypography('Body'), flexShrink: 1 },
  optional: { ...ovTypography('Small'), color: Colors.cardTitle, lineHeight: 24 },
  optionalBelow: { marginBottom: 4, marginTop: -4 },
  linkIcon: { tintColor: Branding.primary.base.background },
});

type LabelProps = {
  readonly label?: string;
  readonly link?: FormLink;
  readonly onLinkPress?: () => void;
  readonly isOptional?: boolean;
};

/**
 * The row with its icon needs a label that passes `isStringPresent`. The marker of an optional
 * field with a link stands outside that condition and appears even without a label.
 */
export const Label = ({ label, link, onLinkPress, isOptional = false }: LabelProps) => {
  // Placed in one of two spots whose conditions exclude each other, so it can't appear twice.
  const optional = (
    <Text style={[styles.optional, link && styles.optionalBelow]}>
      {strings.form_schema_optional_field_label}
    </Text>
  );

  return (
    <>
      {isStringPresent(label) && (
        <View style={[styles.row, link && styles.rowWithLink]}>
          <Text style={styles.label}>{label}</Text>
          {isOptional && !link && optional}
          {link && (
            <TouchableWithoutFeedback
              accessibilityLabel={formatString(strings.general_help_for, label)}
              accessibilityRole="button"
              hitSlop={12}
              onPress={onLinkPress}
            >
              <InFirstLine of="Body">
                <Image
                  source={
                    link.linkType === FORM_LINK_TYPE_EXTERNAL ? externalLinkIcon : questionIcon
                  }
                  style={styles.linkIcon}
                />
              </InFirstLine>
            </TouchableWithoutFeedback>
          )}
        </View>
      )}
      {isOptional && link && optional}
    </>
  );
};
