import { WebView, type WebViewProps } from 'react-native-webview';
import { isPlatformAndroid } from '../../core/device/device';
import { isStringPresent, type Maybe } from '../../core/values/valueTests';

type OvWebViewProps = WebViewProps & { readonly html?: Maybe<string> };

const htmlSource = (html: string): WebViewProps =>
  isPlatformAndroid()
    ? { source: { html, baseUrl: '/' } }
    : { source: { html }, originWhitelist: ['*'] };

/** A web view of an HTML text, or of the `source` that is passed when there is none. */
export const OvWebView = ({ html, ...settings }: OvWebViewProps) => {
  // The pages come from outside, so nothing runs in them but what a screen itself brings along.
  const hasOwnScript = Boolean(
    settings.injectedJavaScript || settings.injectedJavaScriptBeforeContentLoaded,
  );
  return (
    <WebView
      javaScriptEnabled={hasOwnScript}
      startInLoadingState={false}
      {...settings}
      {...(isStringPresent(html) && htmlSource(html))}
      automaticallyAdjustContentInsets={false}
    />
  );
};
