import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { WebViewProps } from 'react-native-webview';
import { phone } from '../web/phone';

type Headers = Readonly<Record<string, string>>;

type Props = Pick<
  WebViewProps,
  | 'children'
  | 'injectedJavaScript'
  | 'injectedJavaScriptBeforeContentLoaded'
  | 'javaScriptEnabled'
  | 'style'
  | 'testID'
> & {
  readonly source?: { readonly html?: string; readonly uri?: string; readonly headers?: Headers };
  readonly onShouldStartLoadWithRequest?: (request: { readonly url: string }) => boolean;
  readonly onMessage?: (event: { readonly nativeEvent: { readonly data: string } }) => void;
  readonly onLoadEnd?: () => void;
};

const styles = StyleSheet.create({
  view: { flex: 1 },
});

const BLANK = 'about:blank';

/** The mark of our own scripts: a page that may not run its own does not know it. */
const NONCE = Array.from(crypto.getRandomValues(new Uint8Array(16))).join('');

/** Runs inside the page: tells which links are tapped, and passes the page's messages on. */
const BRIDGE = `
  window.ReactNativeWebView = {
    postMessage: data => parent.postMessage({ message: String(data) }, '*'),
  };
  addEventListener('click', event => {
    const link = event.target.closest && event.target.closest('a[href]');
    if (link) {
      event.preventDefault();
      parent.postMessage({ link: link.getAttribute('href') }, '*');
    }
  });
`;

const scriptElement = (code = '') => `<script nonce="${NONCE}">${code}</script>`;

type Page = { readonly html: string; readonly baseUrl: string };

const frameText = ({ html, baseUrl }: Page, props: Props): string => {
  const start = [
    props.javaScriptEnabled === false &&
      `<meta http-equiv="Content-Security-Policy" content="script-src 'nonce-${NONCE}'">`,
    baseUrl !== BLANK && `<base href="${baseUrl.replaceAll('"', '%22')}">`,
    scriptElement(BRIDGE),
    scriptElement(props.injectedJavaScriptBeforeContentLoaded),
  ];
  // Before the document type, our elements would switch the page to another layout mode.
  const documentType = /^\s*<!doctype[^>]*>/i.exec(html)?.[0] ?? '';
  return [
    documentType,
    ...start.filter(Boolean),
    html.slice(documentType.length),
    scriptElement(props.injectedJavaScript),
  ].join('');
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

  const isAllowed = (url: string) => props.onShouldStartLoadWithRequest?.({ url }) ?? true;

  const loadFirstPage = useEffectEvent(() => {
    // Android asks for the links alone, an iPhone for the first page too.
    if (page === undefined && uri && (phone === 'android' || isAllowed(uri))) {
      fetchPage(uri, headers).then(setPage, console.error);
    }
  });

  const receive = useEffectEvent(({ source, data }: MessageEvent) => {
    if (!page || source !== frame.current?.contentWindow) {
      return;
    }
    if (typeof data.message === 'string') {
      props.onMessage?.({ nativeEvent: { data: data.message } });
    }
    if (typeof data.link === 'string' && URL.canParse(data.link, page.baseUrl)) {
      const url = new URL(data.link, page.baseUrl).href;
      if (isAllowed(url)) {
        fetchPage(url).then(setPage, console.error);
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
