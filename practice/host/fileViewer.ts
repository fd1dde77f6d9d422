import { phone } from '../web/phone';
import { readFile } from './files';
import { isShownByBrowsers } from './FileView';
import { openLink, outside } from './outside';

const listeners = new Set<() => void>();

export const onViewerDidDismiss = (listener: () => void) => {
  listeners.add(listener);
  return { remove: () => listeners.delete(listener) };
};

const tellClosed = () => listeners.forEach(listener => listener());

/**
 * The phone's own viewer. An iPhone knows the usual files; this Android has an app for few of them, which
 * opens in a task of its own: then Android reports it as closed before it has read the file. Neither
 * knows a file whose name has no ending.
 */
export const openInViewer = async (
  path: string,
  { showAppsSuggestions }: { readonly showAppsSuggestions?: boolean },
): Promise<void> => {
  const file = readFile(path);
  if (!file) {
    throw new Error(`No such file: ${path}`);
  }
  const isKnown = /\.\w+$/.test(path) && (phone === 'ios' || isShownByBrowsers(file));
  if (!isKnown) {
    if (showAppsSuggestions) {
      openLink(`market://search?q=${file.type}&c=apps`);
    }
    throw new Error('No app associated with this mime type');
  }
  if (phone === 'ios') {
    outside.set({ kind: 'document', file, onClose: tellClosed });
  } else {
    setTimeout(tellClosed);
    setTimeout(() => outside.set({ kind: 'document', file: readFile(path) }), 100);
  }
};
