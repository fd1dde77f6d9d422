import { pathSegment } from '../../core/net/participantApi';
import { getRecord, jwtGet, jwtPost } from '../../core/net/requests';
import type { OvPtpLaunchData } from '../../core/session/launchData';
import type { QuarrowMoney } from '../../core/values/money';
import { isStringNullOrEmpty } from '../../core/values/valueTests';
import type { LinkedDocument } from '../../documents/useDocumentOpener';

export interface GrantAgreementDocument extends LinkedDocument {
  readonly templateId: string | number;
  readonly templateName: string;
}

export interface GrantAgreementOverview {
  /** The grant that a decision about what is shown here goes to. */
  readonly grantId: number;
  readonly grantName?: string;
  readonly grantOverview?: {
    readonly awardName?: string;
    readonly quantity?: string | number;
    /** Of one unit. */
    readonly grantPrice?: QuarrowMoney;
    readonly totalValue?: QuarrowMoney;
    readonly fundName?: string;
  };
  /** "AGREE_TO_ALL", "AGREE_TO_EACH", or another, which asks for nothing first. */
  readonly agreementMethod?: string;
  /** "ACCEPT", "DECLINE", "DECLINE_WITH_REASON", "LATER" */
  readonly actions?: readonly string[];
  readonly grantAgreement: GrantAgreementDocument;
  readonly otherDocuments?: readonly GrantAgreementDocument[];
}

export type GrantDecision =
  | { readonly decision: 'AGREED' }
  | { readonly decision: 'DISAGREED'; readonly reason?: string };

const agreementPath = (grantId: number): string =>
  `rest/participant/v2/grants/${pathSegment(grantId)}/agreement`;

export const getGrantAgreement = async (
  launchData: OvPtpLaunchData,
  grantId: number,
): Promise<GrantAgreementOverview> => {
  const path = agreementPath(grantId);
  const { data } = await getRecord<{
    readonly data: Partial<Omit<GrantAgreementOverview, 'grantId'>>;
  }>(launchData, path);
  const { grantAgreement } = data;
  if (!grantAgreement) {
    throw new Error('The grant has no agreement');
  }
  return { ...data, grantAgreement, grantId };
};

/** The text of an agreement that is written in HTML. */
export const getGrantTemplate = async (
  launchData: OvPtpLaunchData,
  grantId: number,
  templateId: GrantAgreementDocument['templateId'],
): Promise<string> => {
  const path = `${agreementPath(grantId)}/documents/${pathSegment(templateId)}`;
  const html = await (await jwtGet(launchData, path)).text();
  if (isStringNullOrEmpty(html)) {
    throw new Error('The agreement has no text');
  }
  return html;
};

/** Any answer but a refusal says that the decision was taken. */
export const sendGrantDecision = async (
  launchData: OvPtpLaunchData,
  grantId: number,
  decision: GrantDecision,
): Promise<void> => {
  await jwtPost(launchData, `${agreementPath(grantId)}/decision`, decision);
};
