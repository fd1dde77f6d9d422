/*
 * Answers GET requests about the signed-in account's holdings, turning them into JSON with the
 * builders of the neighbouring modules. The handlers work on the account that the token opens and
 * look up a single grant or certificate by the key in the path, so a key that matches nothing in
 * that account gives a 404. A currency in the request decides in what money values are told, and
 * the routes that take one differ in their fallback when it is missing.
 */
import { homeCurrency } from '../accountCurrency';
import { certificateDetail } from './certificates';
import { fundCurrency } from '../funds';
import { grantDetail } from './grantDetail';
import { awardTypesOf } from './grants';
import { yearlySummary } from './portfolioByYear';
import { areValuationsVisible, portfolioSummary } from './portfolioSummary';
import { partsInView, retailAccountBalances } from './retailAccounts';
import { json, notFound } from '../routes';
import type { Route } from '../routes';
import { wordsIn } from '../words';

export const portfolioRoutes: readonly Route[] = [
  {
    method: 'GET',
    path: 'ov-ptpapi/v1/portfolio/portfolioSummary/:employeePK/:currency?',
    // employeePK only has to be present in the path; what gets summarised is the account of the
    // session.
    answer: ({ account, params }) => json(portfolioSummary(account, params.currency)),
  },
  {
    method: 'GET',
    path: 'ov-ptpapi/v1/portfolio/grantDetail/:employeeGrantPK/:currency?',
    answer: ({ account, params }) => {
      // Grants are nested under their award type, and grantDetail needs both, so the loop keeps
      // hold of the type while it searches.
      for (const awardType of awardTypesOf(account.holdings)) {
        const grant = awardType.grants.find(
          ({ employeeGrantPK }) => employeeGrantPK === params.employeeGrantPK,
        );
        if (grant) {
          return json(
            grantDetail(awardType, grant, {
              currency: params.currency ?? fundCurrency(grant.fund),
              words: wordsIn(account.dialect),
              valuationsVisible: areValuationsVisible(account.holdings),
            }),
          );
        }
      }
      return notFound();
    },
  },
  {
    method: 'GET',
    path: 'ov-ptpapi/v1/portfolio/stockCertificateDetail/:stockCertificatePK/:currency?',
    answer: ({ account, params }) => {
      const certificate = account.holdings.certificates.find(
        ({ stockCertificatePK }) => stockCertificatePK === params.stockCertificatePK,
      );
      // Without a currency in the path, the certificate is told in that of its own fund.
      return certificate
        ? json(
            certificateDetail(
              certificate,
              account,
              params.currency ?? fundCurrency(certificate.fund),
            ),
          )
        : notFound();
    },
  },
  {
    method: 'GET',
    path: 'ov-ptpapi/v1/participants/:employeePK/yearly-summary',
    answer: ({ account, query }) =>
      json(
        yearlySummary(partsInView(account), query.get('displayCurrency') ?? homeCurrency(account)),
      ),
  },
  {
    method: 'GET',
    path: 'rest/participant/v2/zb/retail-accounts',
    answer: ({ account }) => {
      const accounts = retailAccountBalances(account);
      // Having no retail accounts is answered with a 404, not with an empty list.
      return accounts.length > 0 ? json({ data: { accounts } }) : notFound();
    },
  },
];
