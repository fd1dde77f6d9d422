import type { ReactElement } from 'react';

import { SCREEN_DISPLAY_PDF } from '../../core/navigation/routeNames';
import {
  DocumentLoadingScreen,
  type DocumentLoadingRoute,
} from '../../documents/DocumentLoadingScreen';
import { pdfHeader, PDFViewerScreen } from '../../documents/PDFViewerScreen';
import { getHeaderWithTitle } from '../../ui/navigation/headers';
import type { ScreenOptionsInput } from '../../ui/navigation/OvNativeStackNavigator';
import { route } from '../../ui/navigation/route';

/** Where the terms of a plan are shown. */
export const termsRoutes = <Name extends DocumentLoadingRoute>(
  loadingScreen: Name,
  headerRight: (input: ScreenOptionsInput) => { readonly headerRight: () => ReactElement },
) => [
  route(
    loadingScreen,
    () => DocumentLoadingScreen,
    input => {
      const { displayName }: { readonly displayName?: string } = input.route.params?.props ?? {};
      return { ...getHeaderWithTitle(displayName), ...headerRight(input) };
    },
  ),
  route(SCREEN_DISPLAY_PDF, () => PDFViewerScreen, pdfHeader),
];
