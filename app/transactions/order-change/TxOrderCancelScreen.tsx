/*
 * Shows a pending exercise and asks whether to cancel it. Confirming dispatches the cancellation
 * through the submission hook, which also supplies the flag that disables both buttons meanwhile.
 * Going back leaves the workflow by another exit and sends nothing.
 */
import { StyleSheet, Text } from 'react-native';

import { strings } from '../../core/i18n/strings';
import {
  exitFromCancelTransactionWorkflow,
  exitFromTransactionWorkflow,
  getPassedNavigationProps,
  type ScreenProps,
} from '../../core/navigation/navigation';
import type { SCREEN_TX_ORDER_CANCEL } from '../../core/navigation/routeNames';
import { useAppDispatch } from '../../core/store/hooks';
import { OvFullWidthButton } from '../../ui/buttons/OvFullWidthButton';
import { useSubmission } from '../../ui/navigation/useSubmission';
import { OvOuterScrollViewWithStaticButtons } from '../../ui/pages/OvOuterScrollViewWithStaticButtons';
import { ovTypography } from '../../ui/theme/typography';
import type { TxListItem } from '../history/list-item/txListItem';
import { attemptIsotCancel } from './cancelExercise';
import { TransactionBlock } from './pages/TransactionBlock';

/**
 * Merges the props of this route into the shared interface. The route name is imported as a type,
 * since it is needed here for typing alone.
 */
declare module '../../core/navigation/routeProps' {
  interface RouteProps {
    readonly [SCREEN_TX_ORDER_CANCEL]: { readonly txListItem: TxListItem };
  }
}

const styles = StyleSheet.create({
  question: { ...ovTypography('Body'), padding: 16 },
});

/** Asks before a pending exercise is taken back. */
export const TxOrderCancelScreen = ({
  navigation,
  route,
}: ScreenProps<typeof SCREEN_TX_ORDER_CANCEL>) => {
  const { txListItem } = getPassedNavigationProps(route);
  const dispatch = useAppDispatch();
  // One flag for both buttons: nobody can confirm twice or go back while the request is under way.
  const { isSubmitting, submit } = useSubmission(navigation);

  // Handed on as `onCancelled` and run once the message of success has been read, not as soon as
  // the service answers. A refused cancellation is not meant to leave by this way.
  const leave = () => exitFromCancelTransactionWorkflow(navigation);

  return (
    <OvOuterScrollViewWithStaticButtons
      buttons={
        <>
          <OvFullWidthButton
            isDisabled={isSubmitting}
            label={strings.button_confirm}
            onPress={() => submit(() => dispatch(attemptIsotCancel(txListItem.isotGroupPK, leave)))}
          />
          <OvFullWidthButton
            isDisabled={isSubmitting}
            label={strings.button_goBack}
            onPress={() => exitFromTransactionWorkflow(navigation)}
          />
        </>
      }
    >
      <TransactionBlock txListItem={txListItem} />
      <Text style={styles.question}>{strings.txChange_cancel_prompt_message}</Text>
    </OvOuterScrollViewWithStaticButtons>
  );
};
