/*
 * Connects the tax certification to its requests: reading the certificates, validating or signing
 * either form, and sending a code by email. Objections are answered with status 422 and the list
 * of errors. Validating leaves the account unchanged, while signing may store the certification.
 */
import { textOf } from '../record';
import { meet } from '../security/requirements';
import { json, refusal } from '../routes';
import type { Route } from '../routes';
import { certify, checkForm, sendTaxCode, taxCertificates } from './taxCertification';

const CERTIFICATES = 'rest/participant/v3/tax-certificates';

/**
 * Gives both forms the same pair of routes, at paths ending in "w9" or "w8ben".
 */
const formRoutes = (form: 'W9' | 'W8BEN'): readonly Route[] => {
  const path = `${CERTIFICATES}/${form.toLowerCase()}`;
  return [
    {
      method: 'POST',
      path,
      answer: ({ account, body }) => {
        const errors = certify(account, form, body);
        if (errors.length > 0) {
          return json({ errors }, 422);
        }
        // Reached only without errors, so a refused form leaves the requirement open.
        meet(account, 'DEFAULT_US_CERTIFICATION');
        return json({});
      },
    },
    {
      method: 'POST',
      path: `${path}/validate`,
      answer: ({ body }) => {
        const errors = checkForm(form, body);
        return errors.length > 0 ? json({ errors }, 422) : json({});
      },
    },
  ];
};

export const taxCertificationRoutes: readonly Route[] = [
  {
    method: 'GET',
    path: CERTIFICATES,
    answer: ({ account }) => {
      const data = taxCertificates(account);
      return data ? json({ data }) : refusal(404, 'NOT_ENABLED');
    },
  },
  ...formRoutes('W9'),
  ...formRoutes('W8BEN'),
  {
    method: 'POST',
    path: 'rest/participant/v2/multi-factor',
    // Building the message also makes and stores the code. It is found only in the world's
    // arrivals, not in the answer.
    answer: ({ world, account, body }) => {
      world.arrivals.push({
        kind: 'email',
        to: textOf(body, 'email') ?? '',
        content: `Your code for the tax certification is ${sendTaxCode(account)}.`,
      });
      return json({});
    },
  },
];
