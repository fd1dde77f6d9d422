/*
 * Shows what the reviewed choice gives for each award and saves it. The rows and the submission
 * both use the stored review result, not the slider percentages, so what the participant sees is
 * what gets sent. The election itself supplies the total worth and the disclaimer. Saving ends
 * either in the success screen or in a question whether to try again.
 */
import { StyleSheet, Text, View } from 'react-native';

import { strings } from '../../core/i18n/strings';
import { resetStackToScreen, type ScreenProps } from '../../core/navigation/navigation';
import {
  SCREEN_FLEXIBLE_GRANT_ELECTION_SUCCESS,
  type SCREEN_FLEXIBLE_GRANT_ELECTION_SUMMARY,
} from '../../core/navigation/routeNames';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import {
  DEFAULT_EXTRA_ALLOWED_DIGITS,
  DISPLAY_CURRENCY_FULL,
  formatJsonNumber,
} from '../../core/values/formatNumbers';
import { numberToJsonNumber, quarrowMoneyToJsonMoney } from '../../core/values/money';
import { isStringNullOrEmpty, isStringPresent } from '../../core/values/valueTests';
import { PrimaryButton } from '../../ui/buttons/buttonVariants';
import { BrandedHTMLView } from '../../ui/html/BrandedHTMLView';
import { fixTemplateHtmlStripImages } from '../../ui/html/serviceHtml';
import { askToTryAgain } from '../../ui/messages/askToTryAgain';
import { useSubmission } from '../../ui/navigation/useSubmission';
import { Footer } from '../../ui/pages/Footer';
import { OvOuterScrollView } from '../../ui/pages/OvOuterScrollView';
import { PageTitle } from '../../ui/pages/PageTitle';
import { Colors } from '../../ui/theme/colors';
import { formatJsonMoneyWithEmphasis } from '../../ui/theme/styledTemplates';
import { tID } from '../../ui/theme/testIds';
import { LimitedText } from '../../ui/theme/LimitedText';
import { ovFontStyle, ovTypography } from '../../ui/theme/typography';
import { DottedLine } from './DottedLine';
import { submitFlexibleGrantElectionChoice } from './flexibleGrantElectionActions';
import type { AllowedAward, ElectedAward } from './flexibleGrantElectionApi';
import { selectElection, selectReviewRequest } from './flexibleGrantElectionSlice';

const styles = StyleSheet.create({
  content: { padding: 16 },
  title: { ...ovTypography('H5'), marginBottom: 16 },
  award: { paddingVertical: 8 },
  line: { flexDirection: 'row' },
  percentage: ovTypography('Body'),
  quantity: { ...ovTypography('Body'), flexShrink: 1 },
  name: { ...ovTypography('Body'), ...ovFontStyle('bold'), flexShrink: 1 },
  total: { alignItems: 'flex-end', marginTop: 16 },
  totalLabel: { ...ovTypography('Very Tiny'), color: Colors.descriptionTextColor },
  totalValue: { ...ovTypography('H5'), ...ovFontStyle('normal') },
  disclaimer: {
    borderTopColor: Colors.cardBorderColor,
    borderTopWidth: 1,
    marginTop: 24,
    paddingTop: 16,
  },
});

/** An amount has no place to break, and is large already. */
const LARGEST_SCALE_OF_TOTAL = 1.4;

/**
 * Prefix of the test ids on this screen, the ones in the rows included.
 */
const NAME = 'flexibleGrantElectionSummary';

/**
 * The quantity is passed apart from the award because it comes from another list of the review
 * result, and there may be none.
 */
type AwardRowProps = {
  readonly award: AllowedAward;
  readonly quantity: ElectedAward['quantity'];
};

/**
 * Has two layouts. With a quantity, the name stands above a line that leads from the percentage to
 * the amount; without one, a single line leads from the name to the percentage.
 */
