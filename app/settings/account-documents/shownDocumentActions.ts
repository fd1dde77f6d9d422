/*
 * Fetches a document, works out its kind and reports the result to the store and to the screen.
 * `showDocument` supplies the file and the headers; the callback stores the document and then
 * waits for `show`, which holds the file until the screen is done with it. Failures on the way end
 * in one `catch`.
 */
import { log } from '../../core/log';
import type { AppThunk } from '../../core/store/types';
import { mimeTypeOf, readTextFile } from '../../documents/documentFiles';
import { showDocument } from '../../documents/showDocument';
import { documentFailed, documentLoaded, type DocumentFileInfo } from './shownDocumentSlice';

const MIME_TYPE_HTML = 'text/html';

/**
 * Loads a document for the screen that shows it. What comes once the participant has left that screen
 * changes nothing.
 */
export const getDocument =
  (
    link: string,
    label: string,
    isInView: () => boolean,
    show: (document: DocumentFileInfo) => Promise<void>,
  ): AppThunk<Promise<void>> =>
  async dispatch => {
    try {
      await dispatch(
        showDocument({ link, isAwaited: isInView }, async ({ path, headers }) => {
          const mimeType = mimeTypeOf(headers);
          // Thrown inside the callback, this reaches the `catch` below and appears as an error on
          // the screen.
          if (!mimeType) {
            throw new Error('The service does not say what kind of document it is');
          }
          // A prefix is enough, so "text/html; charset=utf-8" counts as HTML. The comparison minds
          // case: "TEXT/HTML" goes to the viewer.
          const isHtml = mimeType.startsWith(MIME_TYPE_HTML);
          const htmlContent = isHtml ? await readTextFile(path) : undefined;
          // Asked after the file has been read, since the participant may have left meanwhile.
          if (isInView()) {
            const document = { url: link, path, mimeType, displayName: label, htmlContent };
            dispatch(documentLoaded(document));
            await show(document);
          }
        }),
      );
    } catch (failure) {
      log(`Error getting document at ${link}`, failure);
      // The failure is logged in either case, but the state is left alone once nobody is looking.
      if (isInView()) {
        dispatch(documentFailed());
      }
    }
  };
