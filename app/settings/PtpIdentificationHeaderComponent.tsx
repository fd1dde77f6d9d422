import { StyleSheet, Text, View } from 'react-native';

import { strings } from '../core/i18n/strings';
import { selectPtp } from '../core/session/ptpSlice';
import { useAppSelector } from '../core/store/hooks';
import { formatStringWithElements } from '../ui/theme/styledTemplates';
import { Colors } from '../ui/theme/colors';
import { tID } from '../ui/theme/testIds';
import { ovFontStyle, ovTypography } from '../ui/theme/typography';

const styles = StyleSheet.create({
  block: {
    padding: 12,
    backgroundColor: Colors.contentBackground,
    borderBottomColor: Colors.hairlineSeparator,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  name: { ...ovTypography('Body'), ...ovFontStyle('bold') },
  company: { ...ovTypography('Small'), color: Colors.paragraphSubTextColour },
  accountNumber: ovTypography('Small'),
  emphasis: ovFontStyle('bold'),
});

/** Whose settings these are. */
export const PtpIdentificationHeaderComponent = () => {
  const { formattedName, companyName, formattedAccountNumber } = useAppSelector(selectPtp);

  return (
    <View style={styles.block} testID={tID('ptpIdHeader')}>
      {formattedName !== '' && <Text style={styles.name}>{formattedName}</Text>}
      {companyName !== '' && <Text style={styles.company}>{companyName}</Text>}
      {formattedAccountNumber !== '' && (
        <Text style={styles.accountNumber}>
          {formatStringWithElements(
            strings.settingsScreen_yourAccountNumber,
            <Text key="accountNumber" style={styles.emphasis}>
              {formattedAccountNumber}
            </Text>,
          )}
        </Text>
      )}
    </View>
  );
};
