/*
 * Draws one savings plan as a card: its name as a header, then a row for each entry, with a
 * separator between rows but not before the first. A row shows its period and description where it
 * has them, and its buttons dispatch their thunks directly. The rows arrive ready made, so what
 * may be offered is settled before they get here.
 */
import { StyleSheet, Text, View } from 'react-native';

import { useAppDispatch } from '../../core/store/hooks';
import { Card } from '../../ui/rows/Card';
import { ListRowSeparator } from '../../ui/rows/ListRowSeparator';
import { PrimaryButton } from '../../ui/buttons/buttonVariants';
import { Colors } from '../../ui/theme/colors';
import { tID } from '../../ui/theme/testIds';
import { ovFontStyle, ovTypography } from '../../ui/theme/typography';
import { WholeWords } from '../../ui/theme/WholeWords';
import type { EnrolmentCard, EnrolmentRow } from './enrolmentCards';
import { TxButton } from './TxButton';

const styles = StyleSheet.create({
  planName: {
    ...ovTypography('Small'),
    ...ovFontStyle('bold'),
    paddingHorizontal: 16,
    paddingTop: 16,
  },
  row: { gap: 8, padding: 16 },
  period: { ...ovTypography('Body'), ...ovFontStyle('bold') },
  description: { ...ovTypography('Small'), color: Colors.bodyTextVeryDark },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});

/**
 * For an invitation the buttons are primary ones, stacked as direct children of the row. Otherwise
 * they are outlined ones that share a wrapping line.
 */
const TxEnrolmentRow = ({ period, description, buttons, isInvitation }: EnrolmentRow) => {
  const dispatch = useAppDispatch();

  // An absent period or an empty description adds no element, so the gap of 8 between children
  // leaves no hole for it. The void before dispatch drops whatever the thunk returns.
  return (
    <View style={styles.row}>
      {period && (
        <Text accessibilityRole="header" style={styles.period}>
          {period}
        </Text>
      )}
      {description !== '' && <WholeWords style={styles.description}>{description}</WholeWords>}
      {isInvitation ? (
        buttons.map(({ testID, label, start }) => (
          <PrimaryButton
            key={testID}
            onPress={() => void dispatch(start)}
            testID={testID}
            text={label}
          />
        ))
      ) : (
        <View style={styles.buttons}>
          {buttons.map(({ testID, label, start }) => (
            <TxButton
              key={testID}
              label={label}
              onPress={() => void dispatch(start)}
              testID={tID(testID)}
            />
          ))}
        </View>
      )}
    </View>
  );
};

/** How the participant takes part in a savings plan, and can. */
export const TxEnrolmentAndContributionsCard = ({
  planName,
  rows,
}: Omit<EnrolmentCard, 'savingsPlanId'>) => (
  <Card>
    <Text accessibilityRole="header" style={styles.planName}>
      {planName}
    </Text>
    {rows.map((row, index) => (
      <View key={`row_${index}`}>
        {index > 0 && <ListRowSeparator />}
        <TxEnrolmentRow {...row} />
      </View>
    ))}
  </Card>
);
