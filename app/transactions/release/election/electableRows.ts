/*
 * Builds the label and value rows that describe an origin, pairing labels worded by the service
 * with values formatted here. An origin with saye set is handed to getContractRows; any other gets
 * up to three rows, for event date, quantity and estimated gain.
 */
import { formatJsonLocalDate } from '../../../core/values/formatDates';
import { formatJsonMoney, formatJsonNumber } from '../../../core/values/formatNumbers';
import { getContractRows } from '../../grant-description/offeredGrant';
import type { GrantInfoRow } from '../../grant-description/SotGrantDescriptionComponent';
import type { BsotElectable } from './bsotElectionRecords';

/** What is told of an origin besides its name; the service words the labels itself. */
export const getInfoRows = (electable: BsotElectable): readonly GrantInfoRow[] => {
  if (electable.saye) {
    return getContractRows(
      electable,
      electable.dictionaryValueQuantity,
      electable.quantityWithFactor,
    );
  }
  const { eventDate, quantityWithFactor, estimatedGain } = electable;
  // An absent value leaves a falsy entry, which flatMap turns into an empty array, so its row
  // disappears while the others keep their order.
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
