import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Linking, StyleSheet, View } from 'react-native';
import type { WebViewProps } from 'react-native-webview';
import {
  createOnShouldStartLoadWithRequest,
  defaultOriginWhitelist,
} from 'react-native-webview/lib/WebViewShared';
import { phone } from '../web/phone';

type Headers = Readonly<Record<string, string>>;

type Props = Pick<
  WebViewProps,
  | 'children'
  | 'javaScriptEnabled'
  | 'onShouldStartLoadWithRequest'
  | 'originWhitelist'
  | 'setSupportMultipleWindows'
  | 'style'
  | 'testID'
> & {
  readonly source?: { readonly html?: string; readonly uri?: string; readonly headers?: Headers };
  readonly onLoadEnd?: () => void;
};

const styles = StyleSheet.create({
  view: { flex: 1 },
});

const BLANK = 'about:blank';

/** The mark of our own script: a page that may not run its own does not know it. */
const NONCE = Array.from(crypto.getRandomValues(new Uint8Array(16))).join('');

/** Runs inside the page: tells which links are tapped. */
const BRIDGE = `
  addEventListener('click', event => {
    const link = event.target.closest && event.target.closest('a[href]');
    if (link) {
      event.preventDefault();
      parent.postMessage({ link: link.getAttribute('href'), target: link.target }, '*');
    }
  });
`;

type Page = { readonly html: string; readonly baseUrl: string };

const frameText = ({ html, baseUrl }: Page, props: Props): string => {
  const start = [
    props.javaScriptEnabled === false &&
      `<meta http-equiv="Content-Security-Policy" content="script-src 'nonce-${NONCE}'">`,
    baseUrl !== BLANK && `<base href="${baseUrl.replaceAll('"', '%22')}">`,
    `<script nonce="${NONCE}">${BRIDGE}</script>`,
  ];
  // Before the document type, our elements would switch the page to another layout mode.
  const documentType = /^\s*<!doctype[^>]*>/i.exec(html)?.[0] ?? '';
  return [documentType, ...start.filter(Boolean), html.slice(documentType.length)].join('');
};

const fetchPage = async (url: string, headers?: Headers): Promise<Page> => {
  const response = await fetch(url, { headers });
  return { html: await response.text(), baseUrl: url };
};

/** Shows the page in a frame that is closed off from the app. */
const PageFrame = (props: Props) => {
  const { html, uri, headers } = props.source ?? {};
  const frame = useRef<HTMLIFrameElement>(null);
  const [page, setPage] = useState<Page | undefined>(
    html === undefined ? undefined : { html, baseUrl: BLANK },
  );

  /** The package opens what is of no allowed origin by itself, before it asks the app. */
  const loadIfAllowed = (url: string, ownHeaders?: Headers) => {
    const ask = createOnShouldStartLoadWithRequest(
      isAllowed => {
        if (isAllowed) {
          fetchPage(url, ownHeaders).then(setPage, console.error);
        }
      },
      props.originWhitelist ?? defaultOriginWhitelist,
      props.onShouldStartLoadWithRequest,
    );
    Reflect.apply(ask, undefined, [{ nativeEvent: { url } }]);
  };

  const loadFirstPage = useEffectEvent(() => {
    // Android asks for the links alone, an iPhone for the first page too.
    if (page === undefined && uri) {
      if (phone === 'android') {
        fetchPage(uri, headers).then(setPage, console.error);
      } else {
        loadIfAllowed(uri, headers);
      }
    }
  });

  const receive = useEffectEvent(({ source, data }: MessageEvent) => {
    if (!page || source !== frame.current?.contentWindow) {
      return;
    }
    if (typeof data.link === 'string' && URL.canParse(data.link, page.baseUrl)) {
      const url = new URL(data.link, page.baseUrl).href;
      // Android knows windows, and what a new one shows is no matter of the page's filter.
      const opensWindow = data.target === '_blank' && (props.setSupportMultipleWindows ?? true);
      if (phone === 'android' && opensWindow) {
        void Linking.openURL(url);
      } else {
        loadIfAllowed(url);
      }
    }
  });

  useEffect(() => {
    loadFirstPage();
    const listener = (event: MessageEvent) => receive(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  return (
    page && (
      <iframe
        ref={frame}
        title="Web page"
        sandbox="allow-scripts"
        srcDoc={frameText(page, props)}
        style={{ flex: 1, border: 0, background: 'white' }}
        onLoad={props.onLoadEnd}
      />
    )
  );
};

export const WebView = (props: Props) => (
  <View style={[styles.view, props.style]} testID={props.testID}>
    <PageFrame key={JSON.stringify(props.source)} {...props} />
    {props.children}
  </View>
);
