/*
 * Builds one card per contract: a summary as body, and buttons in a fixed order, first the
 * invitation, then those of each application, last a fresh application. Screens that are only read
 * are pushed directly and marked as views. Applying and changing share one workflow, told apart by
 * the key of the application to be replaced. No contract is filtered out here for lack of buttons.
 */
import { strings } from '../../core/i18n/strings';
import { pushScreen } from '../../core/navigation/navigation';
import {
  SCREEN_SAYE_CONTRACT_APPLICATION,
  SCREEN_SAYE_CONTRACT_APPLY,
  SCREEN_SAYE_CONTRACT_INVITATION,
} from '../../core/navigation/routeNames';
import { mapIntact } from '../../core/values/mapIntact';
import { startTxWorkflow } from '../framework/startTxWorkflow';
import { EligibleSayeContractSummary } from '../saye/EligibleSayeContractSummary';
import {
  applicationsOf,
  type EligibleSayeContract,
  type SayeApplication,
} from '../saye/sayeContractApplicationApi';
import { showCancelPrompt } from '../saye/showCancelPrompt';
import type { TxCard, TxCardButton } from './AvailableTxCard';

/**
 * Null as the second argument asks for a new application; a key names the one that the new
 * application replaces. The call is made while the card is built, and its result becomes the start
 * of the button.
 */
const applyWith = (
  { contractDefinitionPK, contractDefinitionName }: EligibleSayeContract,
  replaceContractApplicationPK: string | null,
) =>
  startTxWorkflow(SCREEN_SAYE_CONTRACT_APPLY, contractDefinitionName, {
    contractDefinitionPK,
    replaceContractApplicationPK,
  });

const applicationButtons = (
  contract: EligibleSayeContract,
  { contractApplicationPK, allowChange }: SayeApplication,
): readonly TxCardButton[] => {
  // Every button below passes this key on or puts it in its test ID, so an application without one
  // offers nothing.
  if (!contractApplicationPK) {
    return [];
  }
  // Changing needs open applications and allowChange, cancelling needs only the first. With
  // applications open and allowChange false, the buttons are view and cancel; in any other status
  // view alone is left.
  const areApplicationsOpen = contract.status === 'APPLICATIONS_OPEN';
  return [
    {
      testID: `viewApplication_${contractApplicationPK}`,
      label: strings.eligibleSayeContract_action_viewApplication,
      start: () =>
        pushScreen(
          SCREEN_SAYE_CONTRACT_APPLICATION,
          { contractApplicationPK },
          contract.contractDefinitionName,
        ),
      isView: true,
    },
    ...(areApplicationsOpen && allowChange
      ? [
          {
            testID: `changeApplication_${contractApplicationPK}`,
            label: strings.eligibleSayeContract_action_changeApplication,
            start: applyWith(contract, contractApplicationPK),
          },
        ]
      : []),
    ...(areApplicationsOpen
      ? [
          {
            testID: `cancelApplication_${contractApplicationPK}`,
            label: strings.eligibleSayeContract_action_cancelApplication,
            start: showCancelPrompt(contractApplicationPK),
          },
        ]
      : []),
  ];
};

/**
 * The invitation key decides whether there is a button and goes to the screen, while the test ID
 * is made from the definition key, as for the apply button.
 */
const invitationButtons = ({
  contractDefinitionPK,
  contractDefinitionName,
  contractInvitationPK,
}: EligibleSayeContract): readonly TxCardButton[] =>
  contractInvitationPK
    ? [
        {
          testID: `viewInvitation_${contractDefinitionPK}`,
          label: strings.eligibleSayeContract_action_viewInvitation,
          start: () =>
            pushScreen(
              SCREEN_SAYE_CONTRACT_INVITATION,
              { contractInvitationPK },
              contractDefinitionName,
            ),
          isView: true,
        },
      ]
    : [];

/** A card for each invitation to save for options, also when it is only to be read. */
export const eligibleSayeContractCards = (
  contracts: readonly EligibleSayeContract[] = [],
): readonly TxCard[] =>
  mapIntact(contracts, contract => ({
    key: `eligibleSayeContract_${contract.contractDefinitionPK}`,
    body: <EligibleSayeContractSummary eligibleSayeContract={contract} />,
    buttons: [
      ...invitationButtons(contract),
      ...applicationsOf(contract).flatMap(application => applicationButtons(contract, application)),
      ...(contract.newApplicationsAllowed
        ? [
            {
              testID: `apply_${contract.contractDefinitionPK}`,
              label: strings.eligibleSayeContract_action_apply,
              start: applyWith(contract, null),
            },
          ]
        : []),
    ],
  }));
