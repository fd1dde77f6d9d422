/*
 * Answers the settings overview with two fixed flags, the same for every participant.
 */
import { json } from './routes';
import type { Route } from './routes';

export const settingsRoutes: readonly Route[] = [
  {
    method: 'GET',
    path: 'ov-ptpapi/v1/participants/:employeePK/settings-overview',
    answer: () => json({ showBankAccounts: true, showChangeTransactionPassword: true }),
  },
];
