import { shallowEqual } from 'react-redux';

import { useAppSelector } from '../core/store/hooks';
import { OvOuterScrollView } from '../ui/pages/OvOuterScrollView';
import { getAuthenticationRows } from './authenticationRows';
import { SecurityRows } from './SecurityRows';

/** The security settings of an edition that asks for a code before it shows them. */
export const SecurityListScreen = () => {
  const rows = useAppSelector(getAuthenticationRows, shallowEqual);

  return (
    <OvOuterScrollView>
      <SecurityRows biometricsTestID="settingsBiometrics" rows={rows} />
    </OvOuterScrollView>
  );
};
