/*
 * Shows the warnings that came back from the verify call: those on the whole withdrawal first,
 * then a headed list for each fund that has some. The funds are taken from the participant's
 * choice and their messages looked up by key, so the names and their order come from the record,
 * not from the answer.
 */
import { Fragment } from 'react';
import { StyleSheet, Text } from 'react-native';

import { asLabel } from '../../../core/i18n/joining';
import { isPopulatedArray } from '../../../core/values/valueTests';
import { BulletedMessages } from '../../../ui/messages/BulletedMessages';
import { ovFontStyle, ovTypography } from '../../../ui/theme/typography';
import { TxVerifyWarningDisplayComponent } from '../../framework/pages/TxVerifyWarningDisplayComponent';
import type { WorkflowPageProps } from '../../framework/WorkflowPage';
import { getChosenFunds } from '../chosenFund';
import type { WithdrawalRecord } from '../withdrawalRecord';
import { getFundName } from '../withdrawalTexts';

const styles = StyleSheet.create({
  fund: { ...ovTypography('Body'), ...ovFontStyle('bold'), paddingHorizontal: 16, paddingTop: 8 },
});

/** What the service wants the participant to know, of the whole and of each fund. */
export const WithdrawalVerifyWarningDisplayComponent = ({
  rawData,
}: WorkflowPageProps<WithdrawalRecord>) => {
  // Without a payload both lists are undefined, and then no warnings are passed on.
  const { globalWarningMessages, savingsPlanFunds } = rawData.rpcVerify.payload ?? {};
  return (
    <TxVerifyWarningDisplayComponent
      globalWarningMessages={globalWarningMessages}
      warningsIsHtml={false}
    >
      {getChosenFunds(rawData).map(({ plan, fund: { savingsPlanFundPK }, simpleFundInfo }) => {
        // Undefined when the answer does not mention this fund.
        const messages = savingsPlanFunds?.find(
          one => one.savingsPlanFundPK === savingsPlanFundPK,
        )?.warningMessages;
        // Guards the heading as well as the list, so a fund with no messages leaves no trace on
        // the page.
        return (
          isPopulatedArray(messages) && (
            <Fragment key={savingsPlanFundPK}>
              <Text accessibilityRole="header" style={styles.fund}>
                {asLabel(plan.savingsPlanName) + getFundName(simpleFundInfo)}
              </Text>
              <BulletedMessages messages={messages} testID="warningMessageItem" />
            </Fragment>
          )
        );
      })}
    </TxVerifyWarningDisplayComponent>
  );
};
