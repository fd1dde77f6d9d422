import { DefaultOrvellaUserCSS } from '../../ui/html/defaultOrvellaUserCSS';
import { shouldWrapHtml, withViewport } from '../../ui/html/htmlPage';
import { ServicePage } from '../../ui/html/ServicePage';

/** Documents are written for sheets of paper: at half their size a line fits on a phone. */
const INITIAL_SCALE = 0.5;

interface HTMLViewerProps {
  readonly html: string;
  /** Dresses a text without a page of its own like the agreements that participants accept. */
  readonly useCustomOrvellaCss?: boolean;
}

export const HTMLViewer = ({ html, useCustomOrvellaCss = false }: HTMLViewerProps) => (
  <ServicePage
    html={shouldWrapHtml(html) ? html : withViewport(html, INITIAL_SCALE)}
    initialScale={INITIAL_SCALE}
    testID="htmlViewer"
    userStyles={useCustomOrvellaCss ? DefaultOrvellaUserCSS : ''}
  />
);
