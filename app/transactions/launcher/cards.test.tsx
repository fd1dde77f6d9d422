/*
 * Checks the cards built from withdrawals, exercises, release elections, future vests, savings
 * contracts and invitations to save. Small factories make valid records, and each case overrides
 * only what it is about. Most cards are rendered and flattened to plain text with their buttons in
 * brackets, so that one string shows wording, bullets and buttons together. The last table mixes
 * damaged entries with intact ones and expects the intact ones to survive.
 */
import { render } from '@testing-library/react-native';

import { testContract, testContractSummary } from '../../portfolio/saye/testSayeContract';
import type { SayeContractTransaction } from '../../portfolio/saye/sayeContractTransactions';
import type { TransactionAvailability } from '../framework/transactionAvailability';
import type { EligibleSayeContract } from '../saye/sayeContractApplicationApi';
import type { TxCard } from './AvailableTxCard';
import { eligibleSayeContractCards } from './eligibleSayeContractCards';
import { sayeContractCards } from './sayeContractCards';
import {
  getTransactableCards,
  hasTransactableActionsFromTransactionSummary,
} from './transactableCards';
import type {
  OpenExercise,
  OpenReleaseElection,
  TransactableSummary,
  WithdrawableFund,
  WithdrawableSummary,
} from './transactableSummary';

const yes = { allowed: true, possible: true };
/**
 * Possible but not allowed, so a case that uses it shows that possibility alone does not bring a
 * button.
 */
const no = { allowed: false, possible: true };

/**
 * The part of the rendered JSON tree that wordsOf reads; children is null for an element that has
 * none.
 */
interface Drawn {
  readonly type: string;
  readonly children: readonly (Drawn | string)[] | null;
}

/** Runs of one text join; texts apart stand in lines of their own. */
const wordsOf = (drawn: Drawn | string): string =>
  typeof drawn === 'string'
    ? drawn
    : (drawn.children ?? []).map(wordsOf).join(drawn.type === 'Text' ? '' : '\n');

/** The card as it reads, with its buttons in brackets. */
const read = ({ body, buttons }: TxCard): string =>
  [
    wordsOf(render(<>{body}</>).toJSON() as Drawn),
    ...buttons.map(({ label }) => `[${label}]`),
  ].join('\n');

/**
 * Amounts are strings, as in the records, and the total is worked out from the two parts: '100'
 * restricted and '20' unrestricted give '120'. The fund is one of shares unless more says
 * otherwise.
 */
const fund = (
  restricted: string,
  unrestricted: string,
  more: Partial<WithdrawableFund['simpleFundInfo']> = {},
): WithdrawableFund => ({
  simpleFundInfo: {
    fundPK: '1',
    shortName: 'LRKM',
    longName: 'Larkmoor',
    cash: false,
    unitBased: false,
    ...more,
  },
  withdrawableRestrictedOnly: restricted,
  withdrawableUnrestrictedOnly: unrestricted,
  withdrawableIncludingRestricted: String(Number(restricted) + Number(unrestricted)),
});
const pounds = { cash: true, currency: 'GBP' };

/**
 * The spread replaces whole fields, so a case that passes components has to list the default one
 * again if it wants to keep it.
 */
const exercise = (more: Partial<OpenExercise> = {}): TransactableSummary => ({
  isotCreates: [
    {
      availability: yes,
      employeeGrantPKs: ['7'],
      label: 'Exercise',
      components: [{ availableQuantity: '1200', awardNamePlural: 'options' }],
      ...more,
    },
  ],
});
const rights = { availableQuantity: '5', awardNamePlural: 'rights' };

/**
 * The grant name is a mere blank, so the card has to fall back on the number G-7. The end of the
 * window is made from local time (month 1 is February), so that the expected 5:00 PM holds in
 * whatever time zone the tests run.
 */
