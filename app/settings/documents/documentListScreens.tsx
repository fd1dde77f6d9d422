/*
 * These three screens lead from a category of documents down to the one document that is opened.
 * The category screen hands a subcategory to the document list, and that list hands a document
 * either to the sub-document list or straight to the loader. Each screen draws only what its route
 * was passed and fetches nothing itself. Whether a main document gets the custom CSS is decided in
 * the document list and travels on as a flag.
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
import { isPopulatedArray } from '../../core/values/valueTests';
import type {
  AccountDocument,
  DocumentCategory,
  DocumentSubcategory,
  LinkedDocument,
} from '../../documents/documentsApi';
import { OvOuterScrollView } from '../../ui/pages/OvOuterScrollView';
import { OvDisclosureRow } from '../../ui/rows/OvDisclosureRow';
import { tID } from '../../ui/theme/testIds';
import { NoDocuments } from './NoDocuments';

/**
 * Declaration merging adds the props of these routes to the shared RouteProps interface, keyed by
 * the route name constants.
 */
declare module '../../core/navigation/routeProps' {
  interface RouteProps {
    [SCREEN_DOCUMENT_SUBCATEGORY_LIST]: { readonly category: DocumentCategory };
    [SCREEN_DOCUMENT_LIST]: { readonly subcategory: DocumentSubcategory };
    [SCREEN_SUB_DOCUMENT_LIST]: {
      readonly document: AccountDocument;
      /**
       * Carried along because the sub-document list is not given the subcategory, whose type
       * decides this.
       */
      readonly useCustomOrvellaCssInMainDocument: boolean;
    };
  }
}

/**
 * Only the link and the label of a document reach the loader. The caller decides on the CSS, since
 * a LinkedDocument may be a main document or a sub-document.
 */
const openDocument = ({ link, label }: LinkedDocument, useCustomOrvellaCss: boolean): void =>
  pushScreen(SCREEN_DOCUMENT_LOADER, { link, label, useCustomOrvellaCss });

export const DocumentSubcategoryListScreen = ({
  route,
}: ScreenProps<typeof SCREEN_DOCUMENT_SUBCATEGORY_LIST>) => {
  const { category } = getPassedNavigationProps(route);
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
  const { subcategory } = getPassedNavigationProps(route);
  // The type belongs to the subcategory, so the answer is the same for each document in the list.
  const isAgreement = subcategory.type === 'GRANT_AGREEMENT';
  if (subcategory.documents.length === 0) {
    return <NoDocuments />;
  }

  // A document with sub-documents gets a list of its own, any other opens at once. In a
  // GRANT_AGREEMENT subcategory, a document with two sub-documents leads to three rows: the main
  // one opens with true, the other two with false.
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
  const { document, useCustomOrvellaCssInMainDocument } = getPassedNavigationProps(route);

  // The main document has a row of its own, as pressing it in the previous list led here instead
  // of opening it.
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
