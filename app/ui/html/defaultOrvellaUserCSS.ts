/**
 * Holds a stylesheet as plain text, joined from a reset that evens out how browsers draw elements
 * and from rules for documents. The reset must come first: where selectors weigh the same the
 * later rule wins, so an `h1` gets 16px and not 2em. What the second part leaves alone still comes
 * from the reset, such as the body margin of 0 and the collapsed table borders. Backslashes in the
 * CSS are doubled, because a template literal does not accept an escape like the one before 201C
 * when it is written with a single one.
 */
const NORMALIZE = `/*! normalize.css v2.0.1 | MIT License | git.io/normalize */
article, aside, details, figcaption, figure, footer, header, hgroup, nav, section, summary { display: block; }
audio, canvas, video { display: inline-block; }
audio:not([controls]) { display: none; height: 0; }
[hidden] { display: none; }
html { font-family: sans-serif; -webkit-text-size-adjust: 100%; -ms-text-size-adjust: 100%; }
body { margin: 0; }
a:focus { outline: thin dotted; }
a:active, a:hover { outline: 0; }
h1 { font-size: 2em; }
abbr[title] { border-bottom: 1px dotted; }
b, strong { font-weight: bold; }
dfn { font-style: italic; }
mark { background: #ff0; color: #000; }
p { margin: 1em 0; }
code, kbd, pre, samp { font-family: monospace, serif; font-size: 1em; }
pre { white-space: pre-wrap; word-wrap: break-word; }
q { quotes: "\\201C" "\\201D" "\\2018" "\\2019"; }
small { font-size: 80%; }
sub, sup { font-size: 75%; line-height: 0; position: relative; vertical-align: baseline; }
sup { top: -0.5em; }
sub { bottom: -0.25em; }
ul li { list-style-type: disc; }
img { border: 0; }
svg:not(:root) { overflow: hidden; }
figure { margin: 0; }
fieldset { border: 1px solid #c0c0c0; margin: 0 2px; padding: 0.35em 0.625em 0.75em; }
legend { border: 0; padding: 0; }
button, input, select, textarea { font-family: inherit; font-size: 100%; margin: 0; }
button, input { line-height: normal; }
button, html input[type="button"], input[type="reset"], input[type="submit"] { -webkit-appearance: button; cursor: pointer; }
button[disabled], input[disabled] { cursor: default; }
input[type="checkbox"], input[type="radio"] { box-sizing: border-box; padding: 0; }
textarea { overflow: auto; vertical-align: top; }
table { border-collapse: collapse; border-spacing: 0; }`;

/**
 * The body is as high as the screen and has a padding of 12px; `border-box` counts that padding
 * in, or the page would be 24px too high and scroll for nothing. The borders of a warning row need
 * the collapsed tables of the reset, since rows have no borders of their own otherwise. Links in a
 * disabled row turn grey because that selector outweighs the plain `a`. Colours are written out at
 * each place: a new link colour must also go into `h1 a`.
 */
const DOCUMENT_STYLES = `/* Core styles of documents. Text #4D4F53, links #006890, lines #e6e6e6, warnings #FFFFD0. */

/* Global */
html, body { height: 100%; }
body { background: #FFFFFF; color: #4D4F53; font-family: Arial, Helvetica, sans-serif; font-size: 12px; line-height: 1.4; }
body { box-sizing: border-box; padding: 12px; }
ul { margin: 5px 0; }

/* Formatting */
.bold { font-weight: bold; }
.italics { font-style: italic; }
.small, .smallText { font-size: 11px; }
.center-text { text-align: center !important; }
.right-text { text-align: right; }
.left-text { text-align: left; }
.no-wrap { white-space: nowrap; }
.wrap { white-space: normal; }
.light-gray-bg { background-color: #f6f6f6; }

/* Links */
a { color: #006890; cursor: pointer; }
a.disabled { color: #4D4F53; text-decoration: none; pointer-events: none; cursor: default; }
a:active, a:hover { text-decoration: none; }

/* Headings */
h1, h2, h3, h4 { margin: 0 0 10px 0; position: relative; }
h1 { font-size: 16px; }
h2 { font-size: 15px; }
h3 { font-size: 13px; }
h4 { font-size: 12px; }
h1 a { color: #006890; padding: 0 5px; }
h1 a:first-child { padding-left: 0; }

/* Tables and data lists */
table { border: none; font-size: 100%; }
.ov-tableholder, .ov-datatable, .ov-formtable { border: 1px solid #e6e6e6; margin-bottom: 20px; width: 100%; }
.ov-datatable th, .ov-formtable th { padding: 10px 7px; }
.ov-datatable tr.warning { background-color: #FFFFD0; border: 1px solid #C0C000; }
.ov-datatable tr.warning td { border-top: 1px solid #C0C000; border-bottom: 1px solid #C0C000; }
tr.row-odd { background-color: #f9f9f9; }
tr.row-disabled, tr.row-disabled a { color: #747678; }`;

/** The styles in which the web client shows agreements, terms and templates. */
export const DefaultOrvellaUserCSS = `${NORMALIZE}\n\n${DOCUMENT_STYLES}`;
