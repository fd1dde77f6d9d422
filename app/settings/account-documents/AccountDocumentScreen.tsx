/*
 * Loads one document when the screen opens and keeps its file in use until the screen is left.
 * `getDocument` puts the outcome into `state.document`, from which the screen draws an error, the
 * HTML page or a loading page. Any other kind of document is handed to `openFile`, after which the
 * screen closes itself.
 */
import { useEffect, useEffectEvent } from 'react';

import { strings } from '../../core/i18n/strings';
import {
  getPassedNavigationProps,
  popScreen,
  type ScreenProps,
} from '../../core/navigation/navigation';
import type { SCREEN_DOCUMENT_LOADER } from '../../core/navigation/routeNames';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { openFile } from '../../documents/openFile';
import { ErrorBar } from '../../ui/messages/messageBars';
import { OvSimpleLoadingScreen } from '../../ui/pages/OvSimpleLoadingScreen';
import { HTMLViewer } from './HTMLViewer';
import { getDocument } from './shownDocumentActions';
import { resetDocumentState } from './shownDocumentSlice';

declare module '../../core/navigation/routeProps' {
  interface RouteProps {
    [SCREEN_DOCUMENT_LOADER]: {
      /** Below the participant's part of the service. */
      readonly link: string;
      readonly label: string;
      readonly useCustomOrvellaCss: boolean;
    };
  }
}

/** Shows an HTML document itself, and any other in the phone's own viewer. */
export const AccountDocumentScreen = ({
  navigation,
  route,
}: ScreenProps<typeof SCREEN_DOCUMENT_LOADER>) => {
  const { link, label, useCustomOrvellaCss } = getPassedNavigationProps(route);
  const dispatch = useAppDispatch();
  const { hasError, fileInfo } = useAppSelector(state => state.document);

  // The participant may have left while the file was being opened; popping then could close a
  // different screen.
  const openInViewer = async (path: string, isInView: () => boolean) => {
    await openFile(path, label);
    if (isInView()) {
      popScreen(navigation);
    }
  };

  // As an effect event it reads the current link and label without making the effect run again
  // when they change. The returned promise keeps `getDocument` waiting, and with it the file,
  // until the screen is left.
  const open = useEffectEvent((isInView: () => boolean, untilLeft: Promise<void>) =>
    dispatch(
      getDocument(link, label, isInView, ({ path, htmlContent }) => {
        if (htmlContent === undefined) {
          void openInViewer(path, isInView);
        }
        return untilLeft;
      }),
    ),
  );

  // On leaving, `isInView` turns false first, so that a late answer cannot fill the state again
  // after the reset. `leave` then ends the wait for the file.
  useEffect(() => {
    let isInView = true;
    let leave = () => {};
    const untilLeft = new Promise<void>(resolve => {
      leave = resolve;
    });
    void open(() => isInView, untilLeft);
    return () => {
      isInView = false;
      leave();
      dispatch(resetDocumentState());
    };
  }, [dispatch]);

  if (hasError) {
    return <ErrorBar message={strings.settingsScreen_accountDocumentsError} />;
  }
  // The loading page also stays for a document that is no HTML, until the viewer has been opened.
  // An empty HTML text is not undefined and is shown as a page.
  return fileInfo?.htmlContent === undefined ? (
    <OvSimpleLoadingScreen />
  ) : (
    <HTMLViewer html={fileInfo.htmlContent} useCustomOrvellaCss={useCustomOrvellaCss} />
  );
};