const election = (more: Partial<OpenReleaseElection> = {}): TransactableSummary => ({
  bsotElections: [
    {
      availability: yes,
      sotOrigins: [
        {
          sotOriginKey: { bsotEventPK: '8', employeeGrantPK: '7' },
          grantName: ' ',
          grantNumber: 'G-7',
        },
      ],
      electLabel: 'Choose',
      methodLabel: 'Sell all',
      methodSource: 'ELECTED',
      electionWindowEnd: new Date(2024, 1, 20, 17).toISOString(),
      totalQuantity: '1200',
      awardNamePlural: 'units',
      eventDate: '2024-03-01',
      ...more,
    },
  ],
});
/**
 * Listed twice to stand for two grants; the expected '2 grants' therefore counts entries, not
 * distinct keys.
 */
const origin = election().bsotElections![0]!.sotOrigins![0]!;

// The second fund of the second case has '0.0' unrestricted shares, which must count as none
// although the string is not '0'; hence 'all of which are restricted'. Permission to transfer cash
// brings no card when none of the funds is cash.
test.each<[string, WithdrawableSummary, readonly string[]]>([
  [
    'one fund, partly restricted, to be sold in bulk',
    { sellSharesBulk: yes, sellSharesRealtime: no, funds: [fund('100', '20')] },
    ['You have 120 shares of LRKM available, of which 20 shares are unrestricted\n[Sell Shares]'],
  ],
  [
    'several funds, to be transferred only',
    { sellSharesRealtime: no, transferShares: yes, funds: [fund('0', '20'), fund('5', '0.0')] },
    [
      'You have the following shares available:\n•\n20 shares of LRKM\n•\n5 shares of LRKM, all of which are restricted\n[Transfer Shares]',
    ],
  ],
  [
    'shares and cash',
    {
      sellSharesRealtime: yes,
      transferCash: yes,
      // Nobody can be paid half a penny.
      funds: [fund('0', '20'), fund('0', '3.005', pounds)],
    },
    [
      'You have 20 shares of LRKM available\n[Sell Shares]',
      'You have £3.00 available\n[Transfer Cash]',
    ],
  ],
  [
    'cash that cannot be had',
    { transferCash: yes, sellSharesRealtime: no, funds: [fund('0', '20')] },
    [],
  ],
  ['no funds', { sellSharesRealtime: yes }, []],
])('withdrawals: %s', (_, withdrawableSummary, cards) => {
  expect(getTransactableCards({ withdrawableSummary }).map(read)).toEqual(cards);
});

// Two awards are joined by 'and' in one sentence, while three become bullets. An exercise without
// a grant and a release without an origin give no card, even though their availability allows
// them.
test.each<[string, TransactableSummary, readonly string[]]>([
  ['an exercise', exercise(), ['You have 1,200 options available\n[Exercise]']],
  [
    'one of two awards',
    exercise({ components: [...exercise().isotCreates![0]!.components!, rights] }),
    ['You have 1,200 options and 5 rights available\n[Exercise]'],
  ],
  [
    'one of more awards',
    exercise({ components: [rights, rights, rights] }),
    ['You have:\n•\n5 rights\n•\n5 rights\n•\n5 rights\n[Exercise]'],
  ],
  ['one without a grant', exercise({ employeeGrantPKs: [] }), []],
  ['one that is not allowed', exercise({ availability: no }), []],
  [
    'a release of one grant',
    election(),
    [
      '1,200 units will be released from the grant ‘G-7’ on Mar 1, 2024.\n\nIf you want to change your election, you have until Feb 20, 2024 5:00 PM\n\nYour current election is:\n•\nSell all\n[Choose]',
    ],
  ],
  [
    'a release of several, by the default of the company',
    election({ sotOrigins: [origin, origin], methodSource: 'BSOT_CONFIG_DEFAULT' }),
    [
      '1,200 units will be released from 2 grants on Mar 1, 2024.\n\nYou have until Feb 20, 2024 5:00 PM to make an election or we will use a default.\n\nThe default election is:\n•\nSell all\n[Choose]',
    ],
  ],
  ['a release of nothing', election({ sotOrigins: [] }), []],
  ['nothing', {}, []],
])('%s', (_, summary, cards) => {
  expect(getTransactableCards(summary).map(read)).toEqual(cards);
  // In all of these cases the flag and the cards agree; the vests without a grant, further down,
  // are where they part.
  expect(hasTransactableActionsFromTransactionSummary(summary)).toBe(cards.length > 0);
});

