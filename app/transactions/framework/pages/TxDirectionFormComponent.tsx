import { StyleSheet } from 'react-native';

import type { Maybe } from '../../../core/values/valueTests';
import { wrapHtmlIfNeeded } from '../../../ui/html/htmlPage';
import { OvWebView } from '../../../ui/html/OvWebView';
import { redirectExternalLinks } from '../../../ui/html/redirectExternalLinks';
import { tID } from '../../../ui/theme/testIds';

const styles = StyleSheet.create({ page: { flex: 1 } });

type TxDirectionFormComponentProps = { readonly directionFormHtml: Maybe<string> };

/** A page that scrolls by itself. */
export const TxDirectionFormComponent = ({ directionFormHtml }: TxDirectionFormComponentProps) => (
  <OvWebView
    dataDetectorTypes="none"
    domStorageEnabled={false}
    html={wrapHtmlIfNeeded(directionFormHtml ?? '')}
    onShouldStartLoadWithRequest={redirectExternalLinks}
    style={styles.page}
    testID={tID('transactionDirectionFormHtml')}
  />
);
