/*
 * Draws the card of one linked account: a title, an optional subtitle, up to two values and, if
 * locked, an icon and a note. The text is built once as `content`, then placed in the card either
 * bare or inside the disclosure indicator. Nothing here handles a tap; the flags only change how
 * the card looks.
 */
import { Image, StyleSheet, Text, View } from 'react-native';

import { isBrand, ZALBROOK } from '../../core/brand/brandIdentity';
import { asLabel } from '../../core/i18n/joining';
import { strings } from '../../core/i18n/strings';
import type { LoginResultPtp } from '../../core/session/loginResult';
import { formatJsonMoney } from '../../core/values/formatNumbers';
import type { JsonMoney } from '../../core/values/money';
import lockIcon from '../../images/icon/icon-lock.png';
import { OvDisclosureIndicatorAppender } from '../../ui/rows/OvDisclosureIndicatorAppender';
import { Colors } from '../../ui/theme/colors';
import { tID } from '../../ui/theme/testIds';
import { ovFontStyle, ovTypography } from '../../ui/theme/typography';
import type { LinkedPortfolioSummaryAccount } from './linkedAccountApi';

/**
 * `closedCard` sets only the background and has to come after `card` in the style array, because
 * the later entry wins.
 */
const styles = StyleSheet.create({
  card: {
    padding: 16,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Colors.lightButtonBorderColor,
    backgroundColor: Colors.lightButtonFillColor,
  },
  closedCard: { backgroundColor: Colors.lightButtonDisabledFillColor },
  titleRow: { flexDirection: 'row', alignItems: 'center' },
  title: { ...ovTypography('Body'), ...ovFontStyle('bold'), flex: 1 },
  lock: { width: 20, height: 20, marginLeft: 8 },
  subtitle: ovTypography('Small'),
  value: { ...ovTypography('Small'), color: Colors.paragraphSubTextColour },
  lockedNote: { ...ovTypography('Small'), ...ovFontStyle('italic') },
});

const LOCK_COLOR = '#5b6f73';

interface ValueLineProps {
  readonly label: string;
  readonly value: JsonMoney;
  readonly testID: string;
}

/**
 * Label and amount are joined into one string, so they wrap together as one text and are found
 * under one test id.
 */
const ValueLine = ({ label, value, testID }: ValueLineProps) => (
  <Text style={styles.value} testID={tID(testID)}>
    {asLabel(label) + formatJsonMoney(value)}
  </Text>
);

/**
 * Only the login result is required. Without an account the card still shows its names, just no
 * values.
 */
interface LinkedPortfolioSummaryAccountComponentProps {
  readonly loginResultPtp: LoginResultPtp;
  readonly linkedPortfolioSummaryAccount?: LinkedPortfolioSummaryAccount;
  readonly disabled?: boolean;
  readonly accountIsLocked?: boolean;
  readonly inProgress?: boolean;
}

export const LinkedPortfolioSummaryAccountComponent = ({
  loginResultPtp: { companyName, formattedName },
  linkedPortfolioSummaryAccount: account,
  disabled = false,
  accountIsLocked = false,
  inProgress = false,
}: LinkedPortfolioSummaryAccountComponentProps) => {
  // For this brand the company's name is the title, and the subtitle is left out because it would
  // repeat it. Other brands show the person's name, with the company below.
  const isNamedByCompany = isBrand(ZALBROOK);
  // Values count only if the account allows access by the app. Otherwise this is undefined, and
  // both value lines drop out through `values?.` even if the account carries amounts.
  const values = account?.isMobileAppAccessAvailable ? account : undefined;

  // A locked title is held to one line, with the icon beside it, and has its own test id; an
  // unlocked one may wrap freely.
  const content = (
    <>
      <View style={styles.titleRow}>
        <Text
          numberOfLines={accountIsLocked ? 1 : undefined}
          style={styles.title}
          testID={tID(accountIsLocked ? 'linkedAccount-lockedTitle' : 'linkedAccountTitle')}
        >
          {isNamedByCompany ? companyName : formattedName}
        </Text>
        {accountIsLocked && (
          <Image
            source={lockIcon}
            style={styles.lock}
            testID={tID('linkedAccount-lockedIcon')}
            tintColor={LOCK_COLOR}
          />
        )}
      </View>
      {!isNamedByCompany && (
        <Text style={styles.subtitle} testID={tID('linkedAccountSubtitle')}>
          {companyName}
        </Text>
      )}
      {values?.totalValue && (
        <ValueLine
          label={strings.portfolio_totalValue}
          testID="linkedAccountTotalValue"
          value={values.totalValue}
        />
      )}
      {values?.availableValue && (
        <ValueLine
          label={strings.portfolio_availableValue}
          testID="linkedAccountAvailableValue"
          value={values.availableValue}
        />
      )}
      {accountIsLocked && (
        <Text style={styles.lockedNote} testID={tID('linkedAccount-lockedDisclaimer')}>
          {strings.linkedPortfolioSummary_lockedAccount}
        </Text>
      )}
    </>
  );

  // The card looks closed when it is disabled or locked, but the indicator follows a different
  // rule. A locked account never gets one. A disabled account gets one only while in progress:
  // with `disabled` and `inProgress` both true and no lock, the test is `false || (true &&
  // false)`, so the grey card still shows its progress. An account that is neither locked nor
  // disabled has the indicator in either case.
  return (
    <View style={[styles.card, (disabled || accountIsLocked) && styles.closedCard]}>
      {accountIsLocked || (disabled && !inProgress) ? (
        content
      ) : (
        <OvDisclosureIndicatorAppender showInProgress={inProgress}>
          {content}
        </OvDisclosureIndicatorAppender>
      )}
    </View>
  );
};
