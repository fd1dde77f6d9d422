/*
 * Shows a grant that waits for an online decision, serves its agreement as a page and takes the
 * decision. All three routes start from waiting, so once a grant is decided they no longer find
 * it. The decision is stored by replacing the holdings of the account, which is also where the
 * document list looks for accepted grants.
 */
import { agreementOf, findGrant, writingOf } from './agreements';
import { fileNameOf, MIME_TYPES, pageOf } from '../documents';
import { fundCurrency, simpleFundInfo } from '../funds';
import { vestedQuantity } from '../portfolio/grants';
import type { AwardType, DocumentFormat, Grant } from '../holdings';
import { money, moneyText, sum, times } from '../money';
import { textOf } from '../record';
import { html, json, notFound, refusal } from '../routes';
import type { Route, SignedInCall } from '../routes';
import type { Account } from '../world';

/**
 * The total uses the price at grant, not the price to be paid: 150 units at 20 give 3,000. Either
 * figure is left out when its price is not set.
 */
const figuresOf = ({ name: awardName }: AwardType, { fund, price, priceAtGrant, vests }: Grant) => {
  const quantity = sum(vests.map(vestedQuantity));
  const inFund = (amount: number) => money(amount, fundCurrency(fund));
  return {
    awardName,
    quantity: quantity.toNumber(),
    grantPrice: price && moneyText(inFund(price)),
    totalValue: priceAtGrant && moneyText(times(inFund(priceAtGrant), quantity)),
    fundName: simpleFundInfo(fund).longName,
  };
};

/**
 * The place is "agreement" or the index of an other document, and the file route reads it in the
 * same way. Grant 7 with index 0 gets the id 7-0 and a link that ends in 7/0.
 */
const documentRecord = (
  { employeeGrantPK, name }: Grant,
  templateName: string,
  fileFormat: DocumentFormat,
  place: string,
) => ({
  templateId: `${employeeGrantPK}-${place}`,
  templateName,
  fileFormat,
  fileName: fileNameOf(`${name}: ${templateName}`, fileFormat),
  mimeType: MIME_TYPES[fileFormat],
  link: { rel: 'document', type: 'GET', uri: `/v4/files/grants/${employeeGrantPK}/${place}` },
});

const overviewOf = (awardType: AwardType, grant: Grant) => {
  // The usual agreement gives the actions ACCEPT, DECLINE and LATER. Without declining there are
  // just the first and the last. LATER has no counterpart in the decision route, as it changes
  // nothing.
  const { method, declining, format, otherDocuments } = agreementOf(grant);
  return {
    grantName: grant.name,
    grantOverview: figuresOf(awardType, grant),
    agreementMethod: method,
    actions: ['ACCEPT', ...(declining ? [declining] : []), 'LATER'],
    grantAgreement: documentRecord(grant, 'Grant Agreement', format, 'agreement'),
    otherDocuments: otherDocuments.map((other, index) =>
      documentRecord(grant, other.name, other.format, String(index)),
    ),
  };
};

/** An accepted grant is one like any other; a declined one is gone. */
const decide = (account: Account, decided: Grant, isAccepted: boolean): void => {
  const { holdings } = account;
  const awardTypes = holdings.awardTypes.map(awardType => ({
    ...awardType,
    grants: awardType.grants.flatMap(grant => {
      // Compared by identity, so the decided grant must have been found in the present holdings.
      if (grant !== decided) {
        return grant;
      }
      // An empty list makes flatMap drop the declined grant. Clearing acceptance is what ends the
      // waiting and lets the grant count as accepted elsewhere.
      return isAccepted ? { ...grant, acceptance: undefined, isOffer: false } : [];
    }),
  }));
  account.holdings = { ...holdings, awardTypes };
};

const waiting = ({ account, params }: SignedInCall) => {
  const found = findGrant(account.holdings, params.grantId);
  // A grant with another kind of acceptance, or with none, counts as not found in these routes.
  return found?.grant.acceptance === 'ONLINE' ? found : undefined;
};

const PATH = 'rest/participant/v2/grants/:grantId/agreement';

export const grantAgreementRoutes: readonly Route[] = [
  {
    method: 'GET',
    path: PATH,
    answer: call => {
      const found = waiting(call);
      return found ? json({ data: overviewOf(found.awardType, found.grant) }) : notFound();
    },
  },
  {
    method: 'GET',
    path: `${PATH}/documents/:templateId`,
    answer: call => {
      const found = waiting(call);
      return found ? html(pageOf(writingOf(found))) : notFound();
    },
  },
  {
    method: 'POST',
    path: `${PATH}/decision`,
    answer: call => {
      const found = waiting(call);
      // Sending a decision twice ends here the second time, because the first one has already
      // ended the waiting. An unknown grant gets the same answer.
      if (!found) {
        return refusal(409, 'ALREADY_DECIDED');
      }
      const { declining } = agreementOf(found.grant);
      const decision = textOf(call.body, 'decision');
      const isExplained = declining !== 'DECLINE_WITH_REASON' || textOf(call.body, 'reason');
      // AGREED passes for any waiting grant. DISAGREED passes only if the agreement can be
      // declined, and under DECLINE_WITH_REASON only with a reason that is not empty.
      if (decision !== 'AGREED' && !(decision === 'DISAGREED' && declining && isExplained)) {
        return refusal(400, 'NO_SUCH_DECISION');
      }
      decide(call.account, found.grant, decision === 'AGREED');
      // Status 204 means that there is no content, hence the empty body.
      return { status: 204, type: 'text/plain', body: '' };
    },
  },
];
