/*
 * Makes the compiler prove that each route name stands in a stack's table or is an entry route; it
 * holds types alone, so none of these modules is loaded for it.
 */
import type { RouteName } from '../core/navigation/routeProps';
import type { EntryRoute } from './selectRoute';

/** The tables of all stacks. */
type Routes =
  | typeof import('./MainStack').routes
  | ReturnType<typeof import('./workflowRoutes').OvTxnTrancheElectionRoutes>['routes']
  | ReturnType<typeof import('./workflowRoutes').OvTransactionWorkflowGroupScreens>['routes']
  | typeof import('./OvDashboardRoutes').routes
  | typeof import('./OvPortfolioRoutes').routes
  | typeof import('./OvTransactionRoutes').routes
  | typeof import('./OvSettingRoutes').routes
  | typeof import('../messages/OvMessageRoutes').routes
  | typeof import('../forms/FormSchemaWorkflowRoutes').routes
  | typeof import('../tax/OvTaxCertificationRoutes').routes
  | typeof import('../security/verification/OvIdpRoutes').routes
  | typeof import('../enrolment/grant-agreement/GrantAgreementModal').routes
  | typeof import('../enrolment/award-choice/FlexibleGrantElectionModal').routes
  | typeof import('../enrolment/ptpm/PtpmEnrolmentAgreementModal').routes
  | typeof import('../enrolment/us423/us423Modals').enrolmentRoutes
  | typeof import('../enrolment/us423/us423Modals').changeRoutes;

/**
 * Passes only when nothing is left over, since never fits any constraint. If the names are A and B
 * and the tables hold just A, Exclude leaves B, which isn't the sentence asked for, and the error
 * quotes it.
 */
type NoneOf<Names extends 'a route in the table of a stack'> = Names;

/** An error here names the routes that stand in no stack: nobody could open them. */
export type RouteInNoStack = NoneOf<Exclude<RouteName, Routes[number]['routeName'] | EntryRoute>>;
