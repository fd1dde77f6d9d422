/**
 * Writes a PDF by hand: textOperators wraps and places the text, and pdf puts it among numbered
 * objects, noting where each starts for the cross-reference table. Text is not carried over to a
 * second page.
 */
const PAGE = { width: 595, height: 842, margin: 56 };
const LINE_HEIGHT = 18;
const LINE_LENGTH = 84;

/** Breaks between words, as a printed page does. */
const linesOf = (paragraph: string): readonly string[] =>
  paragraph.match(new RegExp(`.{1,${LINE_LENGTH}}(?:\\s|$)`, 'g'))?.map(line => line.trim()) ?? [
    '',
  ];

/**
 * Parentheses delimit PDF strings and the backslash escapes, so all three need a backslash before
 * them.
 */
const escaped = (text: string) => text.replace(/[\\()]/g, '\\$&');

/**
 * PDF measures from the bottom left, so text starts at 842 - 56 = 786 and T* moves down a line.
 */
const textOperators = (title: string, paragraphs: readonly string[]): string =>
  [
    `BT ${LINE_HEIGHT} TL ${PAGE.margin} ${PAGE.height - PAGE.margin} Td`,
    `/Title 18 Tf (${escaped(title)}) Tj T* T* /Text 11 Tf`,
    ...paragraphs.flatMap(paragraph => [
      ...linesOf(paragraph).map(line => `(${escaped(line)}) Tj T*`),
      'T*',
    ]),
    'ET',
  ].join('\n');

const font = (name: string) =>
  `<< /Type /Font /Subtype /Type1 /BaseFont /${name} /Encoding /WinAnsiEncoding >>`;

/** A real PDF of one page, in the letters of Western Europe. */
export const pdf = (title: string, paragraphs: readonly string[]): Buffer => {
  const content = textOperators(title, paragraphs);
  // The position is the object number: the first entry is object 1. References such as 4 0 R break
  // if entries are reordered.
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${PAGE.width} ${PAGE.height}] /Contents 4 0 R ` +
      '/Resources << /Font << /Title 5 0 R /Text 6 0 R >> >> >>',
    `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    font('Helvetica-Bold'),
    font('Helvetica'),
  ];

  let file = '%PDF-1.4\n';
  const places = objects.map((object, index) => {
    const place = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    // Table entries have a fixed width of 20 bytes, hence the padding and the space before the
    // line break.
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  const table = file.length;
  file += `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${places.join('')}`;
  file += `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${table}\n%%EOF\n`;
  // One byte a character, so that the places counted above are those in the file.
  return Buffer.from(file, 'latin1');
};
