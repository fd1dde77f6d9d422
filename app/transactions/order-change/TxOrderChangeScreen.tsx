/*
 * Runs the order change as a workflow: the shared workflow screen gets the pages, the rules for
 * each step and the workflow itself, and starts from the transaction passed with the route. It
 * shows neither a step bar nor a cancel button of its own.
 */
import { strings } from '../../core/i18n/strings';
import { getPassedNavigationProps, type ScreenProps } from '../../core/navigation/navigation';
import type { SCREEN_TX_ORDER_CHANGE } from '../../core/navigation/routeNames';
import { WorkflowScreen } from '../framework/WorkflowScreen';
import type { TxListItem } from '../history/list-item/txListItem';
import { validateStep } from './orderChangeRules';
import { txOrderChange } from './txOrderChange';
import { txOrderChangePages } from './txOrderChangePages';

/**
 * Declares that whoever opens this route must pass the transaction.
 */
declare module '../../core/navigation/routeProps' {
  interface RouteProps {
    readonly [SCREEN_TX_ORDER_CHANGE]: { readonly txListItem: TxListItem };
  }
}

/** Asks to change or cancel an open order. */
export const TxOrderChangeScreen = ({
  navigation,
  route,
}: ScreenProps<typeof SCREEN_TX_ORDER_CHANGE>) => (
  <WorkflowScreen
    completeHeader={strings.txChange_completeHeader_changeOrder}
    hasCancel={false}
    hasStepBar={false}
    navigation={navigation}
    pages={txOrderChangePages}
    start={getPassedNavigationProps(route)}
    validateStep={validateStep}
    workflow={txOrderChange}
  />
);
