/*
 * Hands four stacks to createTabBar by position: they share one type, so a swapped pair would
 * still compile.
 */
import { createTabBar } from './createTabBar';
import { OvDashboardRoutes } from './OvDashboardRoutes';
import { OvPortfolioRoutes } from './OvPortfolioRoutes';
import { OvSettingRoutes } from './OvSettingRoutes';
import { OvTransactionRoutes } from './OvTransactionRoutes';

export const Tabs = () =>
  createTabBar(OvDashboardRoutes, OvPortfolioRoutes, OvTransactionRoutes, OvSettingRoutes);
