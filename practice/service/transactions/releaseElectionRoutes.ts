/*
 * Lets a participant choose ahead of time how the next vest of a grant is to be released. The
 * steps before the last each receive the election, look up the grants it names and answer with
 * choices or estimates; the final call checks the password and records one transaction per grant.
 * electablesOf decides what may be elected and electedIn narrows that to the posted keys, so every
 * step that uses the grants applies the same rule. Estimates run through estimateOf, like those of
 * other transactions.
 */
import Big from 'big.js';
import type { DeliveryInstructions } from '../../../app/transactions/delivery/deliveryRecords';
import type { SotOriginKey } from '../../../app/transactions/release/election/bsotElectionRecords';
import { usedByRelease } from './amounts';
import { breakdownOf, summaryOf } from './breakdowns';
import type { Outcome } from './breakdowns';
import { refusedFor, refusedPassword } from './confirmations';
import { today } from '../dates';
import { deliveryOffer } from './destinations';
import { fundCurrency, priceOf } from '../funds';
import { awardTypesOf, unitWorth, vestedQuantity } from '../portfolio/grants';
import type { CurrentAwardType, CurrentGrant } from '../portfolio/grants';
import type { Holdings, Vest } from '../holdings';
import { jsonMoney, money, times } from '../money';
import { contractSummary } from './exercisable';
import { estimateOf } from './outcomes';
import { json } from '../routes';
import type { Route, SignedInCall } from '../routes';
import { electedMethod, RELEASE_METHODS } from './transactableSummary';
import { newKeys, record } from '../transactions';
import type { ReleaseMethod } from '../transactions';
import { wordsIn } from '../words';
import type { Words } from '../words';
import type { Account } from '../world';

/**
 * The method and delivery are optional because the early steps come before they are chosen. The
 * final call refuses an election without a method.
 */
type Election = {
  readonly sotOriginKeys: readonly SotOriginKey[];
  readonly method?: ReleaseMethod;
  readonly deliveryInstructions?: DeliveryInstructions;
};

type Electable = {
  readonly grant: CurrentGrant;
  readonly vest: Vest;
  readonly awardType: CurrentAwardType;
};

/** The next vest of each grant whose release can be chosen. */
const electablesOf = ({ holdings }: Account): readonly Electable[] =>
  awardTypesOf(holdings).flatMap(awardType =>
    awardType.grants
      .filter(({ releaseElection }) => releaseElection === 'GRANT')
      .flatMap(grant => {
        // A vest dated today is already too late, as the comparison is strict. find takes the
        // first match, so the vests must be in ascending order of date for it to be the next one.
        // A grant with no later vest drops out.
        const vest = grant.vests.find(({ date }) => date > today());
        return vest ? [{ grant, vest, awardType }] : [];
      }),
  );

/**
 * The sotOriginKey is what the client posts back in later steps, and electedIn matches on it. The
 * gain shown here is the worth of all vested units, before anything is sold or withheld under a
 * method.
 */
const electable = ({ grant, vest, awardType }: Electable, holdings: Holdings, words: Words) => ({
  sotOriginKey: { employeeGrantPK: grant.employeeGrantPK },
  multiSelectKey: grant.fund,
  awardName: awardType.name,
  saye: awardType.isSaye ?? false,
  sayeSummary: contractSummary(holdings, grant),
  grantName: grant.name,
  grantNumber: grant.number,
  grantDate: grant.date,
  eventDate: vest.date,
  quantityWithFactor: vestedQuantity(vest).toFixed(),
  estimatedGain: jsonMoney(times(unitWorth(grant), vestedQuantity(vest))),
  dictionaryValueEventDate: words.VEST,
  dictionaryValueQuantity: words.released,
  dictionaryValueEstimatedGain: words.estimatedValue,
});

/** What the release would bring at today's price. */
const estimate = (
  { grant, vest }: Electable,
  method: ReleaseMethod,
  holdings: Holdings,
): Outcome | undefined => {
  const quantity = vestedQuantity(vest);
  // The chosen method decides how many of the vesting shares are sold or withheld, reckoned at
  // today's price.
  const { sold, withheld } = usedByRelease(method, {
    quantity,
    price: priceOf(grant.fund).amount,
  });
  const { employeeGrantPK, fund } = grant;
  // This release exists only for the calculation and is not recorded. Its PENDING state does not
  // matter, because estimateOf overrides it with COMPLETE and adds the price.
  return estimateOf(
    {
      kind: 'RELEASE',
      key: '',
      reference: '',
      date: vest.date,
      state: 'PENDING',
      fund,
      method,
      grants: [{ employeeGrantPK, quantity: quantity.toNumber() }],
      sold: sold.toNumber(),
      withheld: withheld.toNumber(),
    },
    holdings,
  );
};

/** The body of each call but the last is the election as it stands. */
const electionRoute = (
  operation: string,
  answer: (elected: readonly Electable[], election: Election, call: SignedInCall) => object,
): Route => ({
  method: 'POST',
  path: `ov-ptpapi/v1/bsot-elections/${operation}`,
  answer: call => {
    // electedIn reads sotOriginKeys straight away, so each of these calls must send it, even if
    // the list is empty.
    const election = call.body as Election;
    return json(answer(electedIn(election, call.account), election, call));
  },
});

