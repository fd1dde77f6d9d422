/*
 * Finds a grant in the holdings and writes the text of its agreement and of the documents that go
 * with it. findGrant returns the award type along with the grant because writingOf needs both: the
 * unit comes from the one, the number and the vests from the other.
 */
import type { Agreement, AwardType, Grant, Holdings } from '../holdings';
import type { Writing } from '../documents';

type GrantOfType = { readonly awardType: AwardType; readonly grant: Grant };

/** Also those that wait to be accepted. */
export const findGrant = (
  { awardTypes }: Holdings,
  employeeGrantPK: string | undefined,
): GrantOfType | undefined => {
  for (const awardType of awardTypes) {
    const grant = awardType.grants.find(one => one.employeeGrantPK === employeeGrantPK);
    if (grant) {
      return { awardType, grant };
    }
  }
  return undefined;
};

/**
 * Stands in for a grant without an agreement of its own. It can be declined without a reason.
 */
const USUAL: Agreement = {
  method: 'AGREE_TO_ALL',
  declining: 'DECLINE',
  format: 'HTML',
  otherDocuments: [{ name: 'Plan Rules', format: 'PDF' }],
};

export const agreementOf = ({ agreement = USUAL }: Grant): Agreement => agreement;

/** The agreement itself has no number, its other documents count from 0. */
export const writingOf = ({ awardType, grant }: GrantOfType, index?: number): Writing => {
  // An index past the end gives undefined as well, and then the agreement itself is written. A
  // caller with an index has to check first that the document exists.
  const other = index === undefined ? undefined : agreementOf(grant).otherDocuments[index];
  // Counts the whole grant, vested or not: vests of 100, 100 and 50 give 250 units in 3 parts.
  const units = grant.vests.reduce((total, { quantity }) => total + quantity, 0);
  return other
    ? {
        title: other.name,
        paragraphs: [
          `This document belongs to your grant ${grant.number}.`,
          'It holds for all participants of the plan. Where it differs from the agreement, the agreement holds.',
        ],
      }
    : {
        title: 'Grant Agreement',
        paragraphs: [
          `The company grants you ${units} ${awardType.unit} under the number ${grant.number}.`,
          `They vest in ${grant.vests.length} parts, the first on ${grant.vests[0]?.date}, as long as you work for the company.`,
          'What has not vested when you leave is lost. You pay the taxes that fall due.',
          'By accepting you agree to these terms and to the rules of the plan.',
        ],
      };
};
