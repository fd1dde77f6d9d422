/*
 * Fetches the source of one contract document and shows it in a web view. A small local state
 * leads from OPENING to READY or FAILED, and the drawn page follows from it. The same function
 * does the fetching when the page appears and when the error page is refreshed.
 */
import { useCallback, useEffect, useState } from 'react';
import type { WebViewProps } from 'react-native-webview';

import { strings } from '../../core/i18n/strings';
import { getPassedNavigationProps, type ScreenProps } from '../../core/navigation/navigation';
import type { SCREEN_SAYE_CONTRACT_EMPLOYEE_FILE } from '../../core/navigation/routeNames';
import { useAppDispatch } from '../../core/store/hooks';
import { OvSimpleLoadingScreen } from '../../ui/pages/OvSimpleLoadingScreen';
import { OvSimpleRpcErrorScreen } from '../../ui/pages/OvSimpleRpcErrorScreen';
import { PageRefreshControl } from '../../ui/pages/PageRefreshControl';
import { OvWebView } from '../../ui/html/OvWebView';
import { tID } from '../../ui/theme/testIds';
import { getSayeContractFileSource, type SayeContractFileType } from './sayeContractActions';

declare module '../../core/navigation/routeProps' {
  interface RouteProps {
    [SCREEN_SAYE_CONTRACT_EMPLOYEE_FILE]: {
      readonly sayeContractPK: string;
      readonly fileType: SayeContractFileType;
    };
  }
}

/**
 * `source` exists in the READY state alone, so TypeScript allows reading it nowhere else.
 */
type FileState =
  | { readonly status: 'OPENING' | 'FAILED' }
  | { readonly status: 'READY'; readonly source: WebViewProps['source'] };

/** A document of a savings contract, as the service draws it. */
export const SayeContractEmployeeFileScreen = ({
  route,
}: ScreenProps<typeof SCREEN_SAYE_CONTRACT_EMPLOYEE_FILE>) => {
  const { sayeContractPK, fileType } = getPassedNavigationProps(route);
  const dispatch = useAppDispatch();
  const [file, setFile] = useState<FileState>({ status: 'OPENING' });

  // Kept stable by `useCallback`, because the effect below depends on it: a new function on each
  // draw would fetch again after each `setFile`.
  const open = useCallback(() => {
    // A retry after a failure does not go back to OPENING, so the error page stays until a new
    // source arrives.
    dispatch(getSayeContractFileSource(sayeContractPK, fileType)).then(
      source => setFile({ status: 'READY', source }),
      () => setFile({ status: 'FAILED' }),
    );
  }, [dispatch, fileType, sayeContractPK]);

  // `open` returns nothing, so it can serve as the effect itself.
  useEffect(open, [open]);

  switch (file.status) {
    case 'OPENING':
      return <OvSimpleLoadingScreen />;
    case 'FAILED':
      return (
        <OvSimpleRpcErrorScreen
          messageText={strings.error_generic}
          refreshControl={<PageRefreshControl onRefresh={open} refreshing={false} />}
        />
      );
    case 'READY':
      return (
        <OvWebView
          domStorageEnabled={false}
          source={file.source}
          testID={tID('sayeContractEmployeeFileScreen')}
        />
      );
  }
};
