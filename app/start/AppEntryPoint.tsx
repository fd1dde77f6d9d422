/*
 * Chooses what the app shows at its top level: a login requirement, device registration, the
 * linked accounts or the main stack. `selectRoute` derives the route from the store, so screens
 * move on by changing the state, not by navigating here. The navigator holds just the one screen
 * of that route.
 */
import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect, type ComponentType } from 'react';

import { viewHasChanged } from '../core/navigation/tapsAndDialogs';
import {
  LOGIN_REQUIREMENT_EXCHANGE_AGREEMEMENTS,
  LOGIN_REQUIREMENT_MFA,
  LOGIN_REQUIREMENT_TAX_CERTIFICATION,
  MAIN_STACK,
  SCREEN_DEVICE_REGISTRATION,
  SCREEN_LINKED_ACCOUNT_SUMMARY,
} from '../core/navigation/routeNames';
import { useAppSelector } from '../core/store/hooks';
import { LinkedPortfolioSummaryScreen } from '../portfolio/accounts/LinkedPortfolioSummaryScreen';
import { IdpDeviceRegistrationModal } from '../security/device-registration/IdpDeviceRegistrationModal';
import { ExchangeAgreementLoginRequirementRoutes } from '../security/exchangeAgreement/ExchangeAgreementLoginRequirementRoutes';
import { OvIdpRoutes } from '../security/verification/OvIdpRoutes';
import { OvTaxCertificationRoutes } from '../tax/OvTaxCertificationRoutes';
import { MainStack } from './MainStack';
import { guarded } from '../ui/navigation/ScreenGuard';
import { selectRoute, type EntryRoute } from './selectRoute';

const Entry = createNativeStackNavigator<ParamListBase>();

/**
 * The `Record` over `EntryRoute` makes the compiler ask for an entry when a route is added. Each
 * entry is a function because `getComponent` wants one and calls it only when the screen is drawn.
 */
const stacks: Readonly<Record<EntryRoute, () => ComponentType>> = {
  [LOGIN_REQUIREMENT_MFA]: () => OvIdpRoutes,
  [SCREEN_DEVICE_REGISTRATION]: () => IdpDeviceRegistrationModal,
  [SCREEN_LINKED_ACCOUNT_SUMMARY]: () => LinkedPortfolioSummaryScreen,
  [LOGIN_REQUIREMENT_TAX_CERTIFICATION]: () => OvTaxCertificationRoutes,
  [LOGIN_REQUIREMENT_EXCHANGE_AGREEMEMENTS]: () => ExchangeAgreementLoginRequirementRoutes,
  [MAIN_STACK]: () => MainStack,
};

/** Shows one route at a time; another one takes its place with all that it held. */
export const AppEntryPoint = () => {
  const route = useAppSelector(selectRoute);
  // Runs after the first drawing and after each change of route, not on other renders.
  useEffect(viewHasChanged, [route]);

  return (
    <Entry.Navigator screenLayout={guarded} screenOptions={{ headerShown: false }}>
      <Entry.Screen key={route} getComponent={stacks[route]} name={route} />
    </Entry.Navigator>
  );
};
