import { strings } from '../../../core/i18n/strings';
import { formatJsonLocalDate } from '../../../core/values/formatDates';
import { formatJsonMoney, formatJsonNumber } from '../../../core/values/formatNumbers';
import { formatString } from '../../../core/values/formatString';
import { getFirstValidString } from '../../../core/values/valueTests';
import type { GrantInfoRow } from '../../framework/grant-description/SotGrantDescriptionComponent';
import type { BsotElectable } from './bsotElectionRecords';

const contractRows = (electable: BsotElectable): readonly GrantInfoRow[] => {
  const { sayeSummary, quantityWithFactor, sayeProrationApplied } = electable;
  if (!sayeSummary) {
    return [];
  }
  const isProrated = !!sayeProrationApplied;
  return [
    {
      label: strings.sayeContract_label_term,
      value: formatString(
        strings.sayeContract_label_termYears,
        String(sayeSummary.contractTermInYears),
      ),
    },
    {
      label: strings.sayeContract_label_maturityDate,
      value: formatJsonLocalDate(sayeSummary.maturityDate),
    },
    ...(sayeSummary.expiryDate
      ? [
          {
            label: strings.sayeContract_label_expiryDate,
            value: formatJsonLocalDate(sayeSummary.expiryDate),
          },
        ]
      : []),
    ...(quantityWithFactor
      ? [
          {
            label: electable.dictionaryValueQuantity,
            value: formatJsonNumber(quantityWithFactor),
            warningHighlight: isProrated,
          },
        ]
      : []),
    ...(quantityWithFactor && isProrated
      ? [{ value: strings.sayeContract_message_prorationApplied, warningHighlight: true }]
      : []),
  ];
};

/** What is told of an origin besides its name; the service words the labels itself. */
export const getInfoRows = (electable: BsotElectable): readonly GrantInfoRow[] => {
  if (electable.saye) {
    return contractRows(electable);
  }
  const { eventDate, quantityWithFactor, estimatedGain } = electable;
  return [
    eventDate && {
      label: electable.dictionaryValueEventDate,
      value: formatJsonLocalDate(eventDate),
    },
    quantityWithFactor && {
      label: electable.dictionaryValueQuantity,
      value: formatJsonNumber(quantityWithFactor),
    },
    estimatedGain && {
      label: electable.dictionaryValueEstimatedGain,
      value: formatJsonMoney(estimatedGain),
    },
  ].flatMap(row => row || []);
};

export const getElectableHeading = ({
  saye,
  sayeSummary,
  grantName,
  grantNumber,
  grantDate,
}: BsotElectable) =>
  saye && sayeSummary
    ? { headerDate: sayeSummary.contractStartDate, headerName: sayeSummary.contractNumber }
    : { headerDate: grantDate, headerName: getFirstValidString(grantName, grantNumber) };
