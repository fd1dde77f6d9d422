import { ScrollView, StyleSheet, View } from 'react-native';

import { strings } from '../core/i18n/strings';
import { isStringPresent } from '../core/values/valueTests';
import { Button } from '../ui/buttons/Button';
import { SafeAreaWrapper } from '../ui/pages/SafeAreaWrapper';
import { WarningIconTypes, WarningMessageView } from '../ui/messages/WarningMessageView';
import { BrandedHTMLView } from '../ui/html/BrandedHTMLView';
import { Branding, Colors } from '../ui/theme/colors';
import { CommonStyles } from '../ui/theme/styles';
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
}: MessageDetailLoadedScreenProps) => (
  <SafeAreaWrapper hasBottomInset style={CommonStyles.basicContainer}>
    <MessageDetailHeaderComponent dateTime={dateTime} subject={subject} />
    <View style={CommonStyles.flexContainer}>
      <ScrollView contentContainerStyle={styles.message} style={CommonStyles.flexContainer}>
        <BrandedHTMLView html={html} />
        {isStringPresent(legalDisclaimer) && (
          <WarningMessageView
            backgroundColor={Colors.infoMessageBackground}
            iconTintColor={Branding.primary.base.background}
            iconType={WarningIconTypes.infoCircle}
            message={legalDisclaimer}
          />
        )}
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
