/*
 * Turns a title and some paragraphs into an answer that carries a file. The format decides three
 * things together: the MIME type, how the content is built and the ending of the file name.
 */
import type { DocumentFormat } from './holdings';
import { pdf } from './pdf';
import { file } from './routes';
import type { Answer } from './routes';

/** What is written in a document; the service keeps no files. */
export type Writing = {
  readonly title: string;
  readonly paragraphs: readonly string[];
};

const OFFICE = 'application/vnd.openxmlformats-officedocument';

/**
 * Keyed by the whole of DocumentFormat, so a new format does not compile until it has a type here.
 */
export const MIME_TYPES: Readonly<Record<DocumentFormat, string>> = {
  HTML: 'text/html',
  PDF: 'application/pdf',
  DOCX: `${OFFICE}.wordprocessingml.document`,
  XLSX: `${OFFICE}.spreadsheetml.sheet`,
};

export const pageOf = ({ title, paragraphs }: Writing): string =>
  `<h1>${title}</h1>${paragraphs.map(text => `<p>${text}</p>`).join('')}`;

const contentOf = (format: DocumentFormat, writing: Writing): string | Uint8Array => {
  switch (format) {
    case 'PDF':
      return pdf(writing.title, writing.paragraphs);
    case 'HTML':
      return pageOf(writing);
    case 'DOCX':
    case 'XLSX':
      // No practice phone has an app that would look inside.
      return writing.paragraphs.join('\n');
  }
};

/**
 * "Grant Agreement" as PDF becomes GrantAgreement.pdf. Only spaces go; other signs, such as a
 * colon, stay in the name.
 */
export const fileNameOf = (title: string, format: DocumentFormat): string =>
  `${title.replaceAll(' ', '')}.${format.toLowerCase()}`;

export const documentFile = (format: DocumentFormat, writing: Writing): Answer =>
  file(MIME_TYPES[format], contentOf(format, writing), fileNameOf(writing.title, format));
