/*
 * Shows content in a card over a dimmed page, with a title bar above a part that scrolls. It keeps
 * no state of its own: the owner holds isVisible, and the close button merely calls back.
 */
import type { ReactNode } from 'react';
import {
  Image,
  Modal,
  ScrollView,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
} from 'react-native';
import { strings } from '../../core/i18n/strings';
import closeIcon from '../../images/icon/icon-close.png';
import { TouchableHighlight } from '../buttons/touchables';
import { Colors } from '../theme/colors';
import { tID } from '../theme/testIds';
import { LargeText } from '../theme/LargeText';
import { ovTypography } from '../theme/typography';
import { SafeAreaWrapper } from '../pages/SafeAreaWrapper';

/**
 * Dialog and card may both shrink, which passes the limit of the screen's height down to the
 * scrolling body. If either kept its full height, long content would push the card past the screen
 * instead of scrolling. The title takes the free width and so holds the close button at the right.
 */
const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
    paddingHorizontal: 16,
  },
  dialog: { flexShrink: 1, marginBottom: 40 },
  card: {
    backgroundColor: Colors.contentBackground,
    borderRadius: 8,
    flexShrink: 1,
    marginVertical: 24,
    padding: 16,
  },
  titleBar: { flexDirection: 'row', marginBottom: 14 },
  title: { ...ovTypography('H6'), flex: 1 },
  closeButton: { alignSelf: 'flex-start', marginLeft: 16 },
  // As high as its content, and no higher than the screen leaves room for.
  body: { flexGrow: 0 },
});

type InfoDialogProps = {
  /**
   * Pressing the close button does not hide the dialog; it stays until the owner sets this to
   * false.
   */
  readonly isVisible?: boolean;
  /**
   * Without a title the empty text still fills its place in the bar, but it loses the header role,
   * so a screen reader is not led to an empty heading.
   */
  readonly title?: string;
  /**
   * A prefix for the close button's ID and not an ID of the dialog: terms becomes
   * termsCloseButton.
   */
  readonly testID?: string;
  readonly requestClose?: () => void;
  readonly children?: ReactNode;
  /**
   * Comes after the title's own style, so it wins where both set the same property.
   */
  readonly overrideTitleStyle?: StyleProp<TextStyle>;
};

/** Only its close button asks to close it, neither a tap beside it nor the back key. */
export const InfoDialog = ({
  isVisible = false,
  title = '',
  testID = '',
  requestClose,
  children,
  overrideTitleStyle,
}: InfoDialogProps) => (
  <Modal animationType="fade" statusBarTranslucent transparent visible={isVisible}>
    <SafeAreaWrapper hasBottomInset hasTopInset style={styles.backdrop}>
      <View accessibilityViewIsModal style={styles.dialog}>
        <View style={styles.card}>
          <View style={styles.titleBar}>
            <LargeText
              accessibilityRole={title === '' ? undefined : 'header'}
              style={[styles.title, overrideTitleStyle]}
            >
              {title}
            </LargeText>
            <TouchableHighlight
              accessibilityLabel={strings.button_close}
              accessibilityRole="button"
              hitSlop={16}
              onPress={requestClose}
              style={styles.closeButton}
              testID={tID(`${testID}CloseButton`)}
              underlayColor="transparent"
            >
              <Image source={closeIcon} />
            </TouchableHighlight>
          </View>
          <ScrollView style={styles.body}>{children}</ScrollView>
        </View>
      </View>
    </SafeAreaWrapper>
  </Modal>
);
