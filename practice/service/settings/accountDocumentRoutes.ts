/*
 * Serves the list of an account's documents and the files that the list links to.
 * `accountDocuments` builds the links and the routes here answer them, so the two have to change
 * together. Files are made on request from the holdings, except for the fixed tax guide and
 * report.
 */
import { accountDocuments, REPORTS, statement, TAX_GUIDE } from './accountDocuments';
import { agreementOf, findGrant, writingOf } from '../enrolment/agreements';
import { documentFile } from '../documents';
import { html, json, notFound } from '../routes';
import type { Route } from '../routes';

const FILES = 'rest/participant/v4/files';

export const accountDocumentRoutes: readonly Route[] = [
  {
    method: 'GET',
    path: 'rest/participant/v3/documents',
    answer: ({ account }) => json({ data: accountDocuments(account) }),
  },
  {
    method: 'GET',
    path: `${FILES}/grants/:grantId/:place`,
    answer: ({ account, params: { grantId, place } }) => {
      const found = findGrant(account.holdings, grantId);
      if (!found) {
        return notFound();
      }
      const { format, otherDocuments } = agreementOf(found.grant);
      if (place === 'agreement') {
        return documentFile(format, writingOf(found));
      }
      // Besides 'agreement', `place` is an index into `otherDocuments`: '0' is the first. A word
      // becomes NaN and finds nothing, which ends in `notFound` like an index past the end.
      const other = otherDocuments[Number(place)];
      return other ? documentFile(other.format, writingOf(found, Number(place))) : notFound();
    },
  },
  {
    method: 'GET',
    path: `${FILES}/statements/:month`,
    answer: ({ account, params: { month = '' } }) => documentFile('PDF', statement(account, month)),
  },
  { method: 'GET', path: `${FILES}/tax-guide`, answer: () => html(TAX_GUIDE) },
  {
    method: 'GET',
    path: `${FILES}/reports/slow`,
    answer: () => ({
      ...documentFile('PDF', {
        title: REPORTS.slow,
        paragraphs: ['It was a good year for the company and for those who work there.'],
      }),
      delayMs: 5000,
    }),
  },
];
