import { useEffect, useMemo } from 'react';

const isShownByBrowsers = (file: Blob) => /^(application\/pdf$|text\/|image\/)/.test(file.type);

export const FileView = ({ file }: { readonly file: Blob }) => {
  const url = useMemo(() => URL.createObjectURL(file), [file]);
  useEffect(() => () => URL.revokeObjectURL(url), [url]);

  if (!isShownByBrowsers(file)) {
    return <p>The phone opens a file of the type “{file.type}”.</p>;
  }
  // Only the browser's own PDF viewer may run scripts.
  const sandbox = file.type === 'application/pdf' ? undefined : '';
  return <iframe className="fileView" title="Document" src={url} sandbox={sandbox} />;
};
