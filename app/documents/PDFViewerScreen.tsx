/*
 * Shows a local PDF inside the app, with a header button that passes the same file to openFile.
 * The screen reports through onLeave when it unmounts, whichever way the participant leaves. On
 * Android DocumentLoadingScreen waits for that call, and the file is deleted after it.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Pdf from 'react-native-pdf';

import {
  getPassedNavigationProps,
  popScreen,
  type ScreenProps,
} from '../core/navigation/navigation';
import type { SCREEN_DISPLAY_PDF } from '../core/navigation/routeNames';
import { getHeaderWithTitleOrOverride } from '../ui/navigation/headers';
import { OpenInExternalAppIcon } from '../ui/navigation/OpenInExternalAppIcon';
import type { ScreenOptionsInput } from '../ui/navigation/OvNativeStackNavigator';
import { Colors } from '../ui/theme/colors';
import { openFile } from './openFile';
import { tellDocumentFailed } from './tellDocumentFailed';

interface PdfFile {
  /** Its local path. */
  readonly uri: string;
  readonly title: string;
}

declare module '../core/navigation/routeProps' {
  interface RouteProps {
    [SCREEN_DISPLAY_PDF]: PdfFile & {
      /** Once the participant has closed it: whether it could be shown. */
      readonly onLeave: (wasShown: boolean) => void;
    };
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.contentBackground },
  pdf: { flex: 1 },
});

/** The bar over a PDF; from there another app can open it. */
export const pdfHeader = ({ route }: ScreenOptionsInput) => {
  // The route may come without params, so both values have a fallback and the header can still be
  // drawn.
  const { uri = '', title = '' }: Partial<PdfFile> = route.params?.props ?? {};
  return {
    ...getHeaderWithTitleOrOverride(route, ''),
    headerRight: () => <OpenInExternalAppIcon onPress={() => void openFile(uri, title)} />,
  };
};

/** Shows a file for as long as the participant stays. */
export const PDFViewerScreen = ({ navigation, route }: ScreenProps<typeof SCREEN_DISPLAY_PDF>) => {
  const { uri, onLeave } = getPassedNavigationProps(route);
  const isBroken = useRef(false);

  // Reads the ref only on unmounting, so an error at any time before counts. Without this call the
  // opener would go on waiting and the file would stay.
  const leave = useEffectEvent(() => onLeave(!isBroken.current));
  useEffect(() => () => leave(), []);

  // Marks the file as broken before telling, so leaving without confirming the message also
  // reports false.
  const refuse = () => {
    isBroken.current = true;
    tellDocumentFailed(() => popScreen(navigation));
  };

  // encodeURI makes the path fit for an address: 3-My Terms.pdf is asked for as 3-My%20Terms.pdf.
  return (
    <View style={styles.page}>
      <Pdf onError={refuse} source={{ uri: `file://${encodeURI(uri)}` }} style={styles.pdf} />
    </View>
  );
};
