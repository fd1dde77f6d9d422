/*
 * Checks where links in OvWebView lead, what it loads on either platform and how it avoids leaving
 * copies. Links are sent through the request handler of the package itself, so its own look at the
 * origin is tested together with the props that OvWebView passes.
 */
import { act, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Linking, Platform } from 'react-native';
import { WebView } from 'react-native-webview';
import {
  createOnShouldStartLoadWithRequest,
  defaultOriginWhitelist,
} from 'react-native-webview/lib/WebViewShared';
import { OvWebView } from './OvWebView';

// Restoring also undoes the replaced `Platform.OS`, so no case passes its phone on to the next.
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const source = { uri: 'https://example.com' };

/**
 * Returns the props that reach the rendered web view, after OvWebView has added its own.
 */
const show = (content: ComponentProps<typeof OvWebView>) => {
  render(<OvWebView {...content} testID="page" />);
  return screen.getByTestId('page').props;
};

/** Follows a link as the package does, which at first looks at the origin by itself. */
const follow = async (content: ComponentProps<typeof OvWebView>, url: string) => {
  // Without a whitelist from OvWebView the package would use its default, so the test falls back
  // to the same one.
  const { originWhitelist = defaultOriginWhitelist, onShouldStartLoadWithRequest } = show(content);
  const load = jest.fn();
  const ask = createOnShouldStartLoadWithRequest(
    load,
    originWhitelist,
    onShouldStartLoadWithRequest,
  );
  Reflect.apply(ask, undefined, [{ nativeEvent: { url, lockIdentifier: 1 } }]);
  // Lets pending promises settle before the decision is read.
  await act(async () => {});
  // The package passes its decision as the first argument: true to load the address, false to stop
  // it.
  return load.mock.lastCall?.[0];
};

// `stays` loads in the view, `leaves` is stopped and handed to the phone, and `refused` is stopped
// without being opened anywhere.
test.each([
  ['file:///cache/page.html', 'stays'],
  ['https://localhost:8081', 'stays'],
  ['http://localhost:8081/page', 'stays'],
  ['about:blank', 'stays'],
  ['react-js-navigation://message', 'refused'],
  ['https://localhost/page', 'leaves'],
  ['http://localhost:8081a', 'leaves'],
  ['about:blank#part', 'refused'],
  ['FILE:///cache/page.html', 'refused'],
  ['otherapp://pay?amount=100', 'refused'],
  ['intent:#Intent;package=otherapp;end', 'refused'],
  ['mailto:help@example.com', 'leaves'],
  ['tel:+12015550171', 'leaves'],
])('%s: %s', async (url, outcome) => {
  jest.useFakeTimers();
  const openURL = jest
    .spyOn(Linking, 'openURL')
    .mockReset()
    .mockRejectedValue(new Error('no app for it'));

  expect(await follow({ html: 'text' }, url)).toBe(outcome === 'stays');
  // An address is opened 250 ms after the link was followed: not yet at 249, but with the one that
  // follows.
  jest.advanceTimersByTime(249);
  expect(openURL).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(openURL.mock.calls).toEqual(outcome === 'leaves' ? [[url]] : []);

  // A page with an address of its own may lead to others.
  const isOnTheWeb = /^https?:/.test(url);
  expect(await follow({ source }, url)).toBe(outcome === 'stays' || isOnTheWeb);
  jest.runAllTimers();
  // The count covers both passes. A `mailto:` link leaves from the HTML text and from the page,
  // which makes 2; a web address leaves from the text alone, which makes 1.
  expect(openURL).toHaveBeenCalledTimes(outcome === 'leaves' ? (isOnTheWeb ? 1 : 2) : 0);
});

// A `source` is passed in each case, and an HTML text takes its place when there is one. Android
// also gets a base address.
test.each([
  ['ios', '', source],
  ['ios', 'text', { html: 'text' }],
  ['android', 'text', { html: 'text', baseUrl: '/' }],
] as const)('loads on %s, given the html %j', (phone, html, expected) => {
  jest.replaceProperty(Platform, 'OS', phone);
  expect(show({ html, source })).toMatchObject({
    source: expected,
    automaticallyAdjustContentInsets: false,
    javaScriptEnabled: false,
    // Android would open a window of its own without asking us.
    setSupportMultipleWindows: false,
  });
});

test.each([
  ['ios', true, 0],
  ['android', false, 1],
] as const)('on %s a page leaves no copy', (os, incognito, clearings) => {
  jest.replaceProperty(Platform, 'OS', os);
  const clearCache = jest.spyOn(WebView.prototype, 'clearCache');
  expect(show({ source })).toMatchObject({ incognito, cacheEnabled: false });
  // The cache is cleared when the view goes away, not while the page is shown.
  expect(clearCache).not.toHaveBeenCalled();
  screen.unmount();
  // For 0 clearings the expected list of calls is empty; for 1 it holds a single call with `true`.
  expect(clearCache.mock.calls).toEqual(Array(clearings).fill([true]));
});
