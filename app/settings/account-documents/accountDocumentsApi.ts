import { getRecord, requireLists } from '../../core/net/requests';
import type { OvPtpLaunchData } from '../../core/session/launchData';

export interface AccountDocument {
  readonly label: string;
  /** Below the participant's part of the service. */
  readonly link: string;
  readonly subDocuments?: readonly AccountDocument[];
}

export interface DocumentSubcategory {
  readonly label: string;
  /** "GRANT_AGREEMENT", or another kind that is shown like any. */
  readonly type: string;
  readonly documents: readonly AccountDocument[];
}

export interface DocumentCategory {
  readonly label: string;
  readonly subcategories: readonly DocumentSubcategory[];
}

const listOf = <Item>(list: readonly Item[] | undefined): readonly Item[] =>
  Array.isArray(list) ? list : [];

/** What the service keeps for the account. */
export const getDocumentsRequest = async (
  launchData: OvPtpLaunchData,
): Promise<readonly DocumentCategory[]> => {
  const path = 'rest/participant/v3/documents';
  const answer = await getRecord<{ readonly data?: readonly DocumentCategory[] }>(launchData, path);
  return (
    listOf(requireLists(answer, 'data').data)
      .map(category => ({
        ...category,
        subcategories: listOf(category.subcategories).map(subcategory => ({
          ...subcategory,
          documents: listOf(subcategory.documents),
        })),
      }))
      // Of such a category there would be an empty row, which leads to an empty page.
      .filter(({ label, subcategories }) => label || subcategories.length > 0)
  );
};