test('a grant that is held back waits, while the others can be exercised', () => {
  const { isotCreates = [] } = exercise();
  // Makes three exercises from the one: for grant 7, for grant 8, and for grants 7 and 9 together.
  // With 7 held back only the first has to wait, since the third can still use grant 9.
  const summary = {
    isotCreates: ['7', '8', '9'].flatMap(key =>
      isotCreates.map(one => ({ ...one, employeeGrantPKs: key === '9' ? ['7', '9'] : [key] })),
    ),
  };
  const free = 'You have 1,200 options available\n[Exercise]';
  // The waiting card still names its quantity but has no button, so nothing can be started from
  // it.
  expect(getTransactableCards(summary, ['7']).map(read)).toEqual([
    "You have:\n•\n1,200 options\nThey'll be available when pending transactions are complete.",
    free,
    free,
  ]);
});

describe('release methods of future vests', () => {
  const NOW = new Date(2024, 1, 1, 12);
  // Whether a vest is near depends on the current date, so the clock is fixed at noon on February
  // 1, 2024 and given back afterwards.
  beforeAll(() => jest.useFakeTimers({ now: NOW }));
  afterAll(() => jest.useRealTimers());

  // With permitted false the elected method is missing from the permitted ones, which makes it a
  // method that is gone.
  const tranche = (vestLocalDate: string, permitted = true) => ({
    trancheId: vestLocalDate,
    vestLocalDate,
    quantity: '10',
    electedReleaseMethodCode: 'SELL_ALL',
    electedReleaseMethodDescription: 'Sell all',
    permittedReleaseMethods: permitted ? ['SELL_ALL'] : [],
  });
  const VIEW = '[View upcoming vests]';

  // From February 1, 2024, a leap year, March 2 is 30 days away and counts as near, while March 3
  // is 31 days away and counts as far. The near case lists the vest of 2025 first, so the earliest
  // date has to be looked for and not just the first entry.
  test.each([
    [
      'far ahead',
      [tranche('2024-03-03')],
      'You may choose release methods for all future vests of your grants.',
    ],
    [
      'near',
      [tranche('2025-01-01'), tranche('2024-03-02')],
      'Your next vest is March 2, 2024 and the release method is Sell all.',
    ],
    [
      'near, by a method that is gone',
      [tranche('2024-03-02', false)],
      'You may decide what to do by March 2, 2024, the next vest date.',
    ],
  ])('%s', (_, tranches, text) => {
    const trancheLevelBsotElections = {
      electionsByTranche: [
        { employeeGrantPK: '7', grantLabel: 'G-7', awardNamePlural: 'Units', tranches },
      ],
    };
    // The card is undefined if none was made, and the comparison then fails with that instead of
    // an error from read.
    const [card] = getTransactableCards({ trancheLevelBsotElections });
    expect(card && read(card)).toBe(`Units\n${text}\n${VIEW}`);
  });

  test('without a grant there is no card, and still something to do', () => {
    const summary = { trancheLevelBsotElections: { electionsByTranche: [] } };
    expect(getTransactableCards(summary)).toEqual([]);
    expect(hasTransactableActionsFromTransactionSummary(summary)).toBe(true);
  });
});

const contractTx = testContract().tx!;
type Offers = Partial<Record<SayeContractTransaction['type'], TransactionAvailability>>;

// A refund is left out only while the options gain and can be exercised: with the exercise not
// allowed, it is offered despite the gain. Cancelling a contract or suspending its contributions
// does not by itself bring a card.
test.each<[string, boolean, Offers, readonly string[]]>([
  ['options that gain', true, { isotCreate: yes, savingsRefund: yes }, ['Exercise Options']],
  [
    'options that gain nothing',
    false,
    { isotCreate: yes, savingsRefund: yes },
    ['Exercise Options', 'Savings Refund'],
  ],
  [
    'no options to use',
    true,
    { isotCreate: no, savingsRefund: yes, resumeContributions: yes },
    ['Savings Refund', 'Resume Contributions'],
  ],
  ['what its own page offers', true, { contractCancel: yes, suspendContributions: yes }, []],
])('a savings contract with %s', (_, hasPositiveEstimatedGain, tx, labels) => {
  const summary = testContractSummary({ hasPositiveEstimatedGain });
  // The case's offers are spread last, so they win over those of the sample contract, which fill
  // in the rest.
  const cards = sayeContractCards([{ summary, tx: { ...contractTx, ...tx } }]);
  expect(cards.flatMap(({ buttons }) => buttons.map(({ label }) => label))).toEqual(labels);
  // A contract without buttons must give no card at all, not an empty one.
  expect(cards.length > 0).toBe(labels.length > 0);
});

