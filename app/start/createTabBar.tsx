import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { ParamListBase } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { isPlatformIOS } from '../core/device/device';
import { strings } from '../core/i18n/strings';
import { isViewSeen } from '../core/navigation/tapsAndDialogs';
import {
  DASHBOARD_TAB,
  PORTFOLIO_TAB,
  SETTINGS_TAB,
  TRANSACTIONS_TAB,
} from '../core/session/tabsSlice';
import dashboardIcon from '../images/tabbar/dashboard.png';
import portfolioIcon from '../images/tabbar/portfolio.png';
import settingsIcon from '../images/tabbar/settings.png';
import transactionsIcon from '../images/tabbar/transactions.png';
import { AboveEdge } from '../ui/pages/AboveEdge';
import { Colors } from '../ui/theme/colors';
import { tID } from '../ui/theme/testIds';
import { ovFontStyle } from '../ui/theme/typography';
import { guarded } from '../ui/navigation/ScreenGuard';
import { TabBarItem } from './TabBarItem';

const Tab = createBottomTabNavigator<ParamListBase>();

const icons = {
  [DASHBOARD_TAB]: dashboardIcon,
  [PORTFOLIO_TAB]: portfolioIcon,
  [TRANSACTIONS_TAB]: transactionsIcon,
  [SETTINGS_TAB]: settingsIcon,
};

const label = (tab: keyof typeof icons): string => {
  switch (tab) {
    case DASHBOARD_TAB:
      return strings.dashboard_screen_title;
    case PORTFOLIO_TAB:
      return strings.portfolioScreen_portfolio;
    case TRANSACTIONS_TAB:
      return strings.txScreen_transactions;
    case SETTINGS_TAB:
      return strings.settingsScreen_title;
  }
};

const tabOptions = (tab: keyof typeof icons) => () => ({
  title: label(tab),
  tabBarButtonTestID: tID(tab),
  tabBarAccessibilityLabel: label(tab),
  tabBarIcon: ({ color }: { readonly color: string }) => (
    <TabBarItem source={icons[tab]} tintColor={color} />
  ),
});

const barOptions = (bottomInset: number) =>
  ({
    headerShown: false,
    // Android would lift it onto the keyboard, where forms need the room.
    tabBarHideOnKeyboard: !isPlatformIOS(),
    tabBarStyle: {
      height: (isPlatformIOS() ? 50 : 56) + bottomInset,
      backgroundColor: Colors.contentBackground,
      borderTopColor: '#dad8d6',
    },
    // Takes back the tabs' own padding: on a narrow phone a long word needs the whole width.
    tabBarItemStyle: { marginHorizontal: -5 },
    // As in the phone's own tab bars: four names side by side have no room to grow.
    tabBarAllowFontScaling: false,
    tabBarLabelStyle: {
      ...ovFontStyle('normal'),
      // The tab bar asks for a medium weight, which iPhones would draw in the bold face.
      fontWeight: 'normal',
      fontSize: 11,
      textAlign: 'center',
      // Into the tab's own padding, or narrow phones cut "Configurações".
      marginHorizontal: -4,
      maxWidth: '112%',
      paddingTop: 2,
      paddingBottom: 4,
    },
    tabBarActiveTintColor: Colors.selectedItemColor,
  }) as const;

/** Where a page ended with its button, the bar would take the second of two fast taps. */
const listeners = {
  tabPress: (event: { readonly preventDefault: () => void }) => {
    if (!isViewSeen()) {
      event.preventDefault();
    }
  },
};

const aboveBar = (layout: Parameters<typeof guarded>[0]) => (
  <AboveEdge>{guarded(layout)}</AboveEdge>
);

/** The four tabs; each keeps its own stack while the others are in view. */
export const createTabBar = (
  dashboardStack: ComponentType,
  portfolioStack: ComponentType,
  transactionsStack: ComponentType,
  settingsStack: ComponentType,
) => (
  // A phone's own keys at the bottom come and go, as in a split screen.
  <SafeAreaInsetsContext.Consumer>
    {insets => (
      <Tab.Navigator
        screenLayout={aboveBar}
        screenListeners={listeners}
        screenOptions={barOptions(insets?.bottom ?? 0)}
      >
        <Tab.Screen
          component={dashboardStack}
          name={DASHBOARD_TAB}
          options={tabOptions(DASHBOARD_TAB)}
        />
        <Tab.Screen
          component={portfolioStack}
          name={PORTFOLIO_TAB}
          options={tabOptions(PORTFOLIO_TAB)}
        />
        <Tab.Screen
          component={transactionsStack}
          name={TRANSACTIONS_TAB}
          options={tabOptions(TRANSACTIONS_TAB)}
        />
        <Tab.Screen
          component={settingsStack}
          name={SETTINGS_TAB}
          options={tabOptions(SETTINGS_TAB)}
        />
      </Tab.Navigator>
    )}
  </SafeAreaInsetsContext.Consumer>
);
