import { StyleSheet } from 'react-native';

import { tID } from '../theme/testIds';
import { wrapHtmlIfNeeded } from './htmlPage';
import { OvWebView } from './OvWebView';
import { redirectExternalLinks } from './redirectExternalLinks';

const styles = StyleSheet.create({ page: { flex: 1 } });

type ServicePageProps = {
  readonly html: string;
  readonly userStyles?: string;
  readonly testID: string;
};

/** A page to be read: it scrolls by itself, runs and keeps nothing, and its links leave the app. */
export const ServicePage = ({ html, userStyles, testID }: ServicePageProps) => (
  <OvWebView
    dataDetectorTypes="none"
    domStorageEnabled={false}
    html={wrapHtmlIfNeeded(html, userStyles)}
    javaScriptEnabled={false}
    onShouldStartLoadWithRequest={redirectExternalLinks}
    style={styles.page}
    testID={tID(testID)}
  />
);
