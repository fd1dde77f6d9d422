/*
 * Maps each delivery step to its page and turns what the user does there into a complete new set
 * of instructions for `onChange`. Choosing a method also fills in default destinations, which the
 * verify pages later read back from the instructions; choosing a destination replaces just that
 * one. The component keeps no state, so a choice shows up only once the caller passes the new
 * instructions in. `deliveryPage` connects it to a workflow: it reads the raw data, uses empty
 * selection data while there is no payload, and sends changes as `SET_DELIVERY_INSTRUCTIONS`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { getAppName } from '../../../core/brand/brandIdentity';
import { strings } from '../../../core/i18n/strings';
import { formatAddress } from '../../../core/values/formatAddress';
import { formatString } from '../../../core/values/formatString';
import { Colors } from '../../../ui/theme/colors';
import { CommonStyles } from '../../../ui/theme/styles';
import { tID } from '../../../ui/theme/testIds';
import { FontMetrics, ovText } from '../../../ui/theme/typography';
import { TxErrorPageComponent } from '../../framework/pages/TxErrorPageComponent';
import type { WorkflowPageProps } from '../../framework/WorkflowPage';
import type { SetAction } from '../../framework/workflowSlice';
import { BankReferenceViewComponent } from '../../references/BankReferenceViewComponent';
import { BrokerageReferenceViewComponent } from '../../references/BrokerageReferenceViewComponent';
import { SrnReferenceViewComponent } from '../../references/SrnReferenceViewComponent';
import {
  addressChoice,
  bankReferenceChoice,
  brokerageReferenceChoice,
  srnReferenceChoice,
} from '../deliveryChoices';
import { injectDefaultDeliveryDestinations } from '../deliveryDefaults';
import {
  type AskedField,
  DELIVERY_METHOD_FIELDS,
  DESTINATIONS_ON_FILE,
  getChosenMethods,
  getCompatibleBankReferences,
  getDeliveryMethodName,
  getOnlyMethod,
  isChequeCurrencyRequired,
} from '../deliveryMethods';
import type {
  DeliveryDestinations,
  DeliveryInstructions,
  DeliveryInstructionsSelectionData,
  NeededDeliveryMethodFields,
  WithDelivery,
} from '../deliveryRecords';
import type { DeliveryStep } from '../deliverySteps';
import { DeliveryInstructionsDonateResidualToCharityComponent } from './DeliveryInstructionsDonateResidualToCharityComponent';
import { DeliveryInstructionsImportantMessageComponent } from './DeliveryInstructionsImportantMessageComponent';
import { DeliveryInstructionsVerifyHeader } from './DeliveryInstructionsVerifyHeader';
import { DeliveryMethodChooseComponent } from './DeliveryMethodChooseComponent';
import { DestinationChooseComponent } from './DestinationChooseComponent';
import { DrsReferenceViewComponent } from './DrsReferenceViewComponent';

const styles = StyleSheet.create({
  address: {
    ...ovText(FontMetrics.mediumFontSize, Colors.bodyTextLight),
    borderBottomColor: Colors.hairlineSeparator,
    borderBottomWidth: StyleSheet.hairlineWidth,
    padding: 16,
  },
});

/**
 * The three optional texts affect only the cash and share method pages; the other steps ignore
 * them.
 */
export type DeliveryPageProps = {
  readonly step: string;
  readonly deliveryInstructions: DeliveryInstructions;
  readonly selectionData: DeliveryInstructionsSelectionData;
  readonly neededFields: NeededDeliveryMethodFields;
  /**
   * Receives the full instructions, not just the changed part, so the caller can replace what it
   * holds.
   */
  readonly onChange: (deliveryInstructions: DeliveryInstructions) => void;
  readonly cashHeaderOverride?: ReactNode;
  readonly cashWarning?: string;
  readonly shareWarning?: string;
};

/**
 * Passes the app's name as the argument for the text, so the texts on file need not spell it out.
 */
const withAppName = (text: string): string => formatString(text, getAppName());

/**
 * Joins what is missing and the hint about the website into one error message, with a blank line
 * between them.
 */
const NothingOnFile = ({ text }: { readonly text: string }) => (
  <TxErrorPageComponent
    errorMessages={[
      `${text}\n\n${withAppName(strings.deliveryInstructions_selection_visitWebsiteToEnterInfo)}`,
    ]}
  />
);

type DestinationProps = { readonly headerText: string; readonly children: ReactNode };

/**
 * Common frame of the verify pages. The heading appears even if there is no destination to put
 * below it.
 */
const Destination = ({ headerText, children }: DestinationProps) => (
  <View style={CommonStyles.contentContainer}>
    <DeliveryInstructionsVerifyHeader headerText={headerText} />
    {children}
  </View>
);

