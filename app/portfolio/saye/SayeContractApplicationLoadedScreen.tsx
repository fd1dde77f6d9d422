/*
 * Shows the HTML of a savings contract application in a web view, with scripts and DOM storage
 * off. The HTML is wrapped where needed with a style that removes the table border, and
 * `redirectExternalLinks` decides which loads the view may start.
 */
import type { SayeContractApplication } from '../../transactions/saye/sayeContractApplicationApi';
import { wrapHtmlIfNeeded } from '../../ui/html/htmlPage';
import { OvWebView } from '../../ui/html/OvWebView';
import { redirectExternalLinks } from '../../ui/html/redirectExternalLinks';
import { tID } from '../../ui/theme/testIds';

export const SayeContractApplicationLoadedScreen = ({
  sayeContractApplication,
}: {
  readonly sayeContractApplication: SayeContractApplication;
}) => (
  <OvWebView
    domStorageEnabled={false}
    html={wrapHtmlIfNeeded(
      sayeContractApplication.applicationHtml,
      '.ov-datatable {border-width: 0px}',
    )}
    javaScriptEnabled={false}
    onShouldStartLoadWithRequest={redirectExternalLinks}
    testID={tID('sayeContractApplicationLoadedWebView')}
  />
);
