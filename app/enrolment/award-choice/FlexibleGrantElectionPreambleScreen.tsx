/*
 * Shows the introduction to the election, as HTML from its settings, and decides where the next
 * button leads. If there is something to choose, the choice screen is pushed; if not, the review
 * is dispatched straight from here and the choice screen is skipped.
 */
import { StyleSheet } from 'react-native';

import { strings } from '../../core/i18n/strings';
import { pushScreen, type ScreenProps } from '../../core/navigation/navigation';
import {
  SCREEN_FLEX_GRANT_CHOOSE_AWARD_SCREEN,
  type SCREEN_FLEXIBLE_GRANT_ELECTION_PREAMBLE,
} from '../../core/navigation/routeNames';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { PrimaryButton } from '../../ui/buttons/buttonVariants';
import { BrandedHTMLView } from '../../ui/html/BrandedHTMLView';
import { fixTemplateHtmlStripImages } from '../../ui/html/serviceHtml';
import { Footer } from '../../ui/pages/Footer';
import { OvOuterScrollView } from '../../ui/pages/OvOuterScrollView';
import { PageTitle } from '../../ui/pages/PageTitle';
import { Colors } from '../../ui/theme/colors';
import { tID } from '../../ui/theme/testIds';
import { ovTypography } from '../../ui/theme/typography';
import { shouldShowChooseAwardScreen } from './awardChoiceRules';
import { reviewChoice } from './flexibleGrantElectionActions';
import { selectElection, selectReviewRequest } from './flexibleGrantElectionSlice';

const styles = StyleSheet.create({
  content: { padding: 16 },
  title: { ...ovTypography('H5'), marginBottom: 16 },
});

export const FlexibleGrantElectionPreambleScreen = ({
  navigation,
}: ScreenProps<typeof SCREEN_FLEXIBLE_GRANT_ELECTION_PREAMBLE>) => {
  const dispatch = useAppDispatch();
  const election = useAppSelector(selectElection);
  const isReviewing = useAppSelector(selectReviewRequest).isRefreshing;
  // Stays after the hooks, whose order React needs to be the same on each render.
  if (!election) {
    return null;
  }

  // Decides both what the button does and whether it may spin, so the two can't disagree.
  const hasChoice = shouldShowChooseAwardScreen(election);
  // Pushing keeps this screen in the stack beneath the choice, so going back returns to the
  // preamble. The other branch passes the navigation to the same review action that the choice
  // screen uses.
  const next = () =>
    hasChoice
      ? pushScreen(SCREEN_FLEX_GRANT_CHOOSE_AWARD_SCREEN, {})
      : void dispatch(reviewChoice(navigation));

  // The review request is shared with the choice screen, and this screen stays mounted beneath it.
  // Without the test on hasChoice, the button here would spin for a review started there.
  return (
    <OvOuterScrollView
      backgroundColor={Colors.contentBackground}
      contentContainerStyle={styles.content}
      footer={
        <Footer>
          <PrimaryButton
            onPress={next}
            showSpinner={!hasChoice && isReviewing}
            testID="flexibleGrantElectionPreambleNextButton"
            text={strings.button_next}
          />
        </Footer>
      }
    >
      <PageTitle style={styles.title} testID={tID('flexibleGrantElectionPreambleTitle')}>
        {strings.flexible_grant_election_preamble_title}
      </PageTitle>
      <BrandedHTMLView html={fixTemplateHtmlStripImages(election.setting.preamble)} />
    </OvOuterScrollView>
  );
};
