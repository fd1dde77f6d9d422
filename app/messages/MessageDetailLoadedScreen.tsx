/*
 * Shows a loaded message with its header, its HTML body, an optional legal disclaimer and a delete
 * button. It keeps no state of its own: the texts and the delete action come from the caller.
 * Whether texts are enlarged decides if the header stays in place or scrolls with the body.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { strings } from '../core/i18n/strings';
import { isStringPresent } from '../core/values/valueTests';
import { Button } from '../ui/buttons/Button';
import { SafeAreaWrapper } from '../ui/pages/SafeAreaWrapper';
import { WarningIconTypes, WarningMessageView } from '../ui/messages/WarningMessageView';
import { BrandedHTMLView } from '../ui/html/BrandedHTMLView';
import { Branding, Colors } from '../ui/theme/colors';
import { CommonStyles } from '../ui/theme/styles';
import { useHasEnlargedTexts } from '../ui/theme/useHasEnlargedTexts';
import { MessageDetailHeaderComponent } from './MessageDetailHeaderComponent';

const styles = StyleSheet.create({
  message: { gap: 24, padding: 16 },
  deleteButton: { marginHorizontal: 16, marginVertical: 12 },
});

type MessageDetailLoadedScreenProps = {
  readonly html: string;
  readonly subject: string;
  readonly dateTime: string;
  readonly legalDisclaimer?: string;
  readonly onDelete: () => void;
};

export const MessageDetailLoadedScreen = ({
  html,
  subject,
  dateTime,
  legalDisclaimer,
  onDelete,
}: MessageDetailLoadedScreenProps) => {
  // Made once and placed at one of two spots. Above the scroll view it stays in sight; with
  // enlarged texts it has no line limit and could fill the screen, so it moves into the scroll
  // view.
  const header = <MessageDetailHeaderComponent dateTime={dateTime} subject={subject} />;
  const isEnlarged = useHasEnlargedTexts();
  // The button is a sibling of the scroll view and not its child, so it stays in reach however
  // long the message is.
  return (
    <SafeAreaWrapper hasBottomInset style={CommonStyles.basicContainer}>
      {!isEnlarged && header}
      <View style={CommonStyles.flexContainer}>
        <ScrollView style={CommonStyles.flexContainer}>
          {isEnlarged && header}
          <View style={styles.message}>
            <BrandedHTMLView html={html} />
            {isStringPresent(legalDisclaimer) && (
              <WarningMessageView
                backgroundColor={Colors.infoMessageBackground}
                iconTintColor={Branding.primary.base.background}
                iconType={WarningIconTypes.infoCircle}
                message={legalDisclaimer}
              />
            )}
          </View>
        </ScrollView>
        <Button
          onPress={onDelete}
          outerStyle={styles.deleteButton}
          testID="messageDetailDeleteButton"
          text={strings.messageDetail_delete}
        />
      </View>
    </SafeAreaWrapper>
  );
};
