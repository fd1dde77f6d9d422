/*
 * Drives the whole workflow through a store against a test service that answers each launch but
 * gives a 500 to other requests, so the first application stays in doubt. A second run then
 * submits again, and the test counts how many applications were posted.
 */
import { json, signIn, startTestService } from '../../../core/net/testService';
import { createTestStore } from '../../../start/testStore';
import { sayeContractApply } from './sayeContractApply';

const money = (amount: string) => ({ amount, currency: 'GBP' });
const application = { contractTermInYears: 3, requestedAmount: money('50') };

test.each([
  ['has arrived meanwhile', 1, 1],
  ['has not arrived', 0, 2],
])('after one without an answer that %s', async (_, arrived, sent) => {
  // The launch answer reads this anew each time, so changing it during the review shows up only in
  // the launch that precedes the second submission.
  let applications: readonly object[] | null = null;
  const { requests } = startTestService(({ path }) =>
    path.endsWith('/apply-launch')
      ? json(200, {
          contributionConstraints: { currency: 'GBP' },
          eligibleSayeContract: { terms: [{ contractTermInYears: 3, applications }] },
        })
      : json(500),
  );
  signIn();
  const { dispatch } = createTestStore();
  const apply = async (whileReviewed = () => {}) => {
    await dispatch(
      sayeContractApply.start({ contractDefinitionPK: '1', replaceContractApplicationPK: null }),
    );
    dispatch(sayeContractApply.moveToNextStep());
    whileReviewed();
    await dispatch(sayeContractApply.submit());
    dispatch(sayeContractApply.end());
  };
  await apply();
  await apply(() => {
    applications = Array.from({ length: arrived }, () => application);
  });
  // The launch path ends in '/apply-launch', so it is not counted here.
  expect(requests.filter(({ path }) => path.endsWith('-applications'))).toHaveLength(sent);
});
