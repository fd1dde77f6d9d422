import { obstacleToAccepting } from './acceptanceRules';
import type { GrantAgreementDocument } from './grantAgreementApi';

const document = (templateId: string): GrantAgreementDocument => ({
  templateId,
  templateName: templateId,
  fileFormat: 'PDF',
  link: { uri: `/${templateId}` },
});
const agreement = document('agreement');
const rules = document('rules');

test.each<[string, readonly string[], string, string, string | undefined]>([
  ['AGREE_TO_ALL', ['DECLINE'], '', '', 'OPEN_AGREEMENT'],
  ['AGREE_TO_ALL', ['DECLINE'], 'rules', '', 'OPEN_AGREEMENT'],
  ['AGREE_TO_ALL', ['DECLINE'], 'agreement', '', undefined],
  ['AGREE_TO_ALL', ['ACCEPT', 'LATER'], '', '', undefined],
  ['AGREE_TO_EACH', ['DECLINE_WITH_REASON'], 'agreement rules', 'agreement', 'CONFIRM_EACH'],
  ['AGREE_TO_EACH', ['DECLINE_WITH_REASON'], 'agreement rules', 'agreement rules', undefined],
  ['AGREE_TO_EACH', ['ACCEPT'], '', '', undefined],
  ['CANNOT_AGREE', ['DECLINE'], '', '', undefined],
])('%s, %j: viewed "%s", confirmed "%s"', (agreementMethod, actions, viewed, confirmed, wanted) => {
  const named = (names: string) =>
    new Set([agreement, rules].filter(({ templateName }) => names.includes(templateName)));
  const grant = { agreementMethod, actions, grantAgreement: agreement, otherDocuments: [rules] };
  const reading = { viewed: named(viewed), confirmed: named(confirmed) };
  expect(obstacleToAccepting(grant, reading)).toBe(wanted);
});
