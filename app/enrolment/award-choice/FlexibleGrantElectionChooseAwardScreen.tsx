/*
 * Lets the participant set the split of the grant and sends it on for review. The sliders write
 * percentages to the store, and the next button checks those same stored percentages. A wrong
 * award keeps the participant here, with the errors shown and that award brought into view;
 * otherwise the review action is dispatched with this screen's navigation. Below the sliders come
 * an external link and past choices, where the election has them.
 */
import { useRef } from 'react';
import { Keyboard, StyleSheet, Text } from 'react-native';

import { joinPhrases } from '../../core/i18n/joining';
import { strings } from '../../core/i18n/strings';
import type { ScreenProps } from '../../core/navigation/navigation';
import type { SCREEN_FLEX_GRANT_CHOOSE_AWARD_SCREEN } from '../../core/navigation/routeNames';
import { requireLaunchData } from '../../core/session/launchSlice';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import {
  DEFAULT_EXTRA_ALLOWED_DIGITS,
  DISPLAY_CURRENCY_FULL,
  formatJsonMoney,
} from '../../core/values/formatNumbers';
import { formatString } from '../../core/values/formatString';
import { quarrowMoneyToJsonMoney } from '../../core/values/money';
import { isStringPresent } from '../../core/values/valueTests';
import { PrimaryButton } from '../../ui/buttons/buttonVariants';
import { ExternalLinkButton } from '../../ui/buttons/ExternalLinkButton';
import { Footer } from '../../ui/pages/Footer';
import { OvOuterScrollView } from '../../ui/pages/OvOuterScrollView';
import { usePartsInView } from '../../ui/pages/usePartsInView';
import { PageTitle } from '../../ui/pages/PageTitle';
import { Colors } from '../../ui/theme/colors';
import { formatStringWithEmphasis } from '../../ui/theme/styledTemplates';
import { tID } from '../../ui/theme/testIds';
import { ovFontStyle, ovTypography } from '../../ui/theme/typography';
import { findWrongAward, modellingUrl } from './awardChoiceRules';
import { AwardSliders, type AwardSlidersHandle } from './AwardSliders';
import { reviewChoice } from './flexibleGrantElectionActions';
import {
  selectAwardPercentages,
  selectElection,
  selectReviewRequest,
} from './flexibleGrantElectionSlice';
import { PastChoices } from './PastChoices';

const styles = StyleSheet.create({
  content: { padding: 16 },
  title: { ...ovTypography('H5'), marginBottom: 8 },
  description: { ...ovTypography('Body'), marginBottom: 8 },
  heading: { ...ovTypography('Body'), ...ovFontStyle('bold'), marginBottom: 16, marginTop: 24 },
});

/**
 * Prefix of the test ids on this screen; changing it changes all of them together.
 */
const NAME = 'flexibleGrantElectionChooseAwards';

/**
 * Renders nothing without an election in the store. The description names the worth of the grant
 * when an amount is given, and otherwise falls back to a text with just the name of the election.
 */
export const FlexibleGrantElectionChooseAwardScreen = ({
  navigation,
}: ScreenProps<typeof SCREEN_FLEX_GRANT_CHOOSE_AWARD_SCREEN>) => {
  const dispatch = useAppDispatch();
  const election = useAppSelector(selectElection);
  const percentages = useAppSelector(selectAwardPercentages);
  // While the review runs, this both puts the spinner on the button and disables the sliders, so
  // the split isn't altered from here in the meantime.
  const isReviewing = useAppSelector(selectReviewRequest).isRefreshing;
  // Parts are known by award type id: the sliders report their top under that id through
  // onAwardLayout, and showPart is later asked for the same id.
  const { page, onPartLayout, showPart } = usePartsInView<number>();
  // Gives next a way to reach the judged state, which is kept inside AwardSliders. It is null
  // until the sliders are mounted.
  const sliders = useRef<AwardSlidersHandle>(null);
  const { apiBaseUrl } = useAppSelector(requireLaunchData);
  // Has to stay below the hooks: React needs the same hooks in the same order on each render, also
  // when the election appears or goes away between two renders.
  if (!election) {
    return null;
  }

  const { grantElectionName, urlLink } = election.setting;
  const { incentiveAwardAmount } = election.flexibleEquityMix;
  // A missing list counts as an empty one, so the length checks below need no further test.
  const pastElections = election.flexibleEquityMix.pastElections ?? [];

  // Judges the stored percentages, not what the sliders have already flagged, so an untouched
  // award can stop the participant as well. With awards 1, 2 and 3 where findWrongAward returns 3,
  // all three are judged, the total too, and the page moves to 3.
  const next = () => {
    // A tap on a button takes the focus from no field.
    Keyboard.dismiss();
    const wrong = findWrongAward(election, percentages);
    if (wrong) {
      // All awards are judged, not just the one found, so that several mistakes show at once while
      // the page moves to a single one.
      sliders.current?.judgeAll();
      showPart(wrong.awardTypeId);
    } else {
      // The action receives the navigation and nothing is awaited here; progress comes back
      // through the review request in the store.
      void dispatch(reviewChoice(navigation));
    }
  };

  return (
    <OvOuterScrollView
      backgroundColor={Colors.contentBackground}
      contentContainerStyle={styles.content}
      footer={
        <Footer>
          <PrimaryButton
            onPress={next}
            showSpinner={isReviewing}
            testID={`${NAME}NextButton`}
            text={strings.button_next}
          />
        </Footer>
      }
      ref={page}
    >
      <PageTitle style={styles.title} testID={tID(`${NAME}Title`)}>
        {strings.task_item_flexible_grant_election_title}
      </PageTitle>
      <Text style={styles.description} testID={tID(`${NAME}Description`)}>
        {incentiveAwardAmount
          ? formatStringWithEmphasis(
              joinPhrases(
                formatString(
                  strings.flexible_grant_election_choose_award_types_description_name,
                  grantElectionName,
                ),
                strings.flexible_grant_election_choose_award_types_description_worth,
              ),
              formatJsonMoney(
                quarrowMoneyToJsonMoney(incentiveAwardAmount),
                DEFAULT_EXTRA_ALLOWED_DIGITS,
                DISPLAY_CURRENCY_FULL,
              ),
            )
          : formatString(
              strings.flexible_grant_election_choose_award_types_description_name_only,
              grantElectionName,
            )}
      </Text>
      <AwardSliders
        election={election}
        isDisabled={isReviewing}
        onAwardLayout={onPartLayout}
        ref={sliders}
      />
      {(isStringPresent(urlLink) || pastElections.length > 0) && (
        <Text
          accessibilityRole="header"
          style={styles.heading}
          testID={tID(`${NAME}TypesExternalLinkTitle`)}
        >
          {strings.flexible_grant_election_choose_award_types_external_link_title}
        </Text>
      )}
      {isStringPresent(urlLink) && (
        <ExternalLinkButton
          primaryText={
            strings.flexible_grant_election_choose_award_types_external_link_primary_text
          }
          secondaryText={
            strings.flexible_grant_election_choose_award_types_external_link_secondary_text
          }
          urlLink={modellingUrl(apiBaseUrl, urlLink)}
        />
      )}
      {pastElections.length > 0 && <PastChoices elections={pastElections} />}
    </OvOuterScrollView>
  );
};
