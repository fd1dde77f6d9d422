import type { GrantAgreementDocument, GrantAgreementOverview } from './grantAgreementApi';

/** How far the participant has got with the documents of a grant. */
export interface Reading {
  /** Opened and shown. */
  readonly viewed: ReadonlySet<GrantAgreementDocument>;
  /** "I have read and understood the above" is ticked. */
  readonly confirmed: ReadonlySet<GrantAgreementDocument>;
}

export const NOTHING_READ: Reading = { viewed: new Set(), confirmed: new Set() };

type Grant = Pick<
  GrantAgreementOverview,
  'actions' | 'agreementMethod' | 'grantAgreement' | 'otherDocuments'
>;

export const mustDeclineWithReason = ({ actions = [] }: Grant): boolean =>
  actions.includes('DECLINE_WITH_REASON');

export const canDeclineGrant = (grant: Grant): boolean =>
  mustDeclineWithReason(grant) || Boolean(grant.actions?.includes('DECLINE'));

/** Each document is opened, and confirmed by a box of its own. */
export const mustConfirmEach = ({ agreementMethod }: Grant): boolean =>
  agreementMethod === 'AGREE_TO_EACH';

/** What is left to do before accepting. A grant that cannot be declined asks for nothing. */
export const obstacleToAccepting = (
  grant: Grant,
  { viewed, confirmed }: Reading,
): 'CONFIRM_EACH' | 'OPEN_AGREEMENT' | undefined => {
  const { agreementMethod, grantAgreement, otherDocuments = [] } = grant;
  if (!canDeclineGrant(grant)) {
    return undefined;
  }
  if (mustConfirmEach(grant)) {
    const isDone = [grantAgreement, ...otherDocuments].every(
      document => viewed.has(document) && confirmed.has(document),
    );
    return isDone ? undefined : 'CONFIRM_EACH';
  }
  return agreementMethod === 'AGREE_TO_ALL' && !viewed.has(grantAgreement)
    ? 'OPEN_AGREEMENT'
    : undefined;
};
