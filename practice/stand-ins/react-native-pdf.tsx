import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import type { PdfProps } from 'react-native-pdf';
import { readFile } from '../host/files';
import { FileView } from '../host/FileView';

type Props = Pick<PdfProps, 'onError' | 'style'> & { readonly source: { readonly uri?: string } };

/** Shows a file that was downloaded before, in the browser's own viewer. */
const Pdf = ({ source: { uri = '' }, style, onError }: Props) => {
  const file = readFile(uri);
  const isMissing = file === undefined;
  const reportMissing = useEffectEvent(() => onError?.(new Error(`No such file: ${uri}`)));

  useEffect(() => {
    if (isMissing) {
      reportMissing();
    }
  }, [isMissing]);

  return <View style={style}>{file && <FileView file={file} />}</View>;
};

export default Pdf;
