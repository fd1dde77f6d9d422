import { render, screen } from '@testing-library/react-native';
import { Linking, Platform } from 'react-native';
import { OvWebView } from './OvWebView';
import { redirectExternalLinks } from './redirectExternalLinks';

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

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
  ['mailto:help@example.com', 'leaves'],
])('%s: %s', (url, outcome) => {
  jest.useFakeTimers();
  const openURL = jest
    .spyOn(Linking, 'openURL')
    .mockReset()
    .mockRejectedValue(new Error('no app for it'));

  expect(redirectExternalLinks({ url })).toBe(outcome === 'stays');
  jest.advanceTimersByTime(249);
  expect(openURL).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(openURL.mock.calls).toEqual(outcome === 'leaves' ? [[url]] : []);
});

const source = { uri: 'https://example.com' };
const originWhitelist = ['https://example.com'];

test.each([
  ['ios', '', { source, originWhitelist }],
  ['ios', 'text', { source: { html: 'text' }, originWhitelist: ['*'] }],
  ['android', 'text', { source: { html: 'text', baseUrl: '/' }, originWhitelist }],
] as const)('loads on %s, given the html %j', (phone, html, expected) => {
  jest.replaceProperty(Platform, 'OS', phone);
  render(
    <OvWebView
      automaticallyAdjustContentInsets
      html={html}
      originWhitelist={originWhitelist}
      source={source}
      testID="page"
    />,
  );
  expect(screen.getByTestId('page').props).toMatchObject({
    ...expected,
    automaticallyAdjustContentInsets: false,
    javaScriptEnabled: false,
  });
});

test('runs scripts in a page only for a screen that brings one along', () => {
  render(<OvWebView html="text" injectedJavaScript="true" testID="page" />);
  expect(screen.getByTestId('page')).toHaveProp('javaScriptEnabled', true);
});
