/*
 * Lets the participant type a contribution, as money or as a percentage, and hands it on once it
 * passes the rules. The field starts from the amount in force and keeps the typed text as text; it
 * is turned into a number only when Next is pressed. The checks and range texts come from
 * contributionRules, the frame from EnrolmentPage. An error shows below the entry until the text
 * changes.
 */
import { useState, type ReactNode } from 'react';

import { strings } from '../../core/i18n/strings';
import { typedForm } from '../../core/values/formatNumbers';
import { toJsonMoney, type JsonMoney } from '../../core/values/money';
import { UnparsedNumber } from '../../core/values/unparsed';
import { amountKeyboard } from '../../ui/inputs/amountKeyboard';
import { FORM_FIELD_INPUT_TYPE_INTEGER, InputField } from '../../ui/inputs/InputField';
import type { SavingsPlanContribution } from '../savingsPlanRecords';
import {
  contributionRangeText,
  currentAmount,
  decimalsOfContribution,
  errorOfContribution,
  isContributionAmountDifferent,
  type ContributionConstraints,
  type ContributionType,
} from './contributionRules';
import { EnrolmentPage } from './EnrolmentPage';

type ContributionEntryPageProps = {
  readonly description: ReactNode;
  readonly label: string;
  readonly type: ContributionType;
  readonly currencySymbol: string;
  readonly limits: ContributionConstraints;
  readonly contributionInForce: SavingsPlanContribution | undefined;
  /** Whether the participant may go on with what they contribute, or did before. */
  readonly canStay: boolean;
  /**
   * Gets money with its currency for the type CURRENCY, and a plain number for a percentage.
   */
  readonly onNext: (amount: JsonMoney | number) => void;
};

/** How much the participant contributes: an amount of money or a share of their pay. */
export const ContributionEntryPage = ({
  description,
  label,
  type,
  currencySymbol,
  limits,
  contributionInForce,
  canStay,
  onNext,
}: ContributionEntryPageProps) => {
  const current = currentAmount(contributionInForce, type);
  // Until something is typed the field follows what is in force, which may still change after a doubt.
  const [typed, setTyped] = useState<string>();
  // Only undefined falls back to the amount in force. A field that has been emptied counts as
  // typed and stays empty, where a test for truth would bring the old amount back while the
  // participant is deleting it.
  const text = typed ?? typedForm(current);
  // With nothing typed and nothing in force there is no amount, and the button stays disabled even
  // where canStay is true.
  const hasAmount = typed !== undefined || current !== undefined;
  const [errorMessage, setErrorMessage] = useState<string>();
  const isMoney = type === 'CURRENCY';

  const change = (newText: string) => {
    setTyped(newText);
    // The message was about the earlier text, so it goes with the first change; the new text is
    // checked at the next press.
    setErrorMessage(undefined);
  };

  const next = () => {
    const error = errorOfContribution(text, type, limits, contributionInForce);
    const { value: amount } = new UnparsedNumber(text);
    // The rules check the text as typed, and the amount is parsed from that same text. Past this
    // point there is no error and the amount is not null, which the conversions below need.
    if (error !== undefined || amount === null) {
      setErrorMessage(error);
      return;
    }
    // The currency of the limits goes with the amount; currencySymbol is only for display in the
    // field.
    onNext(isMoney ? toJsonMoney(amount, limits.contributionCurrency) : Number(amount));
  };

  // Next needs an amount and, unless canStay is set, one that differs from what is in force: with
  // 400 in force, the untouched field does not lead on. An error also sets isEndInView, so the
  // page scrolls down when the message makes it longer. Where no decimals are allowed no keyboard
  // is named, which leaves that to the field's own type.
  return (
    <EnrolmentPage
      button={{
        isDisabled: !hasAmount || !(canStay || isContributionAmountDifferent(text, current)),
        onPress: next,
        testID: 'enrolmentContributionEntryNextButton',
      }}
      description={description}
      isEndInView={errorMessage !== undefined}
      title={strings.ptpm_enrolment_choose_contributions_title}
    >
      <InputField
        autoFocus
        description={contributionRangeText(limits, type)}
        errorMessage={errorMessage}
        inputFieldType={FORM_FIELD_INPUT_TYPE_INTEGER}
        keyboardType={decimalsOfContribution(limits, type) > 0 ? amountKeyboard() : undefined}
        label={label}
        onChangeText={change}
        prefix={isMoney ? currencySymbol : undefined}
        suffix={isMoney ? undefined : '%'}
        testID="planEnrollmentContributionEntryTextBox"
        value={text}
      />
    </EnrolmentPage>
  );
};
