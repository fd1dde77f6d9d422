/*
 * Lists the documents of an account and serves the files behind the links in that list. Accepted
 * grants bring their agreements, and quarterly statements are always added; the file routes then
 * write the content anew from the holdings on each request. The list and the file routes therefore
 * have to agree on the paths and on the index that stands for an other document.
 */
import { agreementOf, findGrant, writingOf } from './agreements';
import { inMonths } from './dates';
import { documentFile } from './documents';
import { json, notFound } from './routes';
import type { Route } from './routes';
import type { Account } from './world';

const QUARTERS = 4;

/**
 * Goes back three months at a time and keeps year and month. In May this gives February, then
 * November, August and May of the year before.
 */
const statements = () =>
  Array.from({ length: QUARTERS }, (_, index) => inMonths(-3 * (index + 1)).slice(0, 7));

/** What has been accepted, and a statement for each quarter. */
const accountDocuments = ({ holdings }: Account) => {
  // A grant that still has an acceptance is left out. Accepting clears that field, which is what
  // brings the grant into this list.
  const accepted = holdings.awardTypes
    .flatMap(({ grants }) => grants)
    .filter(({ acceptance }) => !acceptance);
  const agreements = accepted.map(grant => {
    const link = `/v4/files/grants/${grant.employeeGrantPK}`;
    return {
      label: `${grant.name} (${grant.number})`,
      link: `${link}/agreement`,
      subDocuments: agreementOf(grant).otherDocuments.map(({ name }, index) => ({
        label: name,
        link: `${link}/${index}`,
      })),
    };
  });
  return [
    ...(agreements.length > 0
      ? [
          {
            label: 'Agreements',
            subcategories: [
              { label: 'Grant Agreements', type: 'GRANT_AGREEMENT', documents: agreements },
            ],
          },
        ]
      : []),
    {
      label: 'Statements',
      subcategories: [
        {
          label: 'Quarterly Statements',
          type: 'STATEMENT',
          documents: statements().map(month => ({
            label: `Statement ${month}`,
            link: `/v4/files/statements/${month}`,
          })),
        },
      ],
    },
  ];
};

export const documentRoutes: readonly Route[] = [
  {
    method: 'GET',
    path: 'rest/participant/v3/documents',
    answer: ({ account }) => json({ data: accountDocuments(account) }),
  },
  {
    method: 'GET',
    path: 'rest/participant/v4/files/grants/:grantId/:place',
    answer: ({ account, params: { grantId, place } }) => {
      const found = findGrant(account.holdings, grantId);
      if (!found) {
        return notFound();
      }
      const { format, otherDocuments } = agreementOf(found.grant);
      if (place === 'agreement') {
        return documentFile(format, writingOf(found));
      }
      // Text that is no number becomes NaN and, like an index past the end, finds no document.
      const other = otherDocuments[Number(place)];
      return other ? documentFile(other.format, writingOf(found, Number(place))) : notFound();
    },
  },
  {
    method: 'GET',
    path: 'rest/participant/v4/files/statements/:month',
    answer: ({ account, params: { month = '' } }) =>
      documentFile('PDF', {
        title: `Statement ${month}`,
        paragraphs: [`For ${account.identity.name}, ${account.identity.companyName}.`],
      }),
  },
];
