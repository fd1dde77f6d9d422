import { Image, ScrollView, StyleSheet, View } from 'react-native';

import { strings } from '../core/i18n/strings';
import { dismissModal, type ScreenProps } from '../core/navigation/navigation';
import type { SCREEN_FORM_SCHEMA_DRIVEN_WORKFLOW_COMPLETE } from '../core/navigation/routeNames';
import illustration from '../images/common/document_certified.png';
import { PrimaryButton } from '../ui/buttons/buttonVariants';
import { PageTitle } from '../ui/pages/PageTitle';
import { SafeAreaWrapper } from '../ui/pages/SafeAreaWrapper';
import { CommonStyles } from '../ui/theme/styles';
import { tID } from '../ui/theme/testIds';
import { ovTypography } from '../ui/theme/typography';

const styles = StyleSheet.create({
  content: { alignItems: 'center', flexGrow: 1, justifyContent: 'center', padding: 16 },
  illustration: { height: 260, width: 274 },
  message: { ...ovTypography('H6'), marginTop: 24, textAlign: 'center' },
  button: { padding: 16 },
});

export const FormSchemaCompleteScreen = ({
  navigation,
}: Pick<ScreenProps<typeof SCREEN_FORM_SCHEMA_DRIVEN_WORKFLOW_COMPLETE>, 'navigation'>) => (
  <SafeAreaWrapper hasBottomInset style={CommonStyles.basicContainer}>
    <ScrollView contentContainerStyle={styles.content}>
      <Image source={illustration} style={styles.illustration} />
      <PageTitle style={styles.message} testID={tID('formSchemaCompleteMessage')}>
        {strings.add_bank_accounts_form_complete}
      </PageTitle>
    </ScrollView>
    <View style={styles.button}>
      <PrimaryButton
        onPress={() => dismissModal(navigation)}
        testID="formSchemaCompleteButton"
        text={strings.button_done}
      />
    </View>
  </SafeAreaWrapper>
);
