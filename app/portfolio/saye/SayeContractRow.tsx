/*
 * Draws one savings contract as a touchable band with a disclosure indicator. A press pushes the
 * contract's screen with the contract's key as its one prop and the contract's name as a separate
 * argument, so the summary itself does not travel along.
 */
import { StyleSheet, View } from 'react-native';

import { pushScreen } from '../../core/navigation/navigation';
import { SCREEN_SAYE_CONTRACT } from '../../core/navigation/routeNames';
import { OvDisclosureIndicatorAppender } from '../../ui/rows/OvDisclosureIndicatorAppender';
import { OvTouchFeedback } from '../../ui/rows/OvTouchFeedback';
import { Colors } from '../../ui/theme/colors';
import { bandStyle } from '../components/bandStyle';
import type { SayeContractSummary } from './sayeContractRecords';
import { isExpiredOrCancelled } from './sayeContractStatus';
import { SayeContractSummaryHeader } from './SayeContractSummaryHeader';

/**
 * Comes after `bandStyle` in the style list, so its background wins; for a contract that has not
 * ended the entry is false, which React Native skips.
 */
const styles = StyleSheet.create({
  ended: { backgroundColor: Colors.outsideBackground },
});

/** A contract in the list of all; opens it. */
export const SayeContractRow = ({ summary }: { readonly summary: SayeContractSummary }) => (
  <OvTouchFeedback
    onPress={() =>
      pushScreen(
        SCREEN_SAYE_CONTRACT,
        { sayeContractPK: summary.contractPK },
        summary.contractDefName,
      )
    }
    testID={`summaryTx${summary.contractPK}`}
  >
    <View style={[bandStyle, isExpiredOrCancelled(summary) && styles.ended]}>
      <OvDisclosureIndicatorAppender>
        <SayeContractSummaryHeader summary={summary} />
      </OvDisclosureIndicatorAppender>
    </View>
  </OvTouchFeedback>
);
