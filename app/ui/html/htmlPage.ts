const PAGE_STYLES = `html, body, div, h1, h2, h3, h4, h5, h6, p { margin: 0; padding: 0; }
img { border: none; }
a:focus { outline: none; }
body { background: white; font-family: '-apple-system', 'HelveticaNeue', arial, sans-serif; font-size: 14px; margin: 12px; color: #202020; }
h1 { font-weight: bold; font-size: 18px; margin: 6px 0; }
h2 { font-weight: bold; font-size: 17px; margin: 7px 0; }
h3 { font-weight: bold; font-size: 16px; margin: 8px 0; }
h4, h5, h6 { font-weight: bold; font-size: 15px; margin: 9px 0; }
p { margin: 1em 0; }
a { color: #1b64ac; text-decoration: none; }
a:hover { text-decoration: underline; }
hr { margin: 5px auto; border: 0px; height: 1px; background: #cccccc; }
ul { margin: 20px 30px; }
li { margin: 0px 0px 10px 0px; }
.tableModelColumn { background-color: #F3F3F3; border: 1px solid #C9CAC8; color: #4D4F53; font-weight: bold; padding: 4px; }
.ov-datatable { border: 1px solid #e6e6e6; margin-bottom: 5px; border-collapse: collapse; border-spacing: 0; }
.newReportCellStyle { padding: 5px 7px; }`;

/** Whether the text is a mere fragment, which needs a page around it to be shown in a web view. */
export const shouldWrapHtml = (html: string): boolean => !/<body|<html/i.test(html);

export const wrapHtml = (fragment: string, userStyles: string, initialScale: number): string =>
  [
    '<!DOCTYPE HTML>',
    '<html>',
    '<head>',
    '<meta http-equiv="X-UA-Compatible" content="IE=edge">',
    '<meta http-equiv="Content-Type" content="text/html; charset=UTF-8">',
    `<meta name="viewport" content="width=device-width, initial-scale=${initialScale}">`,
    '<style type="text/css">',
    PAGE_STYLES,
    userStyles,
    '</style>',
    '</head>',
    `<body>${fragment}</body>`,
    '</html>',
  ].join('\n');

/** The page, shown at this scale at first. Of two such elements the last one counts, so it ends the head. */
export const withViewport = (page: string, initialScale: number): string => {
  const content = `width=device-width, initial-scale=${initialScale}, user-scalable=1`;
  return page.replace(
    /<\/head|<body|$/i,
    endOfHead => `<meta name="viewport" content="${content}">${endOfHead}`,
  );
};

/** A page of its own is shown as it is: it gets none of our styles, the user's neither. */
export const wrapHtmlIfNeeded = (html: string, userStyles = '', initialScale = 1): string =>
  shouldWrapHtml(html) ? wrapHtml(html, userStyles, initialScale) : html;

/** The content of a page, or a whole text without one, in nothing but body tags. */
export const stripBodyContentsFromHtml = (html: unknown): string => {
  if (typeof html !== 'string') return '';
  const content = /<body[^>]*>([\s\S]*)<\/body>/i.exec(html)?.[1] ?? html;
  return `<body>${content.trim()}</body>`;
};

export const wrapSimpleHTMLString = (text: string): string =>
  /<p/i.test(text) ? text : `<p>${text}</p>`;
