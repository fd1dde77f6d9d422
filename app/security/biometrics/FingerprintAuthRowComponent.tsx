/*
 * Ties a switch row to the `auth` state: the row shows what the store holds, and a move of the
 * switch goes to `onBiometricToggle`, whose changes to the store come back as the new position.
 */
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { OvSwitchRow } from '../../ui/rows/OvSwitchRow';
import { getBiometricTypeLabel } from './biometricFeature';
import { onBiometricToggle } from './onBiometricToggle';

/** The switch of biometric sign-in. */
export const FingerprintAuthRowComponent = ({ testID }: { readonly testID: string }) => {
  const dispatch = useAppDispatch();
  // No local copy of the position is kept, so a turn-on that fails moves the switch back by
  // itself.
  const auth = useAppSelector(state => state.auth);

  return (
    <OvSwitchRow
      activityInProgress={auth.isBiometricSetupInProgress}
      disabled={!auth.allowedToTransact}
      label={getBiometricTypeLabel(auth.supportedBiometricType)}
      onToggle={isOn => void dispatch(onBiometricToggle(isOn))}
      switchState={auth.isFingerprintAuthEnabled}
      testID={testID}
    />
  );
};
