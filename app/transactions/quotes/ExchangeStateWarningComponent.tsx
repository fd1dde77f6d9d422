/*
 * Asks for the opening state of a fund's exchange and shows a warning box when there is something
 * to tell. The question runs through useFreshAnswer and its outcome through exchangeMessage, which
 * decides whether a box is drawn and whether a tap opens an alert. Without launch data the
 * rejected promise counts as a failed request and ends in the error text.
 */
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import { selectLaunchData } from '../../core/session/launchSlice';
import { useAppSelector } from '../../core/store/hooks';
import type { SimpleFundInfo } from '../../core/values/simpleFundInfo';
import { PlatformTouchable } from '../../ui/buttons/PlatformTouchable';
import { Alert } from '../../ui/messages/Alert';
import { WarningIconTypes, WarningMessageView } from '../../ui/messages/WarningMessageView';
import { Colors } from '../../ui/theme/colors';
import { exchangeMessage, isSoldOnExchange } from './exchangeState';
import { exchangeOpeningInfo } from './quotesApi';
import { useFreshAnswer } from './useFreshAnswer';

const styles = StyleSheet.create({
  box: { backgroundColor: Colors.outsideBackground, minHeight: 44, padding: 8 },
});

type ExchangeStateWarningComponentProps = {
  readonly simpleFundInfo: SimpleFundInfo;
  readonly allowedOrderSubTypes?: readonly string[];
};

/** Says that the exchange is closed; a tap tells what that means for an order. */
export const ExchangeStateWarningComponent = ({
  simpleFundInfo,
  allowedOrderSubTypes = [],
}: ExchangeStateWarningComponentProps) => {
  const launchData = useAppSelector(selectLaunchData);
  const { fundPK } = simpleFundInfo;
  // Must stay the same function between renders: useFreshAnswer takes another function for another
  // question, so an inline one would be asked again after each answer, without end.
  const ask = useCallback(
    () => (launchData ? exchangeOpeningInfo(launchData, fundPK) : Promise.reject()),
    [launchData, fundPK],
  );
  const answer = useFreshAnswer(isSoldOnExchange(simpleFundInfo) ? ask : undefined);
  const message = exchangeMessage(answer, allowedOrderSubTypes);
  // Nothing is drawn while the answer is pending, when the state is not a closed one, or when the
  // fund is not sold on an exchange and nothing was asked.
  if (!message) {
    return null;
  }
  // The error text comes without a detail, so it gets no dots and cannot be tapped.
  const { text, detail } = message;
  return (
    <PlatformTouchable disabled={!detail} onPress={() => Alert.alert(text, detail)}>
      <View style={styles.box}>
        <WarningMessageView
          backgroundColor={Colors.genericErrorBackground}
          iconTintColor="#AF2C2C"
          iconType={WarningIconTypes.warningCircle}
          message={detail ? `${text}...` : text}
        />
      </View>
    </PlatformTouchable>
  );
};
