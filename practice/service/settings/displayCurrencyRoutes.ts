import { json } from '../routes';
import type { Route } from '../routes';

export const displayCurrencyRoutes: readonly Route[] = [
  {
    // The body is the bare code as JSON text; none stands for no conversion.
    method: 'POST',
    path: 'ov-ptpapi/v1/participants/:employeePK/display-currency',
    answer: ({ account, body }) => {
      account.displayCurrency = typeof body === 'string' ? body : undefined;
      return json({});
    },
  },
];