/**
 * The search starts from what the account can elect, not from the posted keys. A key that is no
 * longer electable is ignored, a repeated key counts once, and the result follows the order of the
 * account's grants.
 */
const electedIn = ({ sotOriginKeys }: Election, account: Account): readonly Electable[] =>
  electablesOf(account).filter(({ grant }) =>
    sotOriginKeys.some(key => key.employeeGrantPK === grant.employeeGrantPK),
  );

export const releaseElectionRoutes: readonly Route[] = [
  electionRoute('elect-launch', (elected, _election, { account }) => {
    const words = wordsIn(account.dialect);
    return {
      electables: elected.map(one => electable(one, account.holdings, words)),
      companyTransactionPasswordType: 'TRANSACTION_PASSWORD',
      transactionDisclaimerTemplatePK: '7001',
      transactionDisclaimerHtml: `<p>${words.electionDisclaimer}</p>`,
    };
  }),
  electionRoute('elect-post-origin-selection-data', (elected, _election, { account }) => {
    const words = wordsIn(account.dialect);
    // The first elected grant speaks for all of them: its release methods and its default are
    // offered, and the general list serves when it names none or nothing is elected.
    return {
      methods: (elected[0]?.grant.releaseMethods ?? RELEASE_METHODS).map(method => ({
        method,
        sentenceLabel: words[method],
        paragraphDescriptionHtml: '',
        directionFormEnabled: false,
        askForDonateResidualToCharity: false,
      })),
      defaultMethod:
        elected[0] && electedMethod(account.holdings, elected[0].grant, elected[0].vest),
      allowAdr: false,
      passwordRequired: true,
      saye: elected.some(({ awardType }) => awardType.isSaye),
      dictionaryEntries: [{ key: 'ELECTION_SUBHEADING_SELECT_METHOD', value: words.chooseRelease }],
    };
  }),
  electionRoute('elect-delivery-instructions-selection-data', (_elected, _election, { account }) =>
    deliveryOffer(account),
  ),
  electionRoute('elect-verify', (elected, { method = RELEASE_METHODS[0] }, { account }) => {
    const words = wordsIn(account.dialect);
    const [first] = elected;
    // Without a method the first of RELEASE_METHODS is assumed. A grant that has no estimate is
    // left out of the breakdowns and the total.
    const outcomes = elected.flatMap(one => estimate(one, method, account.holdings) ?? []);
    // Net amounts are added as bare numbers and labelled with the currency of the first grant, so
    // the grants elected together need to share one currency. Nets of 500 and 300 give a total of
    // 800; a total of zero or less is not sent.
    const net = outcomes.reduce((sum, { amounts }) => sum.plus(amounts.net), Big(0));
    // The summary describes the first outcome only, while the sections hold a breakdown for each.
    return {
      globalWarningMessageHtmls: [],
      totalNetProceeds:
        first && net.gt(0) ? jsonMoney(money(net, fundCurrency(first.grant.fund))) : undefined,
      summary: outcomes[0] && summaryOf(outcomes[0]),
      sections: outcomes.map(outcome => ({ estimatedBreakdown: breakdownOf(outcome, words) })),
    };
  }),
  {
    method: 'POST',
    path: 'ov-ptpapi/v1/bsot-elections',
    answer: ({ account, body }) => {
      // Unlike the earlier steps, this body wraps the election and carries the password beside it.
      const { bsotElection, password } = body as {
        readonly bsotElection: Election;
        readonly password: string | null;
      };
      const words = wordsIn(account.dialect);
      // The password is checked before anything is recorded, and the refusal is already a complete
      // answer.
      const refusal = refusedPassword(password);
      if (refusal) {
        return refusal;
      }
      const elected = electedIn(bsotElection, account);
      const { method, deliveryInstructions: delivery } = bsotElection;
      // The grants are looked up again here, so if the vest date has arrived since the earlier
      // steps and no later vest follows, nothing is left to elect and the call is refused.
      if (!method || elected.length === 0) {
        return refusedFor(words.tooLateToElect);
      }
      // Each grant becomes a transaction of its own with its own keys, so two elected grants give
      // two references. The map both records them and collects those references for the answer.
      const references = elected.map(({ grant, vest }) => {
        const keys = newKeys(account, 'RE');
        // The date is the day of the choice, while releasesOn keeps the vest date on which it
        // takes effect.
        record(account, {
          ...keys,
          kind: 'RELEASE_ELECTION',
          date: today(),
          state: 'PENDING',
          fund: grant.fund,
          method,
          grants: [
            {
              employeeGrantPK: grant.employeeGrantPK,
              quantity: vestedQuantity(vest).toNumber(),
            },
          ],
          releasesOn: vest.date,
          delivery,
        });
        return keys.reference;
      });
      // The references travel joined by commas in a field of their own; the marker in the HTML is
      // sent as it stands.
      return json({
        referenceNumberBase: references.join(', '),
        completionHtml: `<p>${words.reference}: ###REFERENCE_NUMBER###</p>`,
      });
    },
  },
];
