/*
 * Builds the tree of documents for an account and writes the text of its statements.
 * `accountDocuments` groups links into categories, and `statement` later writes the page for one
 * month that such a link names. Both take their grants from `acceptedGrants`, so a grant missing
 * from the list is missing from the statements too. The months come from today's date, so the list
 * moves on by itself.
 */
import { agreementOf } from '../enrolment/agreements';
import { addDays, addMonths, inMonths, today } from '../dates';
import type { Writing } from '../documents';
import type { Grant } from '../holdings';
import type { Account } from '../world';

const QUARTERS = 4;

/** The last months of the quarters behind us, as "2026-09"; a statement tells how things stood then. */
const statementMonths = (): readonly string[] => {
  // Counts the months back to the end of the last full quarter. August gives 8 % 3 = 2 and so
  // June; September gives 0, which `||` turns into 3, so June again and not the month still
  // running. Each further index goes back 3 more: March, December, September.
  const monthsSinceQuarter = Number(today().slice(5, 7)) % 3 || 3;
  return Array.from({ length: QUARTERS }, (_, index) =>
    inMonths(-monthsSinceQuarter - 3 * index).slice(0, 7),
  );
};

/**
 * Flattens the grants of all award types and keeps those with nothing in `acceptance`.
 */
const acceptedGrants = ({ holdings }: Account): readonly Grant[] =>
  holdings.awardTypes.flatMap(({ grants }) => grants).filter(({ acceptance }) => !acceptance);

/** One that takes its time, and one that is listed but no longer there. */
export const REPORTS = { slow: 'Annual Report', missing: 'Annual Report of the Year Before' };

export const accountDocuments = (account: Account) => {
  const agreements = acceptedGrants(account).map(grant => {
    // The links of the other documents end in their index in `otherDocuments`, which the route
    // uses to look them up again. Their order must therefore be the same on both calls.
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
  const statements = statementMonths().map(month => ({
    label: `Statement ${month}`,
    link: `/v4/files/statements/${month}`,
  }));
  // The keys of `REPORTS` become the last part of the links, so renaming a key changes an address.
  const reports = Object.entries(REPORTS).map(([place, label]) => ({
    label,
    link: `/v4/files/reports/${place}`,
  }));
  // The category of agreements is left out when there are none; statements and company documents
  // are listed regardless.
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
      subcategories: [{ label: 'Quarterly Statements', type: 'STATEMENT', documents: statements }],
    },
    {
      label: 'Company',
      subcategories: [
        {
          label: 'Taxes',
          type: 'TAX',
          documents: [{ label: 'Guide to Your Taxes', link: '/v4/files/tax-guide' }],
        },
        { label: 'Reports', type: 'REPORT', documents: reports },
      ],
    },
  ];
};

/**
 * Dates are compared as text, which works because year, month and day stand in that order with
 * leading zeros. A vest on the day itself counts.
 */
const vestedBy = ({ vests }: Grant, date: string): number =>
  vests.reduce((total, vest) => total + (vest.date <= date ? vest.quantity : 0), 0);

export const statement = (account: Account, month: string): Writing => {
  // The first of the next month less one day, so that the length of the month need not be known:
  // '2026-02' goes to 2026-03-01 and back to 2026-02-28.
  const lastDay = addDays(addMonths(`${month}-01`, 1), -1);
  const { name, companyName } = account.identity;
  return {
    title: `Statement ${month}`,
    paragraphs: [
      `For ${name}, ${companyName}. As of ${lastDay}.`,
      ...acceptedGrants(account)
        .filter(({ date }) => date <= lastDay)
        .map(grant => {
          // The size of a grant is the sum of its vests, those to come included. With vests of 25,
          // 25 and 50, of which the first two are due by `lastDay`, the line tells of 100 units
          // and 50 vested.
          const granted = grant.vests.reduce((total, { quantity }) => total + quantity, 0);
          return `${grant.name} (${grant.number}), granted on ${grant.date}: ${granted} units, of which ${vestedBy(grant, lastDay)} have vested.`;
        }),
      'What has been sold or exercised since the grant is told in your transaction history.',
    ],
  };
};

/** A page of its own, with its own looks, made for a sheet of paper. */
export const TAX_GUIDE = `<!DOCTYPE html>
<html>
<head>
<style>
body { font-family: serif; margin: 40px; width: 640px }
td, th { border: 1px solid #888; padding: 6px; text-align: left }
</style>
</head>
<body>
<h1>Guide to Your Taxes</h1>
<p>When something of yours vests, is exercised or sold, taxes may fall due.</p>
<table>
<tr><th>What happens</th><th>What is taxed</th></tr>
<tr><td>Share units vest</td><td>What the shares are worth on that day</td></tr>
<tr><td>Options are exercised</td><td>What the shares are worth, less the price you pay</td></tr>
<tr><td>Shares are sold</td><td>What you get for them, less what they were worth when they became yours</td></tr>
</table>
<p>Your <a href="https://example.com/taxes" target="_blank">tax office</a> knows more. You can
<a href="taxapp://declare?shares=all">declare them in an app</a> or
<a href="taxapp://declare?shares=all" target="_blank">in a window of it</a>.</p>
<script>document.querySelector('h1').textContent = 'A page that runs its own scripts'</script>
</body>
</html>`;
