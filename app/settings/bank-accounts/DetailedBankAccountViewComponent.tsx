/*
 * Lays out one account in full, with its holder, bank, numbers, payment methods and any further
 * credit or intermediary account, and a button to delete it. Small row components decide for
 * themselves whether there is something to show, so the page can pass optional fields straight on.
 * The deletion itself belongs to the caller: this component only asks for confirmation and then
 * calls back.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { getCountryDescription, getCurrencyDescription } from '../../core/i18n/codeTexts';
import { strings } from '../../core/i18n/strings';
import {
  isObjectPresent,
  isPopulatedArray,
  isStringPresent,
  keyExists,
} from '../../core/values/valueTests';
import { Button } from '../../ui/buttons/Button';
import { TertiaryButton } from '../../ui/buttons/buttonVariants';
import { Alert } from '../../ui/messages/Alert';
import { OvKeyValueHeaderRow } from '../../ui/rows/OvKeyValueHeaderRow';
import { Colors } from '../../ui/theme/colors';
import { ovTypography } from '../../ui/theme/typography';
import type { PaymentBankAccount, PaymentInstruction } from './bankAccountRecords';
import { bankIdentifierRows, type DetailRow } from './bankIdentifierRows';
import { PaymentMethods } from './PaymentMethods';

/**
 * The page grows and puts its free space between the details and the deletion, so the button sits
 * at the lower end even when there are few details. The negative margin of reveal takes 10 off the
 * section gap of 16, which leaves 6 below the show button.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'space-between' },
  section: { backgroundColor: Colors.contentBackground, gap: 16, padding: 16 },
  label: { ...ovTypography('Small'), color: Colors.paragraphSubTextColour },
  value: ovTypography('Body'),
  reveal: { alignItems: 'flex-start', marginBottom: -10, paddingHorizontal: 0 },
  deletion: { padding: 16 },
});

const Detail = ({ label, children }: { readonly label: string; readonly children: ReactNode }) => (
  <View>
    <Text style={styles.label}>{label}</Text>
    {children}
  </View>
);

/**
 * Gives false for a missing or empty value, and React draws nothing for it. The label goes as
 * well, and no gap is left in the section, so callers need no check of their own.
 */
const TextDetail = ({ label, value }: DetailRow) =>
  isStringPresent(value) && (
    <Detail label={label}>
      <Text style={styles.value}>{value}</Text>
    </Detail>
  );

/** A number that only shows in full when the participant asks for it. */
const MaskedDetail = ({
  label,
  masked,
  unmasked,
}: {
  readonly label: string;
  readonly masked: string | undefined;
  readonly unmasked: string | undefined;
}) => {
  // Every masked row has its own state and starts hidden. Revealing the account number therefore
  // leaves the sub-account number masked, and opening the page again masks both.
  const [isRevealed, setIsRevealed] = useState(false);

  return (
    <Detail label={label}>
      <Text style={styles.value}>{isRevealed ? unmasked : masked}</Text>
      <TertiaryButton
        onPress={() => setIsRevealed(!isRevealed)}
        style={styles.reveal}
        text={isRevealed ? strings.button_hide : strings.button_show}
      />
    </Detail>
  );
};

/**
 * Serves the account itself and the intermediary account alike, so a change here shows in both. A
 * label from the service wins, and the wording of the app steps in only where the label is null or
 * undefined. An identifier of type IBAN without a label gets the IBAN wording, for example, and
 * any other type the wording for account numbers. Since the rows of the bank identifier use their
 * label as key, labels must differ within one bank.
 */
const BankReferenceSection = ({
  bankIdentifier,
  accountIdentifier,
  accountCurrency,
  accountCurrencyLabel,
  bankDetails,
  domiciledCountry,
  domiciledCountryLabel,
}: PaymentBankAccount) => (
  <>
    {bankIdentifierRows(bankIdentifier).map(row => (
      <TextDetail key={row.label} {...row} />
    ))}
    {accountIdentifier && (
      <MaskedDetail
        label={
          accountIdentifier.label ??
          (accountIdentifier.type === 'IBAN'
            ? strings.bankReference_bankIbanNumber
            : strings.bankReference_accountNumber)
        }
        masked={accountIdentifier.maskedIdentifier}
        unmasked={accountIdentifier.unmaskedIdentifier}
      />
    )}
    <TextDetail
      label={accountCurrencyLabel ?? strings.bankReference_accountCurrency_sentenceCase}
      value={getCurrencyDescription(accountCurrency)}
    />
    <TextDetail
      label={bankDetails?.bankNameLabel ?? strings.bankReference_financialInstitution}
      value={bankDetails?.bankName}
    />
    <TextDetail
      label={bankDetails?.branchNameLabel ?? strings.bankReference_branchName}
      value={bankDetails?.branchName}
    />
    <TextDetail
      label={domiciledCountryLabel ?? strings.general_country}
      value={getCountryDescription(domiciledCountry)}
    />
  </>
);