const invitation: EligibleSayeContract = {
  contractDefinitionPK: '3',
  contractDefinitionName: 'Sharesave',
  contractInvitationPK: '4',
  contractStartDate: '2024-05-01',
  status: 'APPLICATIONS_OPEN',
  newApplicationsAllowed: false,
  invitationStartDateTime: '2024-03-01T09:00:00',
  invitationStartTzName: 'GMT',
  invitationEndDateTime: '2024-03-20T17:00:00',
  invitationEndTzName: 'GMT',
};
/**
 * The term of 5 years has no applications and must be passed over; only the term of 3 years shows
 * up in the text.
 */
const applied = (allowChange: boolean) => ({
  terms: [
    { contractTermInYears: 5 },
    {
      contractTermInYears: 3,
      applications: [
        {
          contractApplicationPK: '5',
          contractTermInYears: 3,
          requestedAmount: { amount: '75', currency: 'GBP' },
          allowChange,
        },
      ],
    },
  ],
});
const HEAD = 'Sharesave\nMay 1, 2024';
const APPLIED = 'You have applied for a 3 year savings contract, contributing £75.00 per month';

// The closed case allows changes and still offers only a view of the application, so the status
// outweighs allowChange; without an invitation key its view button goes too. An unknown status
// leaves the text empty, seen here as a blank line, but keeps the card and its view button.
test.each<[string, Partial<EligibleSayeContract>, string]>([
  [
    'to come',
    { status: 'INVITATION_ISSUED' },
    'Invitation have been issued.  Applications will begin on Mar 1, 2024 9:00 AM GMT\n[View invitation]',
  ],
  [
    'open',
    { newApplicationsAllowed: true },
    'Applications are open. You have until Mar 20, 2024 5:00 PM GMT to apply for a savings contract and be granted an option over shares in your company.\n[View invitation]\n[Apply]',
  ],
  [
    'applied for, and not to be changed',
    applied(false),
    `${APPLIED}\n\nIf you change your mind, you have until Mar 20, 2024 5:00 PM GMT to change or cancel your application.\n[View invitation]\n[View application]\n[Cancel Application]`,
  ],
  [
    'closed',
    { ...applied(true), status: 'APPLICATIONS_CLOSED', contractInvitationPK: undefined },
    `Applications have closed.\n\n${APPLIED}\n[View application]`,
  ],
  ['of an unknown status', { status: 'PAUSED' }, '\n[View invitation]'],
])('an invitation to save that is %s', (_, more, words) => {
  expect(eligibleSayeContractCards([{ ...invitation, ...more }]).map(read)).toEqual([
    `${HEAD}\n${words}`,
  ]);
});

/** An entry that lacks all that its card is made of. */
const damaged = JSON.parse('{ "availability": { "allowed": true, "possible": true } }');

// Each case pairs something damaged with something intact that makes one card. JSON.parse returns
// any, which lets the damaged values past the type checker. In the second case an object stands
// where a list belongs, so the whole list of exercises is lost while the election remains.
test.each<[string, () => readonly TxCard[]]>([
  [
    'fund',
    () =>
      getTransactableCards({
        withdrawableSummary: { sellSharesBulk: yes, funds: [damaged, fund('0', '20')] },
      }),
  ],
  [
    'list of exercises',
    () => getTransactableCards({ isotCreates: damaged, bsotElections: election().bsotElections }),
  ],
  [
    'savings contract',
    () =>
      sayeContractCards([
        damaged,
        { summary: testContractSummary(), tx: { ...contractTx, isotCreate: yes } },
      ]),
  ],
  [
    'invitation to save',
    () => eligibleSayeContractCards([JSON.parse('{ "terms": 3 }'), invitation]),
  ],
])('a damaged %s takes no other card with it', (_, cards) => {
  expect(cards()).toHaveLength(1);
});
