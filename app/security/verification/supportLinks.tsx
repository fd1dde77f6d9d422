import { Image, StyleSheet, Text } from 'react-native';

import { isBrand, ZALBROOK } from '../../core/brand/brandIdentity';
import { CONTACT_US, getBrandURL } from '../../core/brand/brandLinks';
import {
  NORTH_AMERICA_TOLL_FREE_PHONE_NUMBER,
  ZALBROOK_US_TOLL_FREE_PHONE_NUMBER,
} from '../../core/brand/buildSettings';
import { createPhoneCallLink } from '../../core/device/phoneCall';
import { strings } from '../../core/i18n/strings';
import externalBrowserIcon from '../../images/icon/external_browser_arrow_shape.png';
import { formatStringWithElements } from '../../ui/theme/styledTemplates';
import { openLink } from '../../ui/html/openLink';
import { Branding } from '../../ui/theme/colors';
import { verificationStyles } from './VerificationPage';

const styles = StyleSheet.create({
  link: { textDecorationLine: 'underline' },
  icon: { height: 16, tintColor: Branding.primary.base.background, width: 16 },
});

const NON_BREAKING_HYPHEN = '\u2011';

const SupportPhoneLink = () => {
  const phoneNumber = isBrand(ZALBROOK)
    ? ZALBROOK_US_TOLL_FREE_PHONE_NUMBER
    : NORTH_AMERICA_TOLL_FREE_PHONE_NUMBER;

  return (
    <Text
      accessibilityRole="link"
      onPress={() => createPhoneCallLink(phoneNumber)}
      style={styles.link}
    >
      {phoneNumber.replaceAll('-', NON_BREAKING_HYPHEN)}
    </Text>
  );
};

const InternationalNumbersLink = () => (
  <Text accessibilityRole="link" onPress={() => openLink(getBrandURL(CONTACT_US))}>
    <Text style={styles.link}>{strings.idp_give_us_a_call_international_numbers}</Text>{' '}
    <Image source={externalBrowserIcon} style={styles.icon} />
    {'\u00a0'}
    {strings.idp_give_us_a_call_body_period}
  </Text>
);

/** Tells whom to call: {0} of the template is the number, {1} leads to those of other countries. */
export const SupportMessage = ({ template }: { readonly template: string }) => (
  <Text style={verificationStyles.paragraph}>
    {formatStringWithElements(template, <SupportPhoneLink />, <InternationalNumbersLink />)}
  </Text>
);
