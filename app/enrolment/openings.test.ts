import { json, settle, signIn, startTestService } from '../core/net/testService';
import type { AppThunk } from '../core/store/types';
import { createTestStore } from '../start/testStore';
import { getFlexibleGrantElectionOverview } from './award-choice/flexibleGrantElectionActions';
import { getGrantAgreementOverview } from './grant-agreement/grantAgreementActions';
import { getPtpmEnrolmentOverview } from './ptpm/ptpmActions';
import { PTPM_ENROL_WORKFLOW, PTPM_STOP_WORKFLOW } from './ptpm/ptpmSlice';
import { getUs423EnrolmentOverview } from './us423/us423Actions';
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

test('a plan that offers nothing opens also while the list of plans fails', async () => {
  signIn();
  const described = { planName: 'Share Plan' };
  startTestService(({ path }) =>
    path.endsWith('/savings-plans') ? json(500) : json(200, { data: described }),
  );
  const open = getPtpmEnrolmentOverview({ ...plan, title: '', workflow: PTPM_STOP_WORKFLOW });
  expect(await createTestStore().dispatch(open)).toEqual(described);
});
