/*
 * Declares two groups of screens for guided transactions, each pairing a route name with a
 * function that gives its screen component. Both groups build their header with workflowOptions,
 * which spreads the workflow header, then the default stack look, then its two header flags; where
 * a key comes twice the later one wins, so the defaults may not be moved below the flags. What is
 * passed to route as a third argument belongs to that one screen, for cases where the group's
 * header does not fit.
 */
import {
  SCREEN_BSOT_ELECTION,
  SCREEN_ISOT_CREATE,
  SCREEN_SAYE_CONTRACT_APPLY,
  SCREEN_SAYE_CONTRACT_CANCEL,
  SCREEN_SAYE_RESUME_CONTRIBUTIONS,
  SCREEN_SAYE_SAVINGS_REFUND,
  SCREEN_SAYE_SUSPEND_CONTRIBUTIONS,
  SCREEN_TRANCHE_FRACTIONAL_ELECTIONS,
  SCREEN_TRANCHE_LEVEL_RELEASE_ELECTIONS,
  SCREEN_TRANCHE_LEVEL_RELEASE_ELECTIONS_STEP_DISPLAY,
  SCREEN_TRANSACTION_PIN,
  SCREEN_TX_ORDER_CANCEL,
  SCREEN_TX_ORDER_CHANGE,
  SCREEN_WITHDRAWAL_CREATE,
} from '../core/navigation/routeNames';
import type { RouteGroup, ScreenOptionsInput } from '../ui/navigation/OvNativeStackNavigator';
import { getTransactionPinHeader, getTransactionWorkflowHeader } from '../ui/navigation/headers';
import { TransactionPinScreen } from '../security/pin/TransactionPinScreen';
import { route } from '../ui/navigation/route';
import { defaultStackNavigatorConfig } from '../ui/navigation/stackAppearance';
import { TxOrderCancelScreen } from '../transactions/order-change/TxOrderCancelScreen';
import { TxOrderChangeScreen } from '../transactions/order-change/TxOrderChangeScreen';
import { IsotCreateScreen } from '../transactions/exercise/IsotCreateScreen';
import { BsotElectionScreen } from '../transactions/release/election/BsotElectionScreen';
import { TrancheFractionalElectionsScreen } from '../transactions/release/tranches/TrancheFractionalElectionsScreen';
import { TrancheReleaseElectionStepDisplayScreen } from '../transactions/release/tranches/TrancheReleaseElectionStepDisplayScreen';
import { TrancheReleaseElectionViewEditScreen } from '../transactions/release/tranches/TrancheReleaseElectionViewEditScreen';
import { WithdrawalCreateScreen } from '../transactions/withdrawal/WithdrawalCreateScreen';
import { SayeContractApplyScreen } from '../transactions/saye/apply/SayeContractApplyScreen';
import {
  SayeContractCancelScreen,
  SayeSavingsRefundScreen,
} from '../transactions/saye/closing/closingScreens';
import {
  SayeResumeContributionsScreen,
  SayeSuspendContributionsScreen,
} from '../transactions/saye/contributions/contributionsScreens';

/** A guided transaction is left through Cancel, never through a back button. */
const workflowOptions = (input: ScreenOptionsInput) => ({
  ...getTransactionWorkflowHeader(input),
  ...defaultStackNavigatorConfig(input),
  headerShown: true,
  headerBackVisible: false,
});

/**
 * The first two screens take the options of the group as they are, and only the third brings its
 * own. "satisfies" checks the object against RouteGroup without widening it, so callers still see
 * the exact type of its routes.
 */
export const OvTxnTrancheElectionRoutes = () =>
  ({
    routes: [
      route(SCREEN_TRANCHE_LEVEL_RELEASE_ELECTIONS, () => TrancheReleaseElectionViewEditScreen),
      route(
        SCREEN_TRANCHE_LEVEL_RELEASE_ELECTIONS_STEP_DISPLAY,
        () => TrancheReleaseElectionStepDisplayScreen,
      ),
      // It only tells, and on an iPhone nothing else would lead back from it.
      route(SCREEN_TRANCHE_FRACTIONAL_ELECTIONS, () => TrancheFractionalElectionsScreen, {
        headerBackVisible: true,
        // A function that draws nothing empties the right side of the header. Leaving the key out
        // would let through whatever the options of the group put there.
        headerRight: () => null,
      }),
    ],
    // The presentation comes after the spread, so it holds whatever the shared options say. It
    // opens these screens as a modal over the full screen, which the group below does not ask for.
    groupScreenOptions: input => ({ ...workflowOptions(input), presentation: 'fullScreenModal' }),
  }) satisfies RouteGroup;

/**
 * The PIN screen is part of this group, so a transaction can ask for the PIN within the same
 * stack, but it brings header options of its own.
 */
export const OvTransactionWorkflowGroupScreens = () =>
  ({
    routes: [
      route(SCREEN_WITHDRAWAL_CREATE, () => WithdrawalCreateScreen),
      route(SCREEN_BSOT_ELECTION, () => BsotElectionScreen),
      route(SCREEN_ISOT_CREATE, () => IsotCreateScreen),
      route(SCREEN_TX_ORDER_CHANGE, () => TxOrderChangeScreen),
      // Its own buttons say all: one more Cancel would leave, and cancel nothing.
      route(SCREEN_TX_ORDER_CANCEL, () => TxOrderCancelScreen, { headerRight: () => null }),
      route(SCREEN_SAYE_CONTRACT_APPLY, () => SayeContractApplyScreen),
      route(SCREEN_SAYE_CONTRACT_CANCEL, () => SayeContractCancelScreen),
      route(SCREEN_SAYE_SAVINGS_REFUND, () => SayeSavingsRefundScreen),
      route(SCREEN_SAYE_SUSPEND_CONTRIBUTIONS, () => SayeSuspendContributionsScreen),
      route(SCREEN_SAYE_RESUME_CONTRIBUTIONS, () => SayeResumeContributionsScreen),
      route(SCREEN_TRANSACTION_PIN, () => TransactionPinScreen, getTransactionPinHeader),
    ],
    groupScreenOptions: workflowOptions,
  }) satisfies RouteGroup;