/** The page of each step about the delivery, the same in every transaction. */
export const DeliveryPage = ({
  step,
  deliveryInstructions,
  selectionData,
  neededFields,
  onChange,
  cashHeaderOverride,
  cashWarning,
  shareWarning,
}: DeliveryPageProps) => {
  const { address, bankReference, brokerageReference, srnReference } = deliveryInstructions;

  // Builds the page for any of the four method questions. `offer` limits only what the list
  // displays; the defaults are still worked out from the full `selectionData`, so a narrowed offer
  // does not leak into the instructions.
  const methodPage = (
    field: AskedField,
    headerText: ReactNode,
    more: { readonly subHeaderText?: string; readonly warningText?: string } = {},
    offer = selectionData,
  ) => {
    // Name of the field in the instructions that holds this method. It is used both to read the
    // selection and to write the new one. A choice without a currency keeps the earlier one
    // through `??`: after a cheque in USD for cash, a method without currency for company
    // executives leaves USD in place.
    const { choice } = DELIVERY_METHOD_FIELDS[field];
    return (
      <DeliveryMethodChooseComponent
        {...more}
        field={field}
        headerText={headerText}
        onChange={(deliveryMethod, chequeCurrency) =>
          onChange(
            injectDefaultDeliveryDestinations(
              {
                ...deliveryInstructions,
                [choice]: deliveryMethod,
                chequeCurrency: chequeCurrency ?? deliveryInstructions.chequeCurrency,
              },
              selectionData,
              neededFields,
            ),
          )
        }
        selectedChequeCurrency={deliveryInstructions.chequeCurrency}
        selectedDeliveryMethod={deliveryInstructions[choice]}
        selectionData={offer}
      />
    );
  };

  // Overwrites only the destination given and leaves methods and other destinations as they are.
  // Unlike a change of method, it does not run the defaults again.
  const choose = (destination: DeliveryDestinations) =>
    onChange({ ...deliveryInstructions, ...destination });

  // The note about cash applies only if the withdrawal allows both kinds of delivery and shares
  // are among the needed fields.
  const mayLeaveCash =
    !!selectionData.bothDeliveryMethodsEnabledForWithdrawal && neededFields.includes('SHARE');
  const cashNote = strings.deliveryInstructions_selection_withdrawalCashInfoMessage;
  // The note stands where the question about the cash does, or in its place.
  const isCashAskedFor = !getOnlyMethod('CASH', selectionData);
  // Used by the two message pages. It is set when cash has a single method, so the message may be
  // all the user sees about the cash; with no single method the cash page carries the note
  // instead.
  const messageNote = mayLeaveCash && !isCashAskedFor ? cashNote : undefined;

  // Serves both address steps, which differ only in their heading. The address comes from the
  // instructions, so it is the one that will be used, not merely one on file.
  const addressPage = (headerText: string) => (
    <Destination headerText={headerText}>
      {address && (
        <Text style={styles.address} testID={tID('deliveryAddress')}>
          {formatAddress(address)}
        </Text>
      )}
    </Destination>
  );
  // Shared by the selected and the autoselected step. Nothing but the heading is shown while the
  // instructions hold no bank reference.
  const bankPage = (headerText: string) => (
    <Destination headerText={headerText}>
      {bankReference && <BankReferenceViewComponent bankReferenceApiVal={bankReference} />}
    </Destination>
  );
  const brokeragePage = (headerText: string) => (
    <Destination headerText={headerText}>
      {brokerageReference && (
        <BrokerageReferenceViewComponent brokerageReferenceApiVal={brokerageReference} />
      )}
    </Destination>
  );

  // The step list gives no other steps of this kind.
  switch (step as DeliveryStep) {
    // The switch has no default, so a step added to `DeliveryStep` needs a case here as well;
    // otherwise the function ends without returning a page.
    case 'STEP_DELIVERY_METHOD_CHOOSE_SHARES':
      return methodPage(
        'SHARE',
        strings.deliveryInstructions_selection_deliveryMethodChoose_shareDelivery_select,
        { warningText: shareWarning },
      );
    case 'STEP_DELIVERY_METHOD_CHOOSE_ADR':
      return methodPage(
        'ADR',
        strings.deliveryInstructions_selection_deliveryMethodChoose_adrDelivery_select,
      );
    case 'STEP_DELIVERY_METHOD_CHOOSE_CASH':
      // `??` replaces the usual question only if the override is null or undefined. The
      // sub-heading depends on `mayLeaveCash` alone, not on how many cash methods there are.
      return methodPage(
        'CASH',
        cashHeaderOverride ??
          strings.deliveryInstructions_selection_deliveryMethodChoose_proceedsDelivery_select,
        { subHeaderText: mayLeaveCash ? cashNote : undefined, warningText: cashWarning },
      );
    case 'STEP_DELIVERY_METHOD_CHOOSE_COMPANY_EXEC': {
      // Looks at the cash method only. If the company executive method were included, picking a
      // cheque on this page would narrow its own list to that currency, and the user could not
      // switch to another.
      const ownMethods = getChosenMethods(
        deliveryInstructions,
        neededFields.filter(field => field === 'CASH'),
      );
      const { chequeCurrency } = deliveryInstructions;
      // Narrows the currencies to the one already chosen if the cash goes by cheque. With NOK and
      // USD allowed and USD chosen for the cash, only the USD cheque is offered. Without a stored
      // currency, or with a cash method that needs none, the full list stays.
      return methodPage(
        'COMPANY_EXEC',
        strings.deliveryInstructions_selection_deliveryMethodChoose_proceedsDelivery_select,
        {},
        // A transaction has one currency for all cheques: the page before has asked for it.
        chequeCurrency && isChequeCurrencyRequired(ownMethods)
          ? { ...selectionData, orderedAllowedChequeCurrencies: [chequeCurrency] }
          : selectionData,
      );
    }

    // Reads the same list that `destinationSteps` counts, so the page and the step agree on how
    // many addresses there are.
    case 'STEP_DELIVERY_ADDRESS_CHOOSE_FROM_MULTIPLE':
      return (
        <DestinationChooseComponent
          describe={addressChoice}
          destinations={DESTINATIONS_ON_FILE.address(selectionData)}
          heading={strings.deliveryInstructions_selection_address_selectQuestion}
          onChange={chosen => choose({ address: chosen })}
          selected={address}
        />
      );
    // Offers only references that suit the methods chosen so far, using the same filter as the
    // step list. `?? []` inside `flatMap` drops stored entries that have no bank reference.
    case 'STEP_DELIVERY_BANK_REF_CHOOSE_FROM_MULTIPLE':
      return (
        <DestinationChooseComponent
          describe={bankReferenceChoice}
          destinations={getCompatibleBankReferences(
            selectionData,
            getChosenMethods(deliveryInstructions, neededFields),
          ).flatMap(stored => stored.bankReference ?? [])}
          heading={strings.deliveryInstructions_selection_bankReference_selectQuestion}
          onChange={chosen => choose({ bankReference: chosen })}
          selected={bankReference}
        />
      );
    // The choice is stored in the instructions, from which the `VERIFY_SELECTED` page that follows
    // reads it.
    case 'STEP_DELIVERY_BROKERAGE_REF_CHOOSE_FROM_MULTIPLE':
      return (
        <DestinationChooseComponent
          describe={brokerageReferenceChoice}
          destinations={DESTINATIONS_ON_FILE.brokerageReference(selectionData)}
          heading={strings.deliveryInstructions_selection_brokerageReference_selectQuestion}
          onChange={chosen => choose({ brokerageReference: chosen })}
          selected={brokerageReference}
        />
      );
    // No verify page follows this choice, so this is where the user sees the SRN reference.
    case 'STEP_DELIVERY_SRN_REF_CHOOSE_FROM_MULTIPLE':
      return (
        <DestinationChooseComponent
          describe={srnReferenceChoice}
          destinations={DESTINATIONS_ON_FILE.srnReference(selectionData)}
          heading={strings.deliveryInstructions_selection_srnReference_selectQuestion}
          onChange={chosen => choose({ srnReference: chosen })}
          selected={srnReference}
        />
      );

    case 'STEP_DELIVERY_ADDRESS_VERIFY_AUTOSELECTED':
      return addressPage(withAppName(strings.deliveryInstructions_selection_address_autoSelected));
    // Arises when no chosen method requires an address and it is needed only for excess proceeds
    // from rounding; the heading says so instead of naming the address as the main destination.
    case 'STEP_DELIVERY_ADDRESS_VERIFY_AUTOSELECTED_EXCESS':
      return addressPage(
        withAppName(strings.deliveryInstructions_selection_address_autoSelected_excess),
      );
    // Comes after a choice by the user, while the autoselected variant stands alone because there
    // was just one reference. The body is the same; the heading differs.
    case 'STEP_DELIVERY_BANK_REF_VERIFY_SELECTED':
      return bankPage(strings.deliveryInstructions_selection_bankReference_selected);
    case 'STEP_DELIVERY_BANK_REF_VERIFY_AUTOSELECTED':
      return bankPage(
        withAppName(strings.deliveryInstructions_selection_bankReference_autoSelected),
      );
    case 'STEP_DELIVERY_BROKERAGE_REF_VERIFY_SELECTED':
      return brokeragePage(strings.deliveryInstructions_selection_brokerageReference_selected);
    case 'STEP_DELIVERY_BROKERAGE_REF_VERIFY_AUTOSELECTED':
      return brokeragePage(
        withAppName(strings.deliveryInstructions_selection_brokerageReference_autoSelected),
      );
    // The method name is taken from the share method, so the SRN reference is described in terms
    // of how the shares are delivered.
    case 'STEP_DELIVERY_SRN_REF_VERIFY_AUTOSELECTED':
      return (
        <Destination
          headerText={withAppName(strings.deliveryInstructions_selection_srnReference_autoSelected)}
        >
          {srnReference && (
            <SrnReferenceViewComponent
              deliveryMethodName={getDeliveryMethodName(
                selectionData,
                deliveryInstructions.shareDeliveryMethod,
              )}
              srnReference={srnReference}
            />
          )}
        </Destination>
      );
    // The reference and its panel text come straight from the selection data, since the user never
    // chooses them; only the address is taken from the instructions.
    case 'STEP_DELIVERY_DRS_REF_VERIFY_AUTOSELECTED':
      return (
        <Destination headerText={strings.deliveryInstructions_selection_drsReference_autoSelected}>
          <DrsReferenceViewComponent
            address={address}
            drsReference={selectionData.drsReference}
            drsReferencePanelInfo={selectionData.drsReferencePanelInfo}
          />
        </Destination>
      );

    // The error pages offer no choice and report no change; the step list puts nothing after them.
    case 'STEP_DELIVERY_ADDRESS_NONE_ERROR':
      return <NothingOnFile text={strings.deliveryInstructions_selection_address_none} />;
    case 'STEP_DELIVERY_BANK_REF_NONE_ERROR':
      return <NothingOnFile text={strings.deliveryInstructions_selection_bankReference_none} />;
    case 'STEP_DELIVERY_BROKERAGE_REF_NONE_ERROR':
      return (
        <NothingOnFile text={strings.deliveryInstructions_selection_brokerageReference_none} />
      );
    case 'STEP_DELIVERY_SRN_REF_NONE_ERROR':
      return <NothingOnFile text={strings.deliveryInstructions_selection_srnReference_none} />;
    // `referenceSteps` is not called for the DRS reference, so this step can only come from the
    // check of a single method in `methodSteps`.
    case 'STEP_DELIVERY_DRS_REF_NONE_ERROR':
      return <NothingOnFile text={strings.deliveryInstructions_selection_drsReference_none} />;

    case 'STEP_DELIVERY_CURRENCY_CONTROL_MESSAGE': {
      // The step can also be listed because of `currencyControlPK`, without any tranche messages,
      // so an empty list has to work here.
      const messages = selectionData.currencyControlMessagesForTrancheElections ?? [];
      // Two messages A and B become "• A" and "• B" with a blank line between them, while a single
      // one is shown without a bullet. With none, `messages[0]` is undefined and the general
      // `currencyControlMessage` is used below.
      const forAllVests =
        messages.length > 1 ? messages.map(message => `• ${message}`).join('\n\n') : messages[0];
      return (
        <DeliveryInstructionsImportantMessageComponent
          messageDetail={forAllVests ?? selectionData.currencyControlMessage}
          messageLabel={strings.deliveryInstructions_currencyControl}
          subHeaderText={messageNote}
        />
      );
    }
    case 'STEP_DELIVERY_PAYROLL_DISBURSEMENT_ONLY_MESSAGE':
      return (
        <DeliveryInstructionsImportantMessageComponent
          messageDetail={selectionData.payrollDisbursementOnlyMessage}
          messageLabel={strings.txScreen_delivery}
          subHeaderText={messageNote}
        />
      );
    // The answer is passed on as stored, including null or undefined, so that the page can show
    // that nothing has been selected yet.
    case 'STEP_DELIVERY_DONATE_RESIDUAL_TO_CHARITY':
      return (
        <DeliveryInstructionsDonateResidualToCharityComponent
          donateResidual={deliveryInstructions.donateResidual}
          onChange={donateResidual => onChange({ ...deliveryInstructions, donateResidual })}
        />
      );
  }
};

/** The page for a transaction with a `deliveryCall`. */
export const deliveryPage =
  <RawData extends WithDelivery>(
    set: (name: 'SET_DELIVERY_INSTRUCTIONS', instructions: DeliveryInstructions) => SetAction,
    getNeededFields: (rawData: RawData) => NeededDeliveryMethodFields,
  ) =>
  ({ rawData, step, change }: WorkflowPageProps<RawData>) => (
    <DeliveryPage
      deliveryInstructions={rawData.deliveryInstructions}
      neededFields={getNeededFields(rawData)}
      onChange={instructions => change(set('SET_DELIVERY_INSTRUCTIONS', instructions))}
      selectionData={rawData.rpcDeliveryInstructionsSelectionData.payload ?? {}}
      step={step}
    />
  );
