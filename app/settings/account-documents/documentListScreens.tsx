/*
 * Leads from a category down to a single document: subcategories, then documents, then, where
 * there are any, the documents that belong to one. Each screen gets its item through the
 * navigation props and pushes the next with the chosen one. The first two look their item up again
 * in the store, so that a reload shows in a page already open. All paths end in `openDocument`,
 * which carries along whether the text is dressed as an agreement.
 */
import {
  getPassedNavigationProps,
  pushScreen,
  type ScreenProps,
} from '../../core/navigation/navigation';
import {
  SCREEN_DOCUMENT_LIST,
  SCREEN_DOCUMENT_LOADER,
  type SCREEN_DOCUMENT_SUBCATEGORY_LIST,
  SCREEN_SUB_DOCUMENT_LIST,
} from '../../core/navigation/routeNames';
import { useAppSelector } from '../../core/store/hooks';
import { isPopulatedArray } from '../../core/values/valueTests';
import { OvOuterScrollView } from '../../ui/pages/OvOuterScrollView';
import { OvDisclosureRow } from '../../ui/rows/OvDisclosureRow';
import { tID } from '../../ui/theme/testIds';
import type { AccountDocument, DocumentCategory, DocumentSubcategory } from './accountDocumentsApi';
import { NoDocuments } from './NoDocuments';

declare module '../../core/navigation/routeProps' {
  interface RouteProps {
    [SCREEN_DOCUMENT_SUBCATEGORY_LIST]: { readonly category: DocumentCategory };
    [SCREEN_DOCUMENT_LIST]: { readonly subcategory: DocumentSubcategory };
    [SCREEN_SUB_DOCUMENT_LIST]: {
      readonly document: AccountDocument;
      readonly useCustomOrvellaCssInMainDocument: boolean;
    };
  }
}

/**
 * `link` and `label` are all that the loading screen needs of a document; the rest of the record
 * stays behind.
 */
const openDocument = ({ link, label }: AccountDocument, useCustomOrvellaCss: boolean): void =>
  pushScreen(SCREEN_DOCUMENT_LOADER, { link, label, useCustomOrvellaCss });

/**
 * What a page has opened, as it is now: a grant that is accepted meanwhile adds its agreement. Where
 * several could be meant, it stays as it was.
 */
const useLatest = <Item,>(
  opened: Item,
  select: (categories: readonly DocumentCategory[]) => readonly Item[],
  isOpened: (item: Item) => boolean,
): Item =>
  useAppSelector(({ documents }) => {
    // One match replaces the opened item; none or two keep it. If "Tax" was opened and the new
    // list has "Tax" twice, the old one remains on the page. Without loaded data the list is
    // empty, which also keeps the opened item. What is returned is an existing object, so an
    // unchanged store causes no new rendering.
    const [latest, ...others] = select(documents.data ?? []).filter(isOpened);
    return latest && others.length === 0 ? latest : opened;
  });

export const DocumentSubcategoryListScreen = ({
  route,
}: ScreenProps<typeof SCREEN_DOCUMENT_SUBCATEGORY_LIST>) => {
  const { category: opened } = getPassedNavigationProps(route);
  // The label is the only mark of a category. Two without a label match each other, which counts
  // as several and leaves the opened one in place.
  const category = useLatest(
    opened,
    categories => categories,
    ({ label }) => label === opened.label,
  );
  // Has to stay below `useLatest`: a hook must run on every rendering, also when the list is
  // empty.
  if (category.subcategories.length === 0) {
    return <NoDocuments />;
  }

  return (
    <OvOuterScrollView>
      {category.subcategories.map((subcategory, index) => (
        <OvDisclosureRow
          key={index}
          leftText={subcategory.label}
          onPress={() => pushScreen(SCREEN_DOCUMENT_LIST, { subcategory })}
          testID={tID(`documentSubcategory-${index}`)}
        />
      ))}
    </OvOuterScrollView>
  );
};

export const DocumentListScreen = ({ route }: ScreenProps<typeof SCREEN_DOCUMENT_LIST>) => {
  const { subcategory: opened } = getPassedNavigationProps(route);
  // The props do not say which category the subcategory came from, so all categories are searched.
  // Type and label must both agree; the same pair in two categories is ambiguous and keeps the
  // opened one.
  const subcategory = useLatest(
    opened,
    categories => categories.flatMap(({ subcategories }) => subcategories),
    ({ type, label }) => type === opened.type && label === opened.label,
  );
  // Decides the dress of every document opened from this list.
  const isAgreement = subcategory.type === 'GRANT_AGREEMENT';
  if (subcategory.documents.length === 0) {
    return <NoDocuments />;
  }

  // A document with others below it gets a list of its own first, where the main document is a row
  // too. One without, or with an empty list, opens at once.
  const open = (document: AccountDocument) =>
    isPopulatedArray(document.subDocuments)
      ? pushScreen(SCREEN_SUB_DOCUMENT_LIST, {
          document,
          useCustomOrvellaCssInMainDocument: isAgreement,
        })
      : openDocument(document, isAgreement);

  return (
    <OvOuterScrollView>
      {subcategory.documents.map((document, index) => (
        <OvDisclosureRow
          key={index}
          leftText={document.label}
          onPress={() => open(document)}
          testID={tID(`document-${index}`)}
        />
      ))}
    </OvOuterScrollView>
  );
};

/** A document, and what belongs to it: of an agreement, only the agreement itself is dressed as one. */
export const SubDocumentListScreen = ({ route }: ScreenProps<typeof SCREEN_SUB_DOCUMENT_LIST>) => {
  // Taken as it was passed, without `useLatest`: a reload does not change this page while it is
  // open.
  const { document, useCustomOrvellaCssInMainDocument } = getPassedNavigationProps(route);

  return (
    <OvOuterScrollView>
      <OvDisclosureRow
        leftText={document.label}
        onPress={() => openDocument(document, useCustomOrvellaCssInMainDocument)}
        testID={tID('mainDocument')}
      />
      {document.subDocuments?.map((subDocument, index) => (
        <OvDisclosureRow
          key={index}
          leftText={subDocument.label}
          onPress={() => openDocument(subDocument, false)}
          testID={tID(`subDocument-${index}`)}
        />
      ))}
    </OvOuterScrollView>
  );
};
