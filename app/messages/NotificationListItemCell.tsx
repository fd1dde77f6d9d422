/*
 * Draws one notice: its title, a badge while it is unread, and whichever of plain text, HTML and
 * button it has. All of this comes ready in the row's props; the cell neither works out the read
 * state nor changes it. Enlarged texts change how the title and the badge share the heading.
 */
import { StyleSheet, Text, View } from 'react-native';

import { strings } from '../core/i18n/strings';
import { Badge } from '../ui/rows/Badge';
import { Button } from '../ui/buttons/Button';
import { BrandedHTMLView } from '../ui/html/BrandedHTMLView';
import { Colors } from '../ui/theme/colors';
import { LargeText } from '../ui/theme/LargeText';
import { tID } from '../ui/theme/testIds';
import { ovFontStyle, ovTypography } from '../ui/theme/typography';
import { useHasEnlargedTexts } from '../ui/theme/useHasEnlargedTexts';
import type { NotificationListItem } from './notificationRows';

const styles = StyleSheet.create({
  row: { backgroundColor: Colors.contentBackground, gap: 8, padding: 16 },
  heading: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  title: { ...ovTypography('H6'), flex: 1 },
  headingInLines: { flexWrap: 'wrap', rowGap: 4 },
  titleAlone: { minWidth: '100%' },
  badge: { marginTop: 2 },
  body: ovTypography('Body'),
  buttonFrame: { marginTop: 4 },
  button: {
    backgroundColor: Colors.contentBackground,
    borderColor: Colors.hairlineSeparator,
    borderWidth: StyleSheet.hairlineWidth,
  },
  buttonText: { ...ovTypography('Body'), ...ovFontStyle('bold') },
});

export const NotificationListItemCell = ({
  id,
  read,
  title,
  body,
  htmlBody,
  button,
}: NotificationListItem) => {
  // Normally the title takes the width that the badge leaves beside it. With enlarged texts the
  // heading may wrap and the title is at least as wide as the row, which pushes the badge onto a
  // line below.
  const isEnlarged = useHasEnlargedTexts();
  // The bodies use a conditional with null because an empty string joined by && would itself
  // become a child of the View, and React Native accepts strings only within Text. The button is
  // no string, so && will do there.
  return (
    <View style={styles.row} testID={tID(`notification-${id}`)}>
      <View style={[styles.heading, isEnlarged && styles.headingInLines]}>
        <LargeText style={[styles.title, isEnlarged && styles.titleAlone]}>{title}</LargeText>
        {!read && (
          <Badge
            label={strings.notification_badge_new.toUpperCase()}
            style={styles.badge}
            testID={tID(`notificationBadge-${id}`)}
          />
        )}
      </View>
      {body ? <Text style={styles.body}>{body}</Text> : null}
      {htmlBody ? <BrandedHTMLView html={htmlBody} /> : null}
      {button && (
        <Button
          isSentenceCase={false}
          onPress={button.onPress}
          outerStyle={styles.buttonFrame}
          style={styles.button}
          text={button.text}
          textStyle={styles.buttonText}
          underlayColor={Colors.grayButtonUnderlay}
        />
      )}
    </View>
  );
};
