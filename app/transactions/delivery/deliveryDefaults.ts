/*
 * Settles the delivery part of a transaction record against what the service offers, and strips it
 * before it is sent. When an offer arrives, the cheque currency is settled first, then the method
 * for each kind of asset, and last the destinations, which depend on the methods. Held choices
 * survive as long as the offer still supports them; otherwise a value is filled in only where the
 * offer leaves no doubt. Some destinations that are not needed at the moment stay in the record
 * until the final filtering removes them.
 */
import type { Maybe } from '../../core/values/valueTests';
import {
  type AskedField,
  DELIVERY_METHOD_FIELDS,
  getChosenMethods,
  getCompatibleBankReferences,
  getMissingReference,
  getSelectableMethods,
  isAddressNeeded,
  isChequeCurrencyRequired,
  isDestinationRequired,
} from './deliveryMethods';
import type {
  DeliveryDestinations,
  DeliveryInstructions,
  DeliveryInstructionsSelectionData,
  NeededDeliveryMethodFields,
  WithDelivery,
} from './deliveryRecords';

/**
 * Compares the serialised text, so the order of properties counts, while a property that is
 * undefined equals one that is absent.
 */
const isSame = (a: unknown, b: unknown): boolean => JSON.stringify(a) === JSON.stringify(b);

type StoredOf<Field extends keyof DeliveryDestinations> = Maybe<
  readonly (Pick<DeliveryDestinations, Field> & { readonly defaultSelection?: Maybe<boolean> })[]
>;

/** The destination held while it is still on file; else the only one, or the first marked as usual. */
const chooseStored = <Field extends keyof DeliveryDestinations>(
  field: Field,
  held: DeliveryDestinations,
  stored: StoredOf<Field>,
) => {
  // Entries without their record go first, so that they do not count below: one filled entry
  // beside an empty one is still the only one.
  const all = (stored ?? []).filter(entry => entry[field]);
  // With two entries, none of them held or marked as usual, nothing is found and the result is
  // null, which leaves the choice to the participant. A match returns the stored object, not the
  // held one.
  const chosen =
    all.find(entry => held[field] && isSame(entry[field], held[field])) ??
    (all.length === 1 ? all[0] : all.find(entry => entry.defaultSelection));
  return chosen?.[field] ?? null;
};

/** Fills in where the chosen methods deliver to, as far as the participant need not be asked. */
export const injectDefaultDeliveryDestinations = (
  instructions: DeliveryInstructions,
  selectionData: Maybe<DeliveryInstructionsSelectionData>,
  neededFields: NeededDeliveryMethodFields,
): DeliveryInstructions => {
  // Reads the methods out of the instructions, so these must be settled before this function is
  // called.
  const methods = getChosenMethods(instructions, neededFields);
  const needs = (field: keyof DeliveryDestinations) => isDestinationRequired(field, methods);
  // Without an offer each list and account below is undefined, so whatever is needed becomes null.
  const offer = selectionData ?? {};
  // An address, brokerage or SRN reference that is not needed now is carried along, so it is still
  // there if the participant returns to a method that uses it. A bank reference is cleared
  // instead, and the accounts in the last four fields are taken from the offer alone, never from
  // what was held.
  return {
    ...instructions,
    address: isAddressNeeded(instructions, selectionData, neededFields)
      ? chooseStored('address', instructions, offer.storedAddresses)
      : (instructions.address ?? null),
    bankReference: needs('bankReference')
      ? chooseStored(
          'bankReference',
          instructions,
          getCompatibleBankReferences(selectionData, methods),
        )
      : null,
    brokerageReference: needs('brokerageReference')
      ? chooseStored('brokerageReference', instructions, offer.storedBrokerageReferences)
      : (instructions.brokerageReference ?? null),
    srnReference: needs('srnReference')
      ? chooseStored('srnReference', instructions, offer.storedSrnReferences)
      : (instructions.srnReference ?? null),
    drsReference: (needs('drsReference') && offer.drsReference) || null,
    zbBrokerageAccount: (needs('zbBrokerageAccount') && offer.zbBrokerageAccount) || null,
    ventrelAccountNumber: (needs('ventrelAccountNumber') && offer.ventrelAccountNumber) || null,
    zbwcAccountNumber: (needs('zbwcAccountNumber') && offer.zbwcAccountNumber) || null,
  };
};

