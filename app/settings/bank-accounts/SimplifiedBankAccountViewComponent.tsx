/*
 * Draws one account as a card that can be pressed, with its bank or currency, its masked number
 * and its payment methods. Every part is optional and is left out when the service sent nothing
 * for it. The card keeps no state: the press goes to the caller, and the test ids are built from
 * the paymentInstructionId so that cards in a list can be told apart.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { setOpacity } from '../../../packages/utility/colors';
import { getCurrencyDescription } from '../../core/i18n/codeTexts';
import { strings } from '../../core/i18n/strings';
import { getFirstValidString } from '../../core/values/texts';
import { isPopulatedArray, isStringPresent } from '../../core/values/valueTests';
import { TouchableHighlight } from '../../ui/buttons/touchables';
import { Card } from '../../ui/rows/Card';
import { Colors } from '../../ui/theme/colors';
import { tID } from '../../ui/theme/testIds';
import { ovFontStyle, ovTypography } from '../../ui/theme/typography';
import type { PaymentInstruction } from './bankAccountRecords';
import { PaymentMethods } from './PaymentMethods';

const styles = StyleSheet.create({
  card: { gap: 12, padding: 16 },
  bankName: ovTypography('H6'),
  currency: ovTypography('Small'),
  subheader: { ...ovTypography('Tiny'), color: Colors.paragraphSubTextColour },
  value: { ...ovTypography('Body'), ...ovFontStyle('bold') },
});

/**
 * Puts a small heading in capitals above its content. It draws the heading whatever the content
 * is, so callers check first that there is something to show.
 */
const Labelled = ({
  label,
  children,
}: {
  readonly label: string;
  readonly children: ReactNode;
}) => (
  <View>
    <Text style={styles.subheader}>{label.toUpperCase()}</Text>
    {children}
  </View>
);

/** One account in the list, without anything that only its holder should read. */
export const SimplifiedBankAccountViewComponent = ({
  account: { paymentInstructionId, bankAccount, enabledDeliveryMethods },
  onPress,
}: {
  readonly account: PaymentInstruction;
  readonly onPress: () => void;
}) => {
  // An account without bank data gives an empty object here, which leaves all four values
  // undefined. The card then shows just the payment methods, if there are any.
  const { accountIdentifier, bankDetails, accountCurrency, accountCurrencyLabel } =
    bankAccount ?? {};
  // Shared by the bank name and the currency. Only one of those two branches is drawn, so the id
  // occurs at most once on a card.
  const bankNameID = tID(`bankName-${paymentInstructionId}`);

  // A bank name heads the card with the currency in small text below it. Without a name, the
  // currency moves up as a labelled value, and without either the card starts with the number. Of
  // the account identifier only the masked form is used, since the full number is left to the
  // detail page, where it must be asked for.
  return (
    <Card>
      <TouchableHighlight
        accessibilityRole="button"
        onPress={onPress}
        testID={tID(`bankAccountTouchable-${paymentInstructionId}`)}
        underlayColor={setOpacity(Colors.baseBackgroundColor, 0.25)}
      >
        <View style={styles.card}>
          {isStringPresent(bankDetails?.bankName) ? (
            <View>
              <Text style={styles.bankName} testID={bankNameID}>
                {bankDetails.bankName}
              </Text>
              <Text style={styles.currency}>{getCurrencyDescription(accountCurrency)}</Text>
            </View>
          ) : (
            accountCurrency && (
              <Labelled
                label={accountCurrencyLabel ?? strings.bankReference_accountCurrency_sentenceCase}
              >
                <Text style={styles.value} testID={bankNameID}>
                  {getCurrencyDescription(accountCurrency)}
                </Text>
              </Labelled>
            )
          )}
          {accountIdentifier && (
            <Labelled
              label={getFirstValidString(
                accountIdentifier.label,
                strings.bankReference_bankIbanNumber,
              )}
            >
              <Text style={styles.value} testID={tID(`bankAccountNumber-${paymentInstructionId}`)}>
                {accountIdentifier.maskedIdentifier}
              </Text>
            </Labelled>
          )}
          {isPopulatedArray(enabledDeliveryMethods) && (
            <Labelled label={strings.bankReference_availablePaymentMethods}>
              <PaymentMethods methods={enabledDeliveryMethods} />
            </Labelled>
          )}
        </View>
      </TouchableHighlight>
    </Card>
  );
};
