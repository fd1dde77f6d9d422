/*
 * Builds the two pages of suspending or resuming contributions: one to confirm and one for the
 * receipt. The caller's texts make the difference between the two workflows. The first page words
 * the launch answer and moves on by its button; the second shows fixed texts and reads nothing
 * from the record.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

import { OvFullWidthButton } from '../../../ui/buttons/OvFullWidthButton';
import { OvOuterScrollViewWithStaticButtons } from '../../../ui/pages/OvOuterScrollViewWithStaticButtons';
import { TxCompleteComponent } from '../../framework/pages/TxCompleteComponent';
import { TxPageHeader } from '../../framework/pages/TxPageHeader';
import { TxStyles } from '../../framework/TxStyles';
import type { PagesOf } from '../../framework/WorkflowPage';
import type { ContributionsSlice, SayeContributionsLaunch } from './contributionsSlices';

export interface ContributionsTexts {
  /** What is done, on its button as over its receipt. */
  readonly action: () => string;
  /** What the participant confirms, paragraph by paragraph; one that lacks its amount is left out. */
  readonly describe: (launch: SayeContributionsLaunch) => readonly ReactNode[];
  /**
   * The message of the receipt, below the header that `action` gives.
   */
  readonly received: () => string;
}

export const contributionsPages = ({
  action,
  describe,
  received,
}: ContributionsTexts): PagesOf<ContributionsSlice> => ({
  // Without a launch payload `describe` gets an empty object, so it must cope with each field
  // being absent. A paragraph that is false, null or undefined renders nothing but still counts in
  // the index: if the first of three is left out, the others keep the keys 1 and 2.
  STEP_VERIFY: ({ rawData: { rpcLaunch }, handleNext }) => (
    <OvOuterScrollViewWithStaticButtons
      buttons={<OvFullWidthButton label={action()} onPress={handleNext} />}
    >
      <TxPageHeader>{rpcLaunch.payload?.contractDefName}</TxPageHeader>
      <View style={TxStyles.simpleMessageBlock}>
        {describe(rpcLaunch.payload ?? {}).map(
          (paragraph, index) =>
            paragraph && (
              <View key={index} style={TxStyles.simpleMessage}>
                <Text style={TxStyles.simpleMessageText}>{paragraph}</Text>
              </View>
            ),
        )}
      </View>
    </OvOuterScrollViewWithStaticButtons>
  ),
  STEP_COMPLETE: ({ exitWorkflow }) => (
    <TxCompleteComponent
      exitWorkflow={exitWorkflow}
      header={action()}
      plainTextMessage={received()}
    />
  ),
});
