/*
 * Provides two text blocks for a page, a title row and a plain informative message, which both
 * take their content as children and go without a test ID when none is given.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

import { PageTitle } from '../../../ui/pages/PageTitle';
import { tID } from '../../../ui/theme/testIds';
import { TxStyles } from '../TxStyles';

type TxInfoMessageProps = { readonly children: ReactNode; readonly testID?: string };

/**
 * Here testID marks the row and textTestID the title inside it, so a test can look up either one.
 */
type TxPageHeaderProps = TxInfoMessageProps & { readonly textTestID?: string };

/** What a page asks or tells, at its top. */
export const TxPageHeader = ({ children, testID, textTestID }: TxPageHeaderProps) => (
  <View style={TxStyles.headerRow} testID={testID && tID(testID)}>
    <PageTitle style={TxStyles.headerText} testID={textTestID && tID(textTestID)}>
      {children}
    </PageTitle>
  </View>
);

/** What helps to answer it. */
export const TxInfoMessage = ({ children, testID }: TxInfoMessageProps) => (
  <View style={TxStyles.infoMessage} testID={testID && tID(testID)}>
    <Text style={TxStyles.infoMessageText}>{children}</Text>
  </View>
);
