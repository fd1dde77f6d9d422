import { isPlatformAndroid } from '../../core/device/device';
import { DefaultOrvellaUserCSS } from '../../ui/html/defaultOrvellaUserCSS';
import { shouldWrapHtml } from '../../ui/html/htmlPage';
import { ServicePage } from '../../ui/html/ServicePage';

/** Documents are written for sheets of paper: at half their size a line fits on a phone. */
const INITIAL_SCALE = 0.5;

const SET_VIEWPORT = `(() => {
  const viewport = document.createElement('meta');
  viewport.name = 'viewport';
  viewport.content = 'width=device-width, initial-scale=${INITIAL_SCALE}, user-scalable=1';
  const add = () => document.head.appendChild(viewport);
  document.head ? add() : document.addEventListener('DOMContentLoaded', add);
})();
true;`;

const asWholePage = () => ({
  scalesPageToFit: true,
  ...(isPlatformAndroid()
    ? { injectedJavaScriptBeforeContentLoaded: SET_VIEWPORT }
    : { injectedJavaScript: SET_VIEWPORT }),
});

interface HTMLViewerProps {
  readonly html: string;
  /** Dresses a text without a page of its own like the agreements that participants accept. */
  readonly useCustomOrvellaCss?: boolean;
}

export const HTMLViewer = ({ html, useCustomOrvellaCss = false }: HTMLViewerProps) => (
  <ServicePage
    {...(!shouldWrapHtml(html) && asWholePage())}
    html={html}
    initialScale={INITIAL_SCALE}
    testID="htmlViewer"
    userStyles={useCustomOrvellaCss ? DefaultOrvellaUserCSS : ''}
  />
);
