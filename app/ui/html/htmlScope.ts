/** What holds for the text inside an element. */
export type HtmlScope = {
  /** From the outermost to the innermost. */
  readonly tags: readonly string[];
  readonly link?: string;
  readonly listDepth: number;
  readonly numbering?: { readonly type: string | undefined; next: number } | undefined;
  readonly isCentred?: boolean;
  readonly isHidden?: boolean;
  readonly isRaised?: boolean;
  /** Whether line breaks in the text are drawn, only lay out the source, or all blanks count. */
  readonly lineBreaks: 'drawn' | 'layout' | 'preformatted';
};

const WITHOUT_TEXT = new Set([
  'iframe',
  'noembed',
  'noframes',
  'object',
  'script',
  'style',
  'svg',
  'template',
  'title',
]);

export const wholeNumber = (text: string | undefined): number | undefined =>
  text && /^\d{1,6}$/.test(text) ? Number(text) : undefined;

export const innerScope = (
  outer: HtmlScope,
  name: string,
  attributes: Readonly<Record<string, string>>,
): HtmlScope => {
  const scope = { ...outer, tags: [...outer.tags, name] };
  switch (name) {
    case 'a':
      // Without an address it only marks a place and must not look like a link.
      return attributes.href ? { ...scope, link: attributes.href } : outer;
    case 'body':
      return { ...scope, lineBreaks: 'layout' };
    case 'pre':
      return { ...scope, lineBreaks: 'preformatted' };
    case 'center':
      return { ...scope, isCentred: true };
    case 'sup':
      return { ...scope, isRaised: true };
    case 'ul':
      return { ...scope, listDepth: outer.listDepth + 1, numbering: undefined };
    case 'ol': {
      const numbering = { type: attributes.type, next: wholeNumber(attributes.start) ?? 1 };
      return { ...scope, listDepth: outer.listDepth + 1, numbering };
    }
    default:
      return WITHOUT_TEXT.has(name) ? { ...scope, isHidden: true } : scope;
  }
};
