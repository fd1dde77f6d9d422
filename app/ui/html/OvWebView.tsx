import { useLayoutEffect, useRef } from 'react';
import { WebView, type WebViewProps } from 'react-native-webview';

import { isPlatformAndroid, isPlatformIOS } from '../../core/device/device';
import { isStringPresent, type Maybe } from '../../core/values/valueTests';
import { redirectExternalLinks, redirectFromWeb } from './redirectExternalLinks';

type OvWebViewProps = Pick<
  WebViewProps,
  'dataDetectorTypes' | 'domStorageEnabled' | 'source' | 'style' | 'testID'
> & { readonly html?: Maybe<string> };

const htmlSource = (html: string): WebViewProps => ({
  onShouldStartLoadWithRequest: redirectExternalLinks,
  source: isPlatformAndroid() ? { html, baseUrl: '/' } : { html },
});

const EVERY_ORIGIN = ['*'];

/**
 * A web view of an HTML text, or of the `source` that is passed when there is none. The pages come from
 * outside: nothing runs in them, and where they lead to is for us to decide. The package would open any
 * app for an address of another origin, and Android would for one in a window of its own.
 *
 * They leave no copy on the phone. Android writes one even with the cache off, so it is deleted; as
 * `incognito` Android would also delete the cookies of the app's own requests.
 */
export const OvWebView = ({ html, ...settings }: OvWebViewProps) => {
  const view = useRef<WebView>(null);
  useLayoutEffect(() => {
    const shown = view.current;
    return () => {
      if (isPlatformAndroid()) {
        shown?.clearCache(true);
      }
    };
  }, []);

  return (
    <WebView
      ref={view}
      automaticallyAdjustContentInsets={false}
      cacheEnabled={false}
      incognito={isPlatformIOS()}
      javaScriptEnabled={false}
      onShouldStartLoadWithRequest={redirectFromWeb}
      originWhitelist={EVERY_ORIGIN}
      setSupportMultipleWindows={false}
      startInLoadingState={false}
      {...settings}
      {...(isStringPresent(html) && htmlSource(html))}
    />
  );
};
