/*
 * Turns a grant, as the service describes it, into a heading and a list of info rows. Both
 * functions are pure and read the same record: the heading switches to the contract's data only if
 * the grant is flagged as `saye` and has a summary, while the rows need the summary alone.
 */
import { strings } from '../../core/i18n/strings';
import { formatJsonLocalDate } from '../../core/values/formatDates';
import { formatExactNumber } from '../../core/values/formatNumbers';
import { formatSentence } from '../../core/values/formatString';
import type { JsonNumber } from '../../core/values/money';
import { getFirstValidString } from '../../core/values/texts';
import type { Maybe } from '../../core/values/valueTests';
import type { GrantInfoRow } from './SotGrantDescriptionComponent';

/** What guided transactions are told of every grant, the options of a savings contract included. */
export interface OfferedGrant {
  readonly awardName?: Maybe<string>;
  readonly grantName?: Maybe<string>;
  readonly grantNumber?: Maybe<string>;
  readonly grantDate?: Maybe<string>;
  readonly saye?: Maybe<boolean>;
  /**
   * The heading and the rows both depend on this. Without it the heading falls back to the grant's
   * own date and name, and the rows are an empty list.
   */
  readonly sayeSummary?: Maybe<{
    readonly contractPK: string;
    readonly contractNumber: string;
    readonly contractStartDate: string;
    readonly contractTermInYears: number;
    readonly maturityDate: string;
    readonly expiryDate?: Maybe<string>;
  }>;
  readonly sayeProrationApplied?: Maybe<boolean>;
}

/** A savings contract goes by its own number and start. */
export const getGrantHeading = ({
  saye,
  sayeSummary,
  grantName,
  grantNumber,
  grantDate,
}: OfferedGrant) =>
  saye && sayeSummary
    ? { headerDate: sayeSummary.contractStartDate, headerName: sayeSummary.contractNumber }
    : { headerDate: grantDate, headerName: getFirstValidString(grantName, grantNumber) };

/** What is told of a savings contract, with its options under the service's own label. */
export const getContractRows = (
  { sayeSummary, sayeProrationApplied }: OfferedGrant,
  quantityLabel: Maybe<string>,
  quantity: Maybe<JsonNumber>,
): readonly GrantInfoRow[] => {
  if (!sayeSummary) {
    return [];
  }
  const { contractTermInYears, maturityDate, expiryDate } = sayeSummary;
  // A missing flag counts as not prorated, and `warningHighlight` gets a plain boolean.
  const isProrated = !!sayeProrationApplied;
  // Term and maturity are fixed rows, the others are spread in only if there is something to tell.
  // A prorated contract with a quantity but no expiry date gives four rows: term, maturity,
  // quantity and the proration message. Without the quantity it gives two, since the message
  // explains the highlighted quantity and goes with it.
  return [
    {
      label: strings.sayeContract_label_term,
      value: formatSentence(strings.sayeContract_label_termYears, contractTermInYears),
    },
    { label: strings.sayeContract_label_maturityDate, value: formatJsonLocalDate(maturityDate) },
    ...(expiryDate
      ? [{ label: strings.sayeContract_label_expiryDate, value: formatJsonLocalDate(expiryDate) }]
      : []),
    ...(quantity
      ? [
          {
            label: quantityLabel,
            value: formatExactNumber(quantity),
            warningHighlight: isProrated,
          },
        ]
      : []),
    ...(quantity && isProrated
      ? [{ value: strings.sayeContract_message_prorationApplied, warningHighlight: true }]
      : []),
  ];
};
