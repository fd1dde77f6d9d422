/*
 * Offers the changes a participant can make to a plan, with a button for each entry planChanges
 * returns.
 */
import { StyleSheet } from 'react-native';

import { useAppDispatch } from '../../core/store/hooks';
import { planChanges } from '../../enrolment/planActions';
import type { SavingsPlan } from '../../enrolment/savingsPlanRecords';
import { SecondaryButton } from '../../ui/buttons/buttonVariants';
import { Colors } from '../../ui/theme/colors';
import { ovFontStyle, ovTypography } from '../../ui/theme/typography';

const styles = StyleSheet.create({
  box: {
    backgroundColor: Colors.lightButtonFillColor,
    borderColor: Colors.buttonTintColor,
    borderWidth: 1,
  },
  label: { ...ovTypography('Body'), ...ovFontStyle('bold'), color: Colors.buttonTintColor },
});

export const PortfolioOfferingButtons = ({ plan }: { readonly plan: SavingsPlan }) => {
  const dispatch = useAppDispatch();

  // An empty list draws nothing. The testID is also the React key, so it must be unique among the
  // changes of one plan. What is dispatched is start itself, already prepared for this plan by
  // planChanges.
  return planChanges(plan).map(({ testID, label, start }) => (
    <SecondaryButton
      key={testID}
      onPress={() => dispatch(start)}
      style={styles.box}
      text={label}
      textStyle={styles.label}
    />
  ));
};
