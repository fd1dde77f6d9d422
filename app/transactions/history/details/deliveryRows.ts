import { getCurrencyDescription } from '../../../core/i18n/codeTexts';
import { strings } from '../../../core/i18n/strings';
import type { DeliveryInstructionsDisplay } from './detailRecords';
import { type DetailRow, filledRows } from './DetailRows';

/** Where a delivery went, as far as one line each tells it. */
export const deliveryRows = (delivery: DeliveryInstructionsDisplay): readonly DetailRow[] =>
  filledRows(
    {
      label: strings.deliveryInstructions_transferToEsppSavingsPlan,
      value: delivery.transferToEsppSavingsPlanName,
    },
    {
      label: strings.deliveryInstructions_settlementCurrency,
      value: getCurrencyDescription(delivery.settlementCurrency),
    },
    {
      label: strings.deliveryInstructions_proceedsCurrency,
      value: getCurrencyDescription(delivery.proceedsCurrency),
    },
    {
      label: strings.deliveryInstructions_paymentCurrency,
      value: getCurrencyDescription(delivery.paymentCurrency),
    },
    {
      label: strings.deliveryInstructions_digitalShares,
      value: delivery.digitalSharesIssued ? strings.deliveryInstructions_digitalSharesIssued : '',
    },
    {
      label: strings.deliveryInstructions_digitalShares,
      value: delivery.digitalSharesNotIssued
        ? strings.deliveryInstructions_digitalSharesNotIssued
        : '',
    },
  );

/** The register in which the shares are entered directly. */
export const drsRows = (delivery: DeliveryInstructionsDisplay): readonly DetailRow[] =>
  delivery.drsAgentName
    ? [
        { label: strings.drsReference_transferAgentName, value: delivery.drsAgentName },
        { label: delivery.drsIdentifierLabel ?? '', value: delivery.drsIdentifierValue },
      ]
    : [];