/** What is taken into the record when the service's offer has arrived. */
export const injectDefaultDeliveryInstructions = (
  instructions: DeliveryInstructions,
  selectionData: Maybe<DeliveryInstructionsSelectionData>,
  neededFields: NeededDeliveryMethodFields,
): DeliveryInstructions => {
  // Nothing held can be checked without an offer, so the record starts empty and earlier choices
  // are dropped.
  if (!selectionData) {
    return {};
  }
  const currencies = selectionData.orderedAllowedChequeCurrencies ?? [];
  const onlyCurrency = currencies.length === 1 ? currencies[0] : null;
  // A held EUR stays if it is offered. If only USD is offered it becomes USD; if USD and GBP are
  // offered it becomes null.
  const chequeCurrency =
    currencies.find(currency => currency === instructions.chequeCurrency) ?? onlyCurrency;

  // Where no currencies are offered at all, a cheque counts as complete without one.
  const isChequeWithout = (currency: Maybe<string>, code: string) =>
    isChequeCurrencyRequired([code]) &&
    currencies.length > 0 &&
    !currencies.includes(currency ?? '');

  /**
   * A method that cannot be used any more counts as not chosen, and so does a cheque without a currency
   * that is offered. The only usable one is taken.
   */
  const method = (field: AskedField): string | null => {
    // Being offered for this kind of asset is not enough: a method whose reference is not on file
    // is left out here, which can make another one the only one.
    const usable = getSelectableMethods(field, selectionData)
      .map(({ deliveryMethod }) => deliveryMethod)
      .filter(code => !getMissingReference(field, code, selectionData));
    const held = instructions[DELIVERY_METHOD_FIELDS[field].choice];
    // Tested with the currency as it was held, not the one settled above. A cheque held in EUR
    // when only USD is offered is therefore given up here, and comes back below in USD only if it
    // is the sole usable method.
    if (held && usable.includes(held) && !isChequeWithout(instructions.chequeCurrency, held)) {
      return held;
    }
    const [onlyOne, ...others] = usable;
    return onlyOne && others.length === 0 && !isChequeWithout(chequeCurrency, onlyOne)
      ? onlyOne
      : null;
  };

  // The new methods are put in before the destinations are worked out, since these would otherwise
  // follow the old choices.
  return injectDefaultDeliveryDestinations(
    {
      ...instructions,
      shareDeliveryMethod: method('SHARE'),
      adrDeliveryMethod: method('ADR'),
      cashDeliveryMethod: method('CASH'),
      companyExecDeliveryMethod: method('COMPANY_EXEC'),
      chequeCurrency,
      currencyControlPK: selectionData.currencyControlPK,
      donateResidual: instructions.donateResidual ?? false,
    },
    selectionData,
    neededFields,
  );
};

/**
 * The delivery as every transaction sends it, and as its review tells it: without what earlier choices
 * left behind.
 */
export const filterUnusedFields = (
  instructions: DeliveryInstructions,
  neededFields: NeededDeliveryMethodFields,
  selectionData: Maybe<DeliveryInstructionsSelectionData>,
): DeliveryInstructions => {
  // Covers needed fields only, so a method left over in another field cannot keep a destination
  // alive.
  const methods = getChosenMethods(instructions, neededFields);
  const keep = <Value>(isKept: boolean, value: Maybe<Value>) => (isKept ? (value ?? null) : null);
  // A method that was never asked for is left out, as long as it may still be.
  const method = (field: AskedField) =>
    neededFields.includes(field) ? instructions[DELIVERY_METHOD_FIELDS[field].choice] : null;
  // The address test gets the unfiltered instructions on purpose of its rounding rule, which reads
  // the share method even when only ADR is asked for. In that case the share method is sent as
  // null, yet the address for the excess cash is kept. A donation survives only if it was asked
  // for and the cash does not go to the company.
  return {
    ...instructions,
    shareDeliveryMethod: method('SHARE'),
    adrDeliveryMethod: method('ADR'),
    cashDeliveryMethod: method('CASH'),
    companyExecDeliveryMethod: method('COMPANY_EXEC'),
    chequeCurrency: keep(isChequeCurrencyRequired(methods), instructions.chequeCurrency),
    address: keep(isAddressNeeded(instructions, selectionData, neededFields), instructions.address),
    bankReference: keep(
      isDestinationRequired('bankReference', methods),
      instructions.bankReference,
    ),
    brokerageReference: keep(
      isDestinationRequired('brokerageReference', methods),
      instructions.brokerageReference,
    ),
    srnReference: keep(isDestinationRequired('srnReference', methods), instructions.srnReference),
    drsReference: keep(isDestinationRequired('drsReference', methods), instructions.drsReference),
    donateResidual:
      instructions.donateResidual &&
      neededFields.includes('DONATE_RESIDUAL_TO_CHARITY') &&
      !selectionData?.cashToCompany,
  };
};

/** Takes the defaults into the record of a transaction, out of the offer that the record holds. */
export const takeDeliveryDefaults =
  <RawData extends { readonly deliveryInstructions: DeliveryInstructions }>(
    getOffer: (rawData: RawData) => Maybe<DeliveryInstructionsSelectionData>,
    getNeededFields: (rawData: RawData) => NeededDeliveryMethodFields,
  ) =>
  (rawData: RawData): RawData => ({
    ...rawData,
    deliveryInstructions: injectDefaultDeliveryInstructions(
      rawData.deliveryInstructions,
      getOffer(rawData),
      getNeededFields(rawData),
    ),
  });

/**
 * Ties the name of the record field that holds the offer to the step that takes its defaults over.
 * That step reads the payload from this same field, so the answer must be stored in the record
 * before it runs.
 */
export const deliveryCall = <RawData extends WithDelivery>(
  getNeededFields: (rawData: RawData) => NeededDeliveryMethodFields,
) =>
  ({
    record: 'rpcDeliveryInstructionsSelectionData',
    takeOver: takeDeliveryDefaults<RawData>(
      rawData => rawData.rpcDeliveryInstructionsSelectionData.payload,
      getNeededFields,
    ),
  }) as const;
