import { json, settle, signIn, startTestService } from '../core/net/testService';
import type { AppThunk } from '../core/store/types';
import { loadUnseen } from '../core/store/unseenLoads';
import { createTestStore } from '../start/testStore';
import { getFlexibleGrantElectionOverview } from './award-choice/flexibleGrantElectionActions';
import { getGrantAgreementOverview } from './grant-agreement/grantAgreementActions';
import { getPtpmEnrolmentOverview, loadPtpmOverviewAgain } from './ptpm/ptpmActions';
import { PTPM_ENROL_WORKFLOW } from './ptpm/ptpmSlice';
import { getUs423EnrolmentOverview, loadUs423OverviewAgain } from './us423/us423Actions';
import { US423_NQ_ENROL_FLOW } from './us423/us423Slice';

const plan = { savingsPlanId: 1, offeringSubscriptionId: 2 };
const openings: readonly (readonly [string, AppThunk<unknown>])[] = [
  ['a grant', getGrantAgreementOverview(7)],
  ['a choice of awards', getFlexibleGrantElectionOverview(7)],
  ['a plan', getUs423EnrolmentOverview(US423_NQ_ENROL_FLOW, plan)],
  [
    'a plan with periods',
    getPtpmEnrolmentOverview({ ...plan, title: '', workflow: PTPM_ENROL_WORKFLOW }),
  ],
];

test.each(openings)('%s that was settled elsewhere is asked for no more', async (_, open) => {
  signIn();
  const loadsAfter = async (status: number) => {
    const { requests } = startTestService(() => json(status));
    createTestStore().dispatch(open);
    await settle();
    return requests.slice(1).map(({ path }) => path);
  };
  expect(await loadsAfter(409)).toContain('rest/participant/v2/tasks');
  expect(await loadsAfter(500)).toEqual([]);
});

test.each<[string, AppThunk<unknown>, AppThunk<unknown>]>([
  ['a plan', openings[2]![1], loadUs423OverviewAgain()],
  ['a plan with periods', openings[3]![1], loadPtpmOverviewAgain()],
])(
  '%s that is refused to who looks again changes no other page in view',
  async (_, open, again) => {
    signIn();
    startTestService(() => json(500));
    const store = createTestStore();
    store.dispatch(open);
    await settle();

    const { requests } = startTestService(() => json(409));
    const { dashboard } = store.getState();
    const seen = new Set<unknown>();
    store.subscribe(() => seen.add(store.getState().dashboard));
    loadUnseen(() => store.dispatch(again));
    await settle();
    expect(requests.length).toBeGreaterThan(1);
    expect([...seen]).toEqual([dashboard]);
  },
);
