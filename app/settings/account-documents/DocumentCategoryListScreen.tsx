/*
 * Lists the document categories of the account and leads from each to its subcategories. The
 * request state in `state.documents` drives the page: it is loaded on opening and on refresh, and
 * `RecordPage` chooses between the error page and the content. A chosen category travels whole in
 * the navigation props, so the next screen can draw without loading.
 */
import { useEffect } from 'react';

import { strings } from '../../core/i18n/strings';
import { pushScreen } from '../../core/navigation/navigation';
import { SCREEN_DOCUMENT_SUBCATEGORY_LIST } from '../../core/navigation/routeNames';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { ErrorBar, WarningBar } from '../../ui/messages/messageBars';
import { OvOuterScrollView } from '../../ui/pages/OvOuterScrollView';
import { RecordPage } from '../../ui/pages/RecordPage';
import { OvDisclosureRow } from '../../ui/rows/OvDisclosureRow';
import { tID } from '../../ui/theme/testIds';
import { getDocuments } from './accountDocumentsActions';
import { NoDocuments } from './NoDocuments';

const DocumentsErrorPage = () => (
  <ErrorBar message={strings.settingsScreen_accountDocumentsError} />
);

/** What the service keeps for the account, by kind. */
export const DocumentCategoryListScreen = () => {
  const dispatch = useAppDispatch();
  const documents = useAppSelector(state => state.documents);

  const load = () => void dispatch(getDocuments());
  // Runs each time the screen is mounted, even if an earlier visit left a list in the store.
  useEffect(() => {
    void dispatch(getDocuments());
  }, [dispatch]);

  // An empty list counts as "no documents" only when no refresh is running. During a refresh the
  // scroll view with its warning stays, without rows, until the new answer decides. The rows use
  // their position as key and in the test ID, since a category may come without a label.
  return (
    <RecordPage errorPage={DocumentsErrorPage} onRefresh={load} record={documents}>
      {(categories, refreshControl) =>
        categories.length === 0 && !documents.isRefreshing ? (
          <NoDocuments refreshControl={refreshControl} />
        ) : (
          <OvOuterScrollView refreshControl={refreshControl}>
            <WarningBar message={strings.settingsScreen_notAllDocumentAvailable} />
            {categories.map((category, index) => (
              <OvDisclosureRow
                key={index}
                leftText={category.label}
                onPress={() => pushScreen(SCREEN_DOCUMENT_SUBCATEGORY_LIST, { category })}
                testID={tID(`documentCategory-${index}${category.label}`)}
              />
            ))}
          </OvOuterScrollView>
        )
      }
    </RecordPage>
  );
};
