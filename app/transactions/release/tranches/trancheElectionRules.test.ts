import type { DeliveryInstructionsSelectionData } from '../../delivery/deliveryRecords';
import type { ElectableTranche } from '../../launcher/transactableSummary';
import {
  flattenTranches,
  getKnownSteps,
  getNeededDeliveryMethodFields,
  getPermittedReleaseMethods,
  getStcTranchesToShow,
  getTrancheLevelReleaseElectionApiVal,
  type TrancheElectionRecord,
} from './trancheElectionRules';
import { trancheElectionSlice } from './trancheElectionSlice';

const ALL = ['SELL_ALL', 'SELL_FOR_TXS', 'NO_TXS_WH', 'PAYROLL'];

const vest = (
  trancheId: string,
  electedReleaseMethodCode?: string,
  more: Partial<ElectableTranche> = {},
): ElectableTranche => ({
  trancheId,
  vestLocalDate: `2030-0${trancheId}-01`,
  quantity: '10',
  electedReleaseMethodCode,
  permittedReleaseMethods: ALL,
  ...more,
});

/** The first vest is selected. */
const election = (
  selectedReleaseMethod: string | null,
  tranches: readonly ElectableTranche[],
  offer?: DeliveryInstructionsSelectionData | null,
): TrancheElectionRecord => {
  const { set, begin, reducer } = trancheElectionSlice;
  const electionsByTranche = [{ employeeGrantPK: '1', grantLabel: 'A', tranches }];
  const { rawData } = reducer(undefined, begin({ electionsByTranche }, '1'));
  const [first] = rawData?.tranches ?? [];
  const chosen =
    first && reducer({ rawData, inFlight: true }, set('SELECT_TRANCHE', first, true)).rawData;
  if (!chosen) {
    throw new Error('No vest');
  }
  const { rpcDeliveryInstructionsSelectionData: rpc } = chosen;
  return {
    ...chosen,
    selectedReleaseMethod,
    rpcDeliveryInstructionsSelectionData:
      offer === undefined ? rpc : { ...rpc, status: 200, payload: { deliveryInstructions: offer } },
  };
};

test('the next vests come first, on one day the larger ones', () => {
  const may = { vestLocalDate: '2030-05-01' };
  const tranches = flattenTranches({
    electionsByTranche: [
      {
        employeeGrantPK: '1',
        grantLabel: 'A',
        tranches: [vest('6'), vest('1', undefined, { ...may, quantity: '30' })],
      },
      { employeeGrantPK: '2', grantLabel: 'B' },
      {
        employeeGrantPK: '3',
        grantLabel: 'C',
        tranches: [vest('2', undefined, { ...may, quantity: '120.5' })],
      },
    ],
  });
  expect(tranches.map(({ trancheId, grantLabel }) => trancheId + grantLabel)).toEqual([
    '2C',
    '1A',
    '6A',
  ]);
});

test.each<[readonly (readonly string[] | undefined)[], readonly string[]]>([
  [[], []],
  [[['A', 'B', 'C']], ['A', 'B', 'C']],
  [
    [
      ['A', 'B', 'C'],
      ['C', 'B'],
    ],
    ['B', 'C'],
  ],
  [[['A'], ['B']], []],
  [[['A'], undefined], []],
])('of %j all permit %j', (lists, common) => {
  const tranches = lists.map(permittedReleaseMethods =>
    vest('1', undefined, { permittedReleaseMethods }),
  );
  expect(getPermittedReleaseMethods(tranches)).toEqual(common);
});

test('vests that are not selected keep their method, and need their delivery too', () => {
  const vests = [vest('1', 'SELL_FOR_TXS'), vest('2', 'SELL_ALL'), vest('3', 'SELL_FOR_TXS')];
  const payroll = election('PAYROLL', vests);
  expect(getNeededDeliveryMethodFields(payroll)).toEqual(['COMPANY_EXEC', 'CASH', 'SHARE']);
  expect(getStcTranchesToShow(payroll).map(({ trancheId }) => trancheId)).toEqual(['3']);
  expect(getStcTranchesToShow(election(null, vests))).toHaveLength(2);
  expect(getTrancheLevelReleaseElectionApiVal(payroll).trancheElections).toEqual([
    { electedReleaseMethodCode: 'PAYROLL', trancheId: '1' },
  ]);
});

test('a way of paying that was chosen for another method is not sent', () => {
  const deliveryInstructions = {
    shareDeliveryMethod: 'SHARES_ZB_BROKERAGE_ACNT',
    cashDeliveryMethod: 'CASH_ACH',
    bankReference: null,
  };
  const kept = { ...election('NO_TXS_WH', [vest('1')]), deliveryInstructions };
  expect(getTrancheLevelReleaseElectionApiVal(kept).deliveryInstructions).toMatchObject({
    ...deliveryInstructions,
    cashDeliveryMethod: null,
  });
});

const CALL = 'RPC_DELIVERY_INSTRUCTIONS_SELECTION_DATA';
const oneShareMethod = {
  allowedMethods: [
    { deliveryMethod: 'SHARES_ZB_BROKERAGE_ACNT', label: '', enabledForShareDelivery: true },
  ],
};

test.each<[string, TrancheElectionRecord, readonly string[]]>([
  ['without a method', election(null, [vest('1')]), []],
  [
    'with a method that the vests do not permit',
    election('SELL_ALL', [vest('1', undefined, { permittedReleaseMethods: ['NO_TXS_WH'] })]),
    [],
  ],
  [
    'where a vest leaves fractions',
    election('SELL_ALL', [vest('1'), vest('2', 'SELL_FOR_TXS')]),
    ['STEP_TRANCHE_FRACTIONAL_ELECTION_SUMMARY', CALL, `${CALL}_ERROR`],
  ],
  [
    'with a single way to deliver shares',
    election('NO_TXS_WH', [vest('1')], oneShareMethod),
    [CALL, 'STEP_DELIVERY_METHOD_CHOOSE_SHARES', 'RPC_SUBMIT'],
  ],
  [
    'where another vest is paid through payroll, to an account that is not on file',
    election('NO_TXS_WH', [vest('1'), vest('2', 'PAYROLL')], {
      allowedMethods: [
        ...oneShareMethod.allowedMethods,
        { deliveryMethod: 'CASH_ACH', label: '', enabledForCompanyExecDelivery: true },
      ],
    }),
    [CALL, 'STEP_DELIVERY_METHOD_CHOOSE_SHARES', 'STEP_DELIVERY_BANK_REF_NONE_ERROR'],
  ],
  [
    'where the company gets the cash',
    election('SELL_ALL', [vest('1')], { cashToCompany: true }),
    [CALL, 'RPC_SUBMIT'],
  ],
  [
    'without an offer in the answer',
    election('SELL_ALL', [vest('1')], null),
    [CALL, `${CALL}_ERROR`],
  ],
])('the steps %s', (_, rawData, steps) => {
  expect(getKnownSteps(rawData)).toEqual(['STEP_RELEASE_METHOD_CHOOSE', ...steps]);
});