const AwardRow = ({ award, quantity }: AwardRowProps) => {
  // Built once here, as both layouts use the same name and percentage and differ just in where
  // they stand.
  const name = (
    <Text style={styles.name} testID={tID(`${NAME}AwardName`)}>
      {award.awardName}
    </Text>
  );
  const percentage = (
    <Text style={styles.percentage} testID={tID(`${NAME}AwardPercentage`)}>
      {`${award.percentageSelected}%`}
    </Text>
  );

  // Tests the type and not the truth of the value, so a quantity of 0 still gets its amount line.
  // The empty parts are dropped before joining: "120" and "shares" give "120 shares", while a
  // missing unit gives "120" with no space after it.
  return typeof quantity === 'number' ? (
    <View style={styles.award}>
      {name}
      <View style={styles.line}>
        {percentage}
        <DottedLine />
        <Text style={styles.quantity} testID={tID(`${NAME}AwardAmount`)}>
          {[formatJsonNumber(numberToJsonNumber(quantity)), award.unitLabel]
            .filter(text => !isStringNullOrEmpty(text))
            .join(' ')}
        </Text>
      </View>
    </View>
  ) : (
    <View style={[styles.award, styles.line]}>
      {name}
      <DottedLine />
      {percentage}
    </View>
  );
};

/** What the choice makes of each award, before it is saved. */
export const FlexibleGrantElectionSummaryScreen = ({
  navigation,
}: ScreenProps<typeof SCREEN_FLEXIBLE_GRANT_ELECTION_SUMMARY>) => {
  const dispatch = useAppDispatch();
  const election = useAppSelector(selectElection);
  // Filled by the review that the preamble or the choice screen dispatches, so this screen depends
  // on that having succeeded.
  const reviewed = useAppSelector(selectReviewRequest).data;
  const { isSubmitting, submit } = useSubmission(navigation);
  // Both are needed: the election for the settings and the worth, the review for the rows and the
  // saving. It stands below the hooks so that their order is the same on each render.
  if (!election || !reviewed) {
    return null;
  }

  // Sends the reviewed choice, and on failure offers itself again as the retry, which submits the
  // same review result. The return type is written out because save refers to itself within its
  // own body. After success the stack is reset, so going back doesn't return to a summary that is
  // already saved.
  const save = (): void =>
    submit(
      () => dispatch(submitFlexibleGrantElectionChoice(reviewed)),
      isSaved =>
        isSaved
          ? resetStackToScreen(SCREEN_FLEXIBLE_GRANT_ELECTION_SUCCESS, {})
          : askToTryAgain({
              message: strings.flexible_grant_election_submit_error,
              onTryAgain: save,
            }),
    );

  // An empty or missing disclaimer leaves out its whole block, with the border above it.
  const { disclaimer } = election.setting;
  // The worth of the whole grant as the election states it, not a sum of the rows. Without it the
  // total block is left out.
  const { incentiveAwardAmount } = election.flexibleEquityMix;

  // Each row looks up its quantity by award type id, so the order of the two lists doesn't matter.
  // An award with no match among electedAwards gets undefined and thus the single-line layout.
  return (
    <OvOuterScrollView
      backgroundColor={Colors.contentBackground}
      contentContainerStyle={styles.content}
      footer={
        <Footer>
          <PrimaryButton
            onPress={save}
            showSpinner={isSubmitting}
            testID={`${NAME}SaveButton`}
            text={strings.flexible_grant_election_submit_button}
          />
        </Footer>
      }
    >
      <PageTitle style={styles.title} testID={tID(`${NAME}Title`)}>
        {strings.flexible_grant_election_summary_title}
      </PageTitle>
      <View testID={tID(`${NAME}AwardRows`)}>
        {reviewed.choice.allowedAwards.map(award => (
          <AwardRow
            key={award.awardTypeId}
            award={award}
            quantity={
              reviewed.electedAwards.find(({ awardTypeId }) => awardTypeId === award.awardTypeId)
                ?.quantity
            }
          />
        ))}
      </View>
      {isStringPresent(incentiveAwardAmount) && (
        <View style={styles.total}>
          <Text style={styles.totalLabel} testID={tID(`${NAME}TotalAwardAmountLabel`)}>
            {strings.flexible_grant_election_summary_total}
          </Text>
          <LimitedText
            largestScale={LARGEST_SCALE_OF_TOTAL}
            style={styles.totalValue}
            testID={tID(`${NAME}TotalAwardAmountValue`)}
          >
            {formatJsonMoneyWithEmphasis(
              quarrowMoneyToJsonMoney(incentiveAwardAmount),
              DEFAULT_EXTRA_ALLOWED_DIGITS,
              DISPLAY_CURRENCY_FULL,
            )}
          </LimitedText>
        </View>
      )}
      {!isStringNullOrEmpty(disclaimer) && (
        <View style={styles.disclaimer} testID={tID(`${NAME}HtmlDisclaimer`)}>
          <BrandedHTMLView html={fixTemplateHtmlStripImages(disclaimer)} />
        </View>
      )}
    </OvOuterScrollView>
  );
};
