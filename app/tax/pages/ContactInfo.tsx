/*
 * Lists the three ways to send in a paper form: fax, mail and courier. The brand picks the
 * receiver from the build settings, and each way becomes one row with a bullet.
 */
import { StyleSheet, Text, View } from 'react-native';

import { isBrand, ORVELLA } from '../../core/brand/brandIdentity';
import { taxFormReceivers } from '../../core/brand/buildSettings';
import { strings } from '../../core/i18n/strings';
import { BulletPoint } from '../../ui/rows/bulletPoints';
import { InFirstLine } from '../../ui/theme/InFirstLine';
import { ovFontStyle } from '../../ui/theme/typography';
import { taxStyles } from './TaxPage';

const styles = StyleSheet.create({
  rows: { gap: 8, marginTop: 8 },
  row: { flexDirection: 'row', gap: 12 },
  text: { ...taxStyles.text, flex: 1 },
  receiver: ovFontStyle('bold'),
});

/** Where forms go that were completed on paper. A build that names no receiver shows nothing. */
export const TaxCertificationContactInfo = () => {
  // Read at each render, so a change of brand shows with the next one.
  const receiver = isBrand(ORVELLA) ? taxFormReceivers.orvella : taxFormReceivers.otherBrands;
  // Leaves before the heading too, which would otherwise introduce an empty list.
  if (!receiver) {
    return null;
  }
  const { fax, regularMail, overnightCourier } = receiver;
  // "to" is set in bold and "way" follows in the same text, so the space or line break between
  // them has to be part of "to": "555-0100 " and "(by fax)" give "555-0100 (by fax)".
  const ways = [
    { to: `${fax} `, way: strings.tax_certification_contact_by_fax },
    {
      to: `${regularMail.recipient}\n`,
      way: `${regularMail.address}\n${strings.tax_certification_contact_by_mail}`,
    },
    {
      to: `${overnightCourier.recipient}\n`,
      way: `${overnightCourier.address}\n${strings.tax_certification_contact_by_courier}`,
    },
  ];

  return (
    <View>
      <Text style={taxStyles.text}>{strings.tax_certification_contact_mail_or_fax}</Text>
      <View style={styles.rows}>
        {ways.map(({ to, way }) => (
          <View key={way} style={styles.row}>
            <InFirstLine of="Body">
              <BulletPoint />
            </InFirstLine>
            <Text style={styles.text}>
              <Text style={styles.receiver}>{to}</Text>
              {way}
            </Text>
          </View>
        ))}
      </View>
    </View>
  );
};
