/*
 * Serves an account's notices and its tasks through two GET routes; the notices go out as they
 * are, the tasks wrapped in `data`.
 */
import { noticesOf } from './notices';
import { json } from '../routes';
import type { Route } from '../routes';
import { tasksOf } from './tasks';

export const noticeRoutes: readonly Route[] = [
  {
    method: 'GET',
    path: 'ov-ptpapi/v1/participants/:employeePK/notifications',
    answer: ({ account }) => json(noticesOf(account.identity.employeePK)),
  },
  {
    method: 'GET',
    path: 'rest/participant/v2/tasks',
    answer: ({ account }) => json({ data: tasksOf(account) }),
  },
];
