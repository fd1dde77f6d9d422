import { useEffect, useMemo } from 'react';

const PDF = 'application/pdf';

export const isShownByBrowsers = (file: Blob): boolean =>
  file.type === PDF || /^(text|image)\//.test(file.type);

/** A phone shows the pages alone, as wide as its screen. */
const PDF_VIEW = '#toolbar=0&navpanes=0&view=FitH';

export const FileView = ({ file }: { readonly file: Blob }) => {
  const url = useMemo(() => URL.createObjectURL(file), [file]);
  useEffect(() => () => URL.revokeObjectURL(url), [url]);

  if (!isShownByBrowsers(file)) {
    return <p>The phone opens a file of the type “{file.type}”.</p>;
  }
  // Only the browser's own PDF viewer may run scripts.
  return file.type === PDF ? (
    <iframe className="fileView" title="Document" src={`${url}${PDF_VIEW}`} />
  ) : (
    <iframe className="fileView" title="Document" src={url} sandbox="" />
  );
};
