import { isObjectPresent } from '../../core/values/valueTests';
import type { DocumentLoadingRoute } from '../../documents/DocumentLoadingScreen';
import { convertFileFormatToDocumentType } from '../../documents/documentType';
import { useDocumentOpener, type LinkedDocument } from '../../documents/useDocumentOpener';
import { Checkbox } from '../../ui/inputs/Checkbox';
import { DocumentListItem } from '../../ui/rows/DocumentListItem';
import { EnrolmentPage } from './EnrolmentPage';
import { useAgreement } from './useAgreement';

type TermsDocumentPageProps = {
  readonly title: string;
  readonly description: string | undefined;
  readonly document: LinkedDocument | undefined;
  readonly defaultFileName: string;
  readonly loadingScreen: DocumentLoadingRoute;
  readonly agreement: string;
  readonly whatIsMissing: string;
  readonly testIDs: {
    readonly document: string;
    readonly checkbox: string;
    readonly next?: string;
  };
  readonly onNext: () => void;
};

/** The terms of the plan, in a document. It can be read; what counts is the box. */
export const TermsDocumentPage = ({
  title,
  description,
  document,
  defaultFileName,
  loadingScreen,
  agreement,
  whatIsMissing,
  testIDs,
  onNext,
}: TermsDocumentPageProps) => {
  const { openDocument } = useDocumentOpener(loadingScreen);
  const { checkbox, goOn } = useAgreement(onNext, whatIsMissing);

  return (
    <EnrolmentPage
      button={{ onPress: goOn, testID: testIDs.next }}
      description={description}
      title={title}
    >
      {isObjectPresent(document) && (
        <DocumentListItem
          name={document.fileName ?? defaultFileName}
          onPress={() =>
            openDocument(document, {
              displayName: document.fileName ?? defaultFileName,
              defaultFileName,
            })
          }
          testID={testIDs.document}
          type={convertFileFormatToDocumentType(document.fileFormat)}
        />
      )}
      <Checkbox {...checkbox} label={agreement} testID={testIDs.checkbox} />
    </EnrolmentPage>
  );
};
