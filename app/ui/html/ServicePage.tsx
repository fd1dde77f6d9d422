import { StyleSheet } from 'react-native';
import type { WebViewProps } from 'react-native-webview';

import { tID } from '../theme/testIds';
import { wrapHtmlIfNeeded } from './htmlPage';
import { OvWebView } from './OvWebView';
import { redirectExternalLinks } from './redirectExternalLinks';

const styles = StyleSheet.create({ page: { flex: 1 } });

type ServicePageProps = Pick<
  WebViewProps,
  'injectedJavaScript' | 'injectedJavaScriptBeforeContentLoaded' | 'scalesPageToFit'
> & {
  readonly html: string;
  readonly userStyles?: string;
  readonly initialScale?: number;
  readonly testID: string;
};

/** A page to be read: it scrolls by itself, keeps nothing, and its links leave the app. */
export const ServicePage = ({
  html,
  userStyles,
  initialScale,
  testID,
  ...settings
}: ServicePageProps) => (
  <OvWebView
    {...settings}
    dataDetectorTypes="none"
    domStorageEnabled={false}
    html={wrapHtmlIfNeeded(html, userStyles, initialScale)}
    onShouldStartLoadWithRequest={redirectExternalLinks}
    style={styles.page}
    testID={tID(testID)}
  />
);
