import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import type { PdfProps } from 'react-native-pdf';
import { readFile } from '../host/files';
import { FileView } from '../host/FileView';

type Props = Pick<PdfProps, 'onError' | 'style'> & {
  readonly source: { readonly uri?: string };
};

/** On Android, a path with a colon counts as an address of another kind. */
const readPdf = async (uri: string): Promise<Blob> => {
  const path = decodeURIComponent(uri.replace('file://', ''));
  const file = path.includes(':') ? undefined : readFile(path);
  if (!file) {
    throw new Error(`No such file: ${uri}`);
  }
  if ((await file.slice(0, 5).text()) !== '%PDF-') {
    throw new Error(`Not a PDF: ${uri}`);
  }
  return new Blob([file], { type: 'application/pdf' });
};

/** Shows a file that was downloaded before, in the browser's own viewer. */
const Pdf = ({ source: { uri = '' }, style, onError }: Props) => {
  const [file, setFile] = useState<Blob>();
  const reportError = useEffectEvent((error: Error) => onError?.(error));

  useEffect(() => {
    readPdf(uri).then(setFile, reportError);
  }, [uri]);

  return <View style={style}>{file && <FileView file={file} />}</View>;
};

export default Pdf;
