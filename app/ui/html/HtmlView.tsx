import { Fragment, type ReactNode, useEffect, useMemo, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { isPlatformAndroid } from '../../core/device/device';
import type { Maybe } from '../../core/values/valueTests';
import { tID } from '../theme/testIds';
import { ovFontStyle } from '../theme/typography';
import { WholeWords } from '../theme/WholeWords';
import { drawHtmlRuns, type HtmlDrawing, type HtmlTagStyles } from './drawHtmlRuns';
import { openLink } from './openLink';
import { type HtmlParagraph, readHtml } from './readHtml';

// Android's typeface has a family for each face, and none of a medium weight.
const strong: TextStyle = isPlatformAndroid() ? ovFontStyle('bold') : { fontWeight: '500' };
const italic: TextStyle = isPlatformAndroid() ? ovFontStyle('italic') : { fontStyle: 'italic' };
const struck: TextStyle = { textDecorationLine: 'line-through' };

const tagStyles = StyleSheet.create({
  b: strong,
  strong,
  i: italic,
  em: italic,
  pre: { fontFamily: 'Menlo' },
  code: { fontFamily: 'Menlo' },
  a: { ...strong, color: '#007AFF' },
  // The large ones need lines of their own height, or those of the text around cut them.
  h1: { ...strong, fontSize: 36, lineHeight: 44 },
  h2: { ...strong, fontSize: 30, lineHeight: 37 },
  h3: { ...strong, fontSize: 24, lineHeight: 30 },
  h4: { ...strong, fontSize: 18 },
  h5: { ...strong, fontSize: 14 },
  h6: { ...strong, fontSize: 12 },
  // An amount that no longer holds must not read as one that does.
  del: struck,
  s: struck,
  strike: struck,
});

type HtmlViewProps = {
  readonly value: Maybe<string>;
  /** An entry replaces the base style of its tag whole. */
  readonly stylesheet?: HtmlTagStyles;
  readonly addLineBreaks?: boolean;
  readonly onLinkPress?: HtmlDrawing['linkHandler'];
  readonly onError?: (error: unknown) => void;
  readonly renderNode?: HtmlDrawing['customRenderer'];
  readonly rootTextStyle?: StyleProp<TextStyle>;
};

const markerText = ({ marker, listDepth }: HtmlParagraph): string =>
  marker && `${'\u2003'.repeat(Math.max(0, listDepth - 1))}${marker} `;

const convert = ({
  value,
  stylesheet,
  addLineBreaks = true,
  onLinkPress = openLink,
  renderNode,
}: HtmlViewProps): { readonly element?: ReactNode; readonly error?: unknown } => {
  if (!value) return {};
  const drawing = {
    styles: { ...tagStyles, ...stylesheet },
    linkHandler: onLinkPress,
    customRenderer: renderNode,
  };
  try {
    const element = readHtml(value).map((paragraph, index) => (
      <Fragment key={`paragraph${index}`}>
        {index > 0 && (addLineBreaks ? '\n'.repeat(paragraph.breaksBefore) : ' ')}
        {markerText(paragraph)}
        {drawHtmlRuns(paragraph.runs, drawing)}
      </Fragment>
    ));
    return { element };
  } catch (error) {
    return { error };
  }
};

/** A short HTML text as one block of native text, which may stand inside another text. */
export const HtmlView = (props: HtmlViewProps) => {
  // Only another text is converted anew; all other changes wait for it.
  const [shownProps, setShownProps] = useState(props);
  if (shownProps.value !== props.value) {
    setShownProps(props);
  }
  const { element, error } = useMemo(() => convert(shownProps), [shownProps]);
  const { onError = console.error, rootTextStyle } = shownProps;

  useEffect(() => {
    if (error) onError(error);
  }, [error, onError]);

  return (
    <WholeWords style={element ? rootTextStyle : undefined} testID={tID('brandedHtmlContent')}>
      {element}
    </WholeWords>
  );
};
