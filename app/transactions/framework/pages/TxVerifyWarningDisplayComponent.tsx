/*
 * Shows a warning banner, below it the global warnings as a bulleted list, and last the caller's
 * own warnings. The banner does not depend on there being any message, so it is for the caller to
 * decide whether the page is needed.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { strings } from '../../../core/i18n/strings';
import type { Maybe } from '../../../core/values/valueTests';
import { BulletedMessages } from '../../../ui/messages/BulletedMessages';
import { PageTitle } from '../../../ui/pages/PageTitle';
import { tID } from '../../../ui/theme/testIds';
import { TxStyles } from '../TxStyles';

type TxVerifyWarningDisplayComponentProps = {
  /**
   * Null and undefined count as an empty list, which suits a page that has only children to show.
   */
  readonly globalWarningMessages: Maybe<readonly string[]>;
  /**
   * Concerns the global warnings alone.
   */
  readonly warningsIsHtml: boolean;
  /** Warnings about a part of the transaction. */
  readonly children?: ReactNode;
};

/** What the service wants the participant to know before the review. */
export const TxVerifyWarningDisplayComponent = ({
  globalWarningMessages,
  warningsIsHtml,
  children,
}: TxVerifyWarningDisplayComponentProps) => (
  <View style={TxStyles.warningContainer}>
    <View style={TxStyles.warningHeader} testID={tID('warningBanner')}>
      <PageTitle style={TxStyles.warningHeaderText}>{strings.general_warning}</PageTitle>
    </View>
    <BulletedMessages
      isHtml={warningsIsHtml}
      messages={globalWarningMessages ?? []}
      testID="warningMessageItem"
    />
    {children}
  </View>
);
