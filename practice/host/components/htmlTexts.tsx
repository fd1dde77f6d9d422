/*
 * Shows the same kinds of HTML through the app's different renderers: BrandedHTMLView, HtmlView
 * nested in a Text, and a web view. The two constants are the shared input, and inWebView prepares
 * one of them for the web view exhibits.
 */
import { Text } from 'react-native';
import { BrandedHTMLView } from '../../../app/ui/html/BrandedHTMLView';
import { DefaultOrvellaUserCSS } from '../../../app/ui/html/defaultOrvellaUserCSS';
import { wrapHtmlIfNeeded } from '../../../app/ui/html/htmlPage';
import { HtmlView } from '../../../app/ui/html/HtmlView';
import { OvWebView } from '../../../app/ui/html/OvWebView';
import { ovTypography } from '../../../app/ui/theme/typography';
import type { ExhibitGroup } from './exhibits';
import { ScreenFrame } from './ScreenFrame';
import { Stack } from './Stack';

/**
 * A whole body with nested inline tags, a list inside a list item and a table. Its line breaks are
 * part of the string, even in mid-sentence, so a renderer has to cope with them as white space.
 * The figures agree: 120 shares less 42 sold leave 78, and 78 × 31.45 is 2,453.10.
 */
const MESSAGE = `<body>
  <h2>Your shares have <b>vested</b></h2>
  <p>On 14 March, 120 shares of <i>your</i> grant vested. We sold 42 of them to cover
  <b>taxes and fees</b><sup>1</sup>, at <del>USD 31.20</del> USD 31.45.</p>
  <ul>
    <li>See <a href="https://www.example.com/terms">the <b>terms</b> of your plan</a>.</li>
    <li>What to do next:
      <ol type="a"><li>Check your address.</li><li>Choose where the rest of the shares go.</li></ol>
    </li>
  </ul>
  <table>
    <tr><th>Shares</th><th>Value</th></tr>
    <tr><td>78</td><td>USD 2,453.10</td></tr>
  </table>
</body>`;

/**
 * A fragment without a body element, unlike the message above, with long compound words that test
 * wrapping.
 */
const GERMAN = `<h3>Zustimmungserklärung und Datenschutzhinweise</h3>
<p>Mit Ihrer Zustimmung nehmen Sie am <b>Mitarbeiterbeteiligungsprogramm</b> teil. Bitte lesen Sie zuvor die
<a href="https://www.example.com/de">Allgemeinen Teilnahmebedingungen</a>:</p>
<ol><li>Die Lohnsteuervorauszahlung wird bei der Ausübung Ihrer Aktienoptionen einbehalten.</li>
<li>Kapitalertragsteuer und Solidaritätszuschlag führen Sie <i>selbst</i> ab.</li></ol>`;

/**
 * Without styles, undefined is passed on to wrapHtmlIfNeeded. The two web view exhibits use the
 * same HTML and differ in this argument alone, so what differs between them comes from the styles.
 */
const inWebView = (html: string, styles?: string) => (
  <ScreenFrame>
    <OvWebView
      dataDetectorTypes="none"
      domStorageEnabled={false}
      html={wrapHtmlIfNeeded(html, styles)}
    />
  </ScreenFrame>
);

/**
 * The first HtmlView value is in braces because a quoted JSX attribute would keep \n as two
 * characters; its trailing space separates it from the link that follows in the same Text.
 */
export const htmlTexts: ExhibitGroup = {
  title: 'HTML texts',
  exhibits: [
    {
      title: 'BrandedHTMLView',
      element: (
        <Stack>
          <BrandedHTMLView html={MESSAGE} />
        </Stack>
      ),
    },
    {
      title: 'BrandedHTMLView in German',
      element: (
        <Stack>
          <BrandedHTMLView html={GERMAN} />
        </Stack>
      ),
    },
    {
      title: 'HtmlView inside a text',
      element: (
        <Stack>
          <Text style={ovTypography('Small')}>
            <HtmlView value={'You chose <b>Sell all</b>.\n\nFractions are paid out. '} />
            <HtmlView value='<a href="https://www.example.com">See note</a>' />
          </Text>
        </Stack>
      ),
    },
    { title: 'OvWebView', element: inWebView(GERMAN) },
    {
      title: 'OvWebView with the styles of agreements',
      element: inWebView(GERMAN, DefaultOrvellaUserCSS),
    },
  ],
};
