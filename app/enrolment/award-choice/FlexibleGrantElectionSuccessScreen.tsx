/*
 * Ends the flow: tells the participant that the choice went through and, when a date is known,
 * until when the election runs. It reads the election from the store and has a single way on, the
 * button that dismisses the modal.
 */
import { Image, StyleSheet, Text } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { getTopPaddingWithoutNavBar } from '../../core/device/device';
import { strings } from '../../core/i18n/strings';
import { dismissModal, type ScreenProps } from '../../core/navigation/navigation';
import type { SCREEN_FLEXIBLE_GRANT_ELECTION_SUCCESS } from '../../core/navigation/routeNames';
import { useAppSelector } from '../../core/store/hooks';
import { extractLongJsonLocalDateAndLocalDateTime } from '../../core/values/formatDates';
import illustration from '../../images/branded/process-complete-illustration.png';
import { PrimaryButton } from '../../ui/buttons/buttonVariants';
import { LightPageStatusBar } from '../../ui/navigation/LightPageStatusBar';
import { Footer } from '../../ui/pages/Footer';
import { OvOuterScrollView } from '../../ui/pages/OvOuterScrollView';
import { PageTitle } from '../../ui/pages/PageTitle';
import { Colors } from '../../ui/theme/colors';
import { formatStringWithEmphasis } from '../../ui/theme/styledTemplates';
import { ovTypography } from '../../ui/theme/typography';
import { selectElection } from './flexibleGrantElectionSlice';

const styles = StyleSheet.create({
  content: { padding: 16 },
  illustration: { alignSelf: 'center', marginBottom: 24 },
  title: { ...ovTypography('H5'), marginBottom: 8, textAlign: 'center' },
  message: { ...ovTypography('Body'), textAlign: 'center' },
});

/**
 * Unlike the screens before it, this one also renders without an election, so the title and the
 * button to leave are there in any case.
 */
export const FlexibleGrantElectionSuccessScreen = ({
  navigation,
}: ScreenProps<typeof SCREEN_FLEXIBLE_GRANT_ELECTION_SUCCESS>) => {
  const election = useAppSelector(selectElection);
  // The modal hides the header for this route, so the content has to keep clear of the top inset
  // by itself.
  const { top } = useSafeAreaInsets();
  // Without an election, undefined goes in as the date. The message depends on the date coming out
  // non-empty: an empty one drops the whole sentence, so it is not shown with a gap in it.
  const { date, time } = extractLongJsonLocalDateAndLocalDateTime(election?.setting.expiresOn);

  return (
    <>
      <LightPageStatusBar />
      <OvOuterScrollView
        backgroundColor={Colors.contentBackground}
        contentContainerStyle={[styles.content, { paddingTop: getTopPaddingWithoutNavBar(top) }]}
        footer={
          <Footer>
            <PrimaryButton onPress={() => dismissModal(navigation)} text={strings.button_done} />
          </Footer>
        }
      >
        <Image source={illustration} style={styles.illustration} />
        <PageTitle style={styles.title}>{strings.flexible_grant_election_success_title}</PageTitle>
        {date !== '' && (
          <Text style={styles.message}>
            {formatStringWithEmphasis(strings.flexible_grant_election_success_message, date, time)}
          </Text>
        )}
      </OvOuterScrollView>
    </>
  );
};
