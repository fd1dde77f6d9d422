/*
 * Shows one slider for each allowed award and, when there are more than two awards, their total.
 * The percentages live in the store and are passed down from there, while this component keeps
 * just the focus and which fields have been judged. A slide or a typed value goes through change,
 * which stores the new split and withdraws judgements; judge puts them back once a field is left.
 * Error texts are worked out anew on each render, so a judged field follows the present
 * percentages.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { strings } from '../../core/i18n/strings';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { ErrorBubble } from '../../ui/messages/ErrorBubble';
import { Colors } from '../../ui/theme/colors';
import { tID } from '../../ui/theme/testIds';
import { LargeText } from '../../ui/theme/LargeText';
import { ovTypography } from '../../ui/theme/typography';
import {
  calculateTotal,
  errorOfPercentage,
  errorOfTotal,
  incrementOf,
  percentageOf,
  withPercentage,
} from './awardChoiceRules';
import { AwardSlider } from './AwardSlider';
import type { FlexibleGrantElection } from './flexibleGrantElectionApi';
import {
  selectAwardPercentages,
  setFlexibleGrantElectionAwardPercentages,
} from './flexibleGrantElectionSlice';

const styles = StyleSheet.create({
  total: { alignItems: 'flex-end', paddingVertical: 16 },
  label: { ...ovTypography('Very Tiny'), color: Colors.descriptionTextColor },
  value: ovTypography('H5'),
});

const TOTAL = 'flexibleGrantElectionChooseAwardsTypesFooterTotal';

export type AwardSlidersHandle = {
  /** Tells all that is wrong, for who wants to go on. */
  readonly judgeAll: () => void;
};

type AwardSlidersProps = {
  readonly election: FlexibleGrantElection;
  readonly isDisabled: boolean;
  readonly onAwardLayout: (awardTypeId: number, top: number) => void;
  readonly ref: Ref<AwardSlidersHandle>;
};

/** The awards between which the participant divides the grant; of more than two, with their total. */
export const AwardSliders = ({ election, isDisabled, onAwardLayout, ref }: AwardSlidersProps) => {
  const { allowedAwards } = election.flexibleEquityMix;
  const increment = incrementOf(election);
  const dispatch = useAppDispatch();
  const percentages = useAppSelector(selectAwardPercentages);
  const [focused, setFocused] = useState<number>();
  // What is wrong is told once the participant has done with a field, and not while they type.
  const [judged, setJudged] = useState<ReadonlySet<number>>(new Set());
  const [isTotalJudged, setIsTotalJudged] = useState(false);

  // Adds to the judged set and leaves ids judged earlier in place. Judging one field also judges
  // the total.
  const judge = (...awardTypeIds: readonly number[]) => {
    setJudged(before => new Set([...before, ...awardTypeIds]));
    setIsTotalJudged(true);
  };
  // Without a dependency list the handle is rebuilt on each render, so judgeAll covers the awards
  // of the election now shown.
  useImperativeHandle(ref, () => ({
    judgeAll: () => judge(...allowedAwards.map(({ awardTypeId }) => awardTypeId)),
  }));

  // Stores the new split and withdraws the judgement on what it altered. With awards 1, 2 and 3
  // all judged, a change of 2 leaves 1 and 3 judged; with just 1 and 2, the set becomes empty.
  const change = (awardTypeId: number, percentage: number) => {
    dispatch(
      setFlexibleGrantElectionAwardPercentages(
        withPercentage(percentages, awardTypeId, percentage),
      ),
    );
    // Of two awards the other one changes, too.
    setJudged(
      before => new Set([...before].filter(id => id !== awardTypeId && allowedAwards.length > 2)),
    );
    setIsTotalJudged(false);
  };

  return (
    <>
      {allowedAwards.map(award => {
        const { awardTypeId } = award;
        const percentage = percentageOf(award, percentages);
        return (
          <AwardSlider
            key={awardTypeId}
            award={award}
            errorMessage={
              judged.has(awardTypeId) ? errorOfPercentage(award, percentage, increment) : undefined
            }
            increment={increment}
            isDisabled={isDisabled}
            isFocused={focused === awardTypeId}
            onFocus={() => setFocused(awardTypeId)}
            onLayout={top => onAwardLayout(awardTypeId, top)}
            onLeave={() => judge(awardTypeId)}
            onSlide={value => {
              // A slide takes the focus too, so the focus moves here from whichever field had it.
              setFocused(awardTypeId);
              // Must come before judge: change removes this id and the total's judgement, and in
              // the other order the slide would end unjudged. Typing calls change alone and is
              // judged on leaving.
              change(awardTypeId, value);
              judge(awardTypeId);
            }}
            onType={value => change(awardTypeId, value)}
            percentage={percentage}
          />
        );
      })}
      {allowedAwards.length > 2 && (
        <View style={styles.total}>
          <Text style={styles.label} testID={tID(`${TOTAL}Label`)}>
            {strings.flexible_grant_election_choose_award_types_footer_total}
          </Text>
          <LargeText style={styles.value} testID={tID(`${TOTAL}Value`)}>
            {calculateTotal(percentages)}
            <Text testID={tID(`${TOTAL}PercentageSign`)}>%</Text>
          </LargeText>
          {isTotalJudged && errorOfTotal(percentages) && (
            <ErrorBubble errorMessage={errorOfTotal(percentages)} />
          )}
        </View>
      )}
    </>
  );
};
