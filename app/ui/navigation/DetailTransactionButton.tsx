import { useAppSelector } from '../../core/store/hooks';
import { tID } from '../theme/testIds';
import { HeaderRightButton, type HeaderRightButtonProps } from './HeaderRightButton';

/** A header button that starts a transaction; dead while the participant may not transact. */
export const DetailTransactionButton = (props: HeaderRightButtonProps) => {
  const isAllowedToTransact = useAppSelector(state => state.auth.allowedToTransact);

  return (
    <HeaderRightButton
      testID={tID('detailTransactionButton')}
      {...props}
      isDisabled={!isAllowedToTransact}
    />
  );
};