/** All that the service tells of an account. */
export const DetailedBankAccountViewComponent = ({
  smooshedBankAccount: {
    accountDetails = {},
    bankAccount,
    enabledDeliveryMethods,
    furtherCreditDetails,
    intermediaryBankAccount,
  },
  onDeleteBankAccount,
  deletionInProgress,
}: {
  readonly smooshedBankAccount: PaymentInstruction;
  /**
   * Called only from the destructive button of the confirmation, never directly by the button on
   * the page.
   */
  readonly onDeleteBankAccount: () => void;
  /**
   * Turns on the spinner of the deletion button and has no effect on the details above it.
   */
  readonly deletionInProgress: boolean;
}) => {
  // Only the destructive choice carries a handler. Cancelling calls nothing here, so the account
  // stays as it is and no request is started.
  const confirmAccountDeletion = () =>
    Alert.alert(
      strings.bankReference_deleteBankAccount,
      strings.bankReference_confirmBankAccountDeletion,
      [
        { text: strings.button_cancel, style: 'cancel' },
        {
          text: strings.bankReference_deleteAccount,
          style: 'destructive',
          onPress: onDeleteBankAccount,
        },
      ],
      { cancelable: true },
    );

  // Deposit type and memo have no wording in the app to fall back on, so their rows depend on a
  // label from the service, and TextDetail still leaves them out if the value is missing. Further
  // credit and the intermediary account are checked as whole objects, because their header rows
  // would otherwise stand above empty sections.
  return (
    <View style={styles.page}>
      <View>
        <View style={styles.section}>
          <TextDetail
            label={accountDetails.accountHolderNameLabel ?? strings.general_yourName}
            value={accountDetails.accountHolderName}
          />
          {keyExists(accountDetails.depositTypeLabel) && (
            <TextDetail
              label={accountDetails.depositTypeLabel}
              value={accountDetails.depositType}
            />
          )}
          {bankAccount && <BankReferenceSection {...bankAccount} />}
          {isPopulatedArray(enabledDeliveryMethods) && (
            <Detail label={strings.bankReference_availablePaymentMethods}>
              <PaymentMethods methods={enabledDeliveryMethods} />
            </Detail>
          )}
          {keyExists(accountDetails.memoLabel) && (
            <TextDetail label={accountDetails.memoLabel} value={accountDetails.memo} />
          )}
        </View>
        {isObjectPresent(furtherCreditDetails) && (
          <>
            <OvKeyValueHeaderRow headerText={strings.bankReference_forFurtherCredit} />
            <View style={styles.section}>
              <TextDetail
                label={
                  furtherCreditDetails.subAccountHolderNameLabel ??
                  strings.bankReference_ffcSubAccountName
                }
                value={furtherCreditDetails.subAccountHolderName}
              />
              <MaskedDetail
                label={
                  furtherCreditDetails.subAccountHolderNumberLabel ??
                  strings.bankReference_subAccountHolderNumber
                }
                masked={furtherCreditDetails.subAccountHolderNumberMasked}
                unmasked={furtherCreditDetails.subAccountHolderNumberUnmasked}
              />
            </View>
          </>
        )}
        {isObjectPresent(intermediaryBankAccount) && (
          <>
            <OvKeyValueHeaderRow headerText={strings.bankReference_intermediaryBankAccount} />
            <View style={styles.section}>
              <BankReferenceSection {...intermediaryBankAccount} />
            </View>
          </>
        )}
      </View>
      <View style={styles.deletion}>
        <Button
          onPress={confirmAccountDeletion}
          showSpinner={deletionInProgress}
          testID="deleteBankAccountButton"
          text={strings.bankReference_deleteThisBankAccount}
        />
      </View>
    </View>
  );
};
