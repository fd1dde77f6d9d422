/*
 * Draws a document as a pressable, framed row: an icon for its type, its name and a chevron. The
 * type is looked up once for both the picture and the end of the icon's testID, so the two cannot
 * disagree. A disabled row takes no presses and gets a fill colour, but keeps its icon and its
 * chevron.
 */
import { Image, StyleSheet, View } from 'react-native';
import docxIcon from '../../images/documents/icon-doc-docx.png';
import otherIcon from '../../images/documents/icon-doc-other.png';
import pdfIcon from '../../images/documents/icon-doc-pdf.png';
import pptxIcon from '../../images/documents/icon-doc-pptx.png';
import xlsxIcon from '../../images/documents/icon-doc-xlsx.png';
import chevronIcon from '../../images/official/chevron-right.png';
import { TouchableHighlight } from '../buttons/touchables';
import { Colors } from '../theme/colors';
import { ovTypography } from '../theme/typography';
import { useHasEnlargedTexts } from '../theme/useHasEnlargedTexts';
import { WholeWords } from '../theme/WholeWords';

const styles = StyleSheet.create({
  frame: { borderRadius: 4, marginBottom: 8 },
  disabled: { backgroundColor: Colors.cardDisabledFillColor },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderColor: Colors.cardBorderColor,
    borderRadius: 4,
    borderWidth: 1,
    padding: 16,
    paddingRight: 12,
  },
  document: { flexDirection: 'row', alignItems: 'center', flex: 1 },
  name: { ...ovTypography('Body'), flexShrink: 1, marginLeft: 16 },
  chevronBox: { marginLeft: 16 },
  chevron: { tintColor: Colors.disclosureIndicatorTintColor },
});

/**
 * The match is exact and in small letters: "pdf" finds its icon, while "PDF", ".pdf" and an empty
 * type get the general one.
 */
const documentIcon = (type: string) => {
  switch (type) {
    // The suffixes drop the "x" of the newer formats: with the testID "plan", a "docx" has its
    // icon under "planDocIcon".
    case 'docx':
      return { image: docxIcon, testIDSuffix: 'DocIcon' };
    case 'xlsx':
      return { image: xlsxIcon, testIDSuffix: 'XlsIcon' };
    case 'pdf':
      return { image: pdfIcon, testIDSuffix: 'PdfIcon' };
    case 'pptx':
      return { image: pptxIcon, testIDSuffix: 'PptIcon' };
    default:
      return { image: otherIcon, testIDSuffix: 'OtherIcon' };
  }
};

type DocumentListItemProps = {
  /** "docx", "xlsx", "pdf" and "pptx" have an icon of their own. */
  readonly type?: string;
  readonly name?: string;
  /**
   * Put before the ids of the icon, the name and the chevron; the touchable itself gets none.
   */
  readonly testID?: string;
  readonly isDisabled?: boolean;
  readonly onPress?: () => void;
};

export const DocumentListItem = ({
  type = '',
  name,
  testID = '',
  isDisabled = false,
  onPress,
}: DocumentListItemProps) => {
  const icon = documentIcon(type);

  // The name is cut after two lines at usual text sizes, and may take as many as it needs when
  // texts are enlarged. The hook that tells this is called within the JSX, so it must stay where
  // every render reaches it, not behind a condition or an early return.
  return (
    <TouchableHighlight
      accessibilityLabel={name}
      accessibilityRole="button"
      disabled={isDisabled}
      onPress={onPress}
      style={[styles.frame, isDisabled && styles.disabled]}
      underlayColor={Colors.touchableUnderlayColor}
    >
      <View style={styles.row}>
        <View style={styles.document}>
          <Image source={icon.image} testID={`${testID}${icon.testIDSuffix}`} />
          <WholeWords
            numberOfLines={useHasEnlargedTexts() ? undefined : 2}
            style={styles.name}
            testID={`${testID}DisplayListName`}
          >
            {name}
          </WholeWords>
        </View>
        <View style={styles.chevronBox}>
          <Image source={chevronIcon} style={styles.chevron} testID={`${testID}ChevronRight`} />
        </View>
      </View>
    </TouchableHighlight>
  );
};
