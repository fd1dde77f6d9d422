import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { strings } from '../../core/i18n/strings';
import {
  exitFromCancelTransactionWorkflow,
  exitFromTransactionWorkflow,
  getPassedNavigationProps,
  type ScreenProps,
} from '../../core/navigation/navigation';
import type { SCREEN_TX_ORDER_CANCEL } from '../../core/navigation/routeNames';
import { useAppDispatch } from '../../core/store/hooks';
import { ListRowSeparator } from '../../ui/rows/ListRowSeparator';
import { OvFullWidthButton } from '../../ui/buttons/OvFullWidthButton';
import { OvOuterScrollViewWithStaticButtons } from '../../ui/pages/OvOuterScrollViewWithStaticButtons';
import { ovTypography } from '../../ui/theme/typography';
import { TxListItemHeaderComponent } from '../history/list-item/TxListItemHeaderComponent';
import { TxListItemSummaryComponent } from '../history/list-item/TxListItemSummaryComponent';
import { attemptIsotCancel } from './cancelExercise';

const styles = StyleSheet.create({
  transaction: { padding: 12 },
  question: { ...ovTypography('Body'), padding: 12 },
});

/** Asks before a pending exercise is taken back. */
export const TxOrderCancelScreen = ({
  navigation,
  route,
}: ScreenProps<typeof SCREEN_TX_ORDER_CANCEL>) => {
  const { txListItem } = getPassedNavigationProps(route);
  const dispatch = useAppDispatch();
  const [isCancelling, setIsCancelling] = useState(false);

  const leave = () => {
    // Who went back meanwhile stays where they are.
    if (navigation.isFocused()) {
      exitFromCancelTransactionWorkflow(navigation);
    }
  };
  const cancel = async () => {
    setIsCancelling(true);
    await dispatch(attemptIsotCancel(txListItem.isotGroupPK, leave));
    setIsCancelling(false);
  };

  return (
    <OvOuterScrollViewWithStaticButtons
      buttons={
        <>
          <OvFullWidthButton
            isDisabled={isCancelling}
            label={strings.button_confirm}
            onPress={() => void cancel()}
          />
          <OvFullWidthButton
            label={strings.button_goBack}
            onPress={() => exitFromTransactionWorkflow(navigation)}
          />
        </>
      }
    >
      <View style={styles.transaction}>
        <TxListItemHeaderComponent txListItem={txListItem} />
        <TxListItemSummaryComponent txListItem={txListItem} />
      </View>
      <ListRowSeparator />
      <Text style={styles.question}>{strings.txChange_cancel_prompt_message}</Text>
    </OvOuterScrollViewWithStaticButtons>
  );
};
