import { useEffect, useEffectEvent } from 'react';

import { strings } from '../../core/i18n/strings';
import { getPassedRouteProps, popScreen, type ScreenProps } from '../../core/navigation/navigation';
import type { SCREEN_DOCUMENT_LOADER } from '../../core/navigation/routeNames';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { openFile } from '../../documents/openFile';
import { ErrorBar } from '../../ui/messages/messageBars';
import { OvSimpleLoadingScreen } from '../../ui/pages/OvSimpleLoadingScreen';
import { getDocument, leaveDocument } from './documentActions';
import { HTMLViewer } from './HTMLViewer';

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
export const DocumentLoader = ({
  navigation,
  route,
}: ScreenProps<typeof SCREEN_DOCUMENT_LOADER>) => {
  const { link, label, useCustomOrvellaCss } = getPassedRouteProps(route);
  const dispatch = useAppDispatch();
  const { hasError, fileInfo } = useAppSelector(state => state.document);

  const open = useEffectEvent(async (isInView: () => boolean) => {
    const document = await dispatch(getDocument(link, label, isInView));
    if (!document || document.htmlContent !== undefined) {
      return;
    }
    await openFile(document.path, document.path, label);
    if (isInView()) {
      popScreen(navigation);
    }
  });

  useEffect(() => {
    let isInView = true;
    void open(() => isInView);
    return () => {
      isInView = false;
      dispatch(leaveDocument());
    };
  }, [dispatch]);

  if (hasError) {
    return <ErrorBar message={strings.settingsScreen_accountDocumentsError} />;
  }
  return fileInfo?.htmlContent === undefined ? (
    <OvSimpleLoadingScreen />
  ) : (
    <HTMLViewer html={fileInfo.htmlContent} useCustomOrvellaCss={useCustomOrvellaCss} />
  );
};
