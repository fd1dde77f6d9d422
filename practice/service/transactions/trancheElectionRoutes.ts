/*
 * Answers two POST calls about how future vests are released: one offers the delivery choices, the
 * other records elections. The second resolves the request against tranches computed afresh from
 * the account's holdings and records one pending RELEASE_ELECTION per entry, which electedMethod
 * can later read back.
 */
import type { DeliveryInstructions } from '../../../app/transactions/delivery/deliveryRecords';
import { refusedFor } from './confirmations';
import { today } from '../dates';
import { deliveryOffer } from './destinations';
import { awardTypesOf, vestedQuantity } from '../portfolio/grants';
import { json } from '../routes';
import type { Route } from '../routes';
import { tranchesOf } from './transactableSummary';
import { newKeys, record } from '../transactions';
import type { ReleaseMethod } from '../transactions';
import { wordsIn } from '../words';
import type { Account } from '../world';

const PATH = 'ov-ptpapi/v1/bsot-elections/tranche-level';

type Elections = {
  readonly trancheElections: readonly {
    readonly trancheId: string;
    readonly electedReleaseMethodCode: ReleaseMethod;
  }[];
  readonly deliveryInstructions: DeliveryInstructions;
};

const permittedElections = ({ holdings }: Account, { trancheElections }: Elections) => {
  const tranches = awardTypesOf(holdings)
    .flatMap(({ grants }) => grants)
    .flatMap(grant => tranchesOf(grant).map(tranche => ({ ...tranche, grant })));
  return trancheElections.flatMap(({ trancheId, electedReleaseMethodCode: method }) => {
    // tranchesOf yields future vests only, so a vest whose date has come is not found, nor is a
    // method outside the tranche's list. Such an entry drops out, and the caller notices by the
    // shorter length.
    const found = tranches.find(one => one.trancheId === trancheId && one.methods.includes(method));
    return found ? { ...found, method } : [];
  });
};

/** Elections for future vests, one by one. */
export const trancheElectionRoutes: readonly Route[] = [
  {
    method: 'POST',
    path: `${PATH}/elect-delivery-instructions-selection-data`,
    answer: ({ account }) => json({ deliveryInstructions: deliveryOffer(account) }),
  },
  {
    method: 'POST',
    path: PATH,
    answer: ({ account, body }) => {
      const wanted = body as Elections;
      const elections = permittedElections(account, wanted);
      // All or nothing: with three entries asked for and two permitted, none is recorded. The
      // first test refuses an empty request, which the comparison of lengths alone would let
      // through.
      if (elections.length === 0 || elections.length < wanted.trancheElections.length) {
        return refusedFor(wordsIn(account.dialect).tooLateToElect);
      }
      for (const { grant, vest, method } of elections) {
        record(account, {
          ...newKeys(account, 'RE'),
          kind: 'RELEASE_ELECTION',
          date: today(),
          state: 'PENDING',
          fund: grant.fund,
          method,
          grants: [
            { employeeGrantPK: grant.employeeGrantPK, quantity: vestedQuantity(vest).toNumber() },
          ],
          releasesOn: vest.date,
          delivery: wanted.deliveryInstructions,
        });
      }
      return json({});
    },
  },
];
