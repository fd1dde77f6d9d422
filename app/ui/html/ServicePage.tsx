import { StyleSheet } from 'react-native';

import { tID } from '../theme/testIds';
import { wrapHtmlIfNeeded } from './htmlPage';
import { OvWebView } from './OvWebView';

const styles = StyleSheet.create({ page: { flex: 1 } });

interface ServicePageProps {
  readonly html: string;
  readonly userStyles?: string;
  readonly initialScale?: number;
  readonly testID: string;
}

/** A page to be read: it scrolls by itself, keeps nothing, and its links leave the app. */
export const ServicePage = ({ html, userStyles, initialScale, testID }: ServicePageProps) => (
  <OvWebView
    dataDetectorTypes="none"
    domStorageEnabled={false}
    html={wrapHtmlIfNeeded(html, userStyles, initialScale)}
    style={styles.page}
    testID={tID(testID)}
  />
);
