import type { ReactNode } from 'react';

import { strings } from '../../../core/i18n/strings';
import { OvFullWidthButton } from '../../../ui/buttons/OvFullWidthButton';
import { OvOuterScrollViewWithStaticButtons } from '../../../ui/pages/OvOuterScrollViewWithStaticButtons';
import type { TxListItem } from '../../history/list-item/txListItem';
import { TransactionBlock } from './TransactionBlock';
import { TxPageHeader } from '../../framework/pages/TxPageHeader';

type OrderChangePageProps = {
  readonly header: string;
  readonly txListItem: TxListItem;
  /** Lead on; below them there is always one that leads back. */
  readonly buttons: ReactNode;
  readonly goBack: () => void;
  readonly children?: ReactNode;
};

/** What all pages about the change of an order have in common. */
export const OrderChangePage = ({
  header,
  txListItem,
  buttons,
  goBack,
  children,
}: OrderChangePageProps) => (
  <OvOuterScrollViewWithStaticButtons
    buttons={
      <>
        {buttons}
        <OvFullWidthButton label={strings.button_goBack} onPress={goBack} />
      </>
    }
  >
    <TxPageHeader>{header}</TxPageHeader>
    <TransactionBlock txListItem={txListItem} />
    {children}
  </OvOuterScrollViewWithStaticButtons>
);
