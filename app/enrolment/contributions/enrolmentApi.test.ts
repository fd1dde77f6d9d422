import { strings } from '../../core/i18n/strings';
import { json, signIn, startTestService, testLaunchData } from '../../core/net/testService';
import { reasonOf } from '../../core/store/submitChange';
import { sendEnrolment } from './enrolmentApi';

test.each<[string, Response, string | undefined]>([
  ['taken', json(200, {}), undefined],
  ['taken without a word', new Response(null, { status: 204 }), undefined],
  ['refused for a reason', json(422, { message: 'Not before noon' }), 'Not before noon'],
  ['refused without one', json(422, { message: null }), strings.error_generic],
  ['failed', json(500, { message: 'Out of memory' }), strings.error_generic],
])('an enrolment that is %s', async (_, answer, told) => {
  signIn();
  startTestService(() => answer);
  const links = [{ rel: 'enroll', type: 'POST', uri: '/plan' }];
  const outcome = sendEnrolment(testLaunchData, links, 'enroll', {});
  expect(await outcome.catch(reasonOf)).toBe(told);
});
