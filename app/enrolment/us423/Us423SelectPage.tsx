import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet, Text } from 'react-native';

import { strings } from '../../core/i18n/strings';
import { useAppDispatch } from '../../core/store/hooks';
import { Alert } from '../../ui/messages/Alert';
import { OvOuterScrollView } from '../../ui/pages/OvOuterScrollView';
import { PageTitle } from '../../ui/pages/PageTitle';
import { ChoiceListItem, ICON_TYPE_CHEVRON, ICON_TYPE_LOCK } from '../../ui/rows/ChoiceListItem';
import { Colors } from '../../ui/theme/colors';
import { ovTypography } from '../../ui/theme/typography';
import { startUs423Flow } from './us423Actions';
import { possibleChanges } from './possibleChanges';
import type { Us423StepProps } from './us423Pages';
import { chooseUs423, type Us423Flow } from './us423Slice';
import { describeEnrolment } from './us423Texts';

const styles = StyleSheet.create({
  content: { paddingBottom: 16 },
  planName: { ...ovTypography('H5'), margin: 16, marginBottom: 8 },
  description: { ...ovTypography('Body'), margin: 16, marginTop: 0 },
});

/** What the participant can change about how they take part. */
export const Us423SelectPage = ({ navigation, overview }: Us423StepProps) => {
  const dispatch = useAppDispatch();

  // The second of two fast taps would change what the page that opens is about.
  const start = (flow: Us423Flow) =>
    navigation.isFocused() && dispatch(startUs423Flow(flow, overview));

  // Also for who comes back to choose something else.
  useFocusEffect(
    useCallback(() => {
      dispatch(chooseUs423({ isUnderWay: false }));
    }, [dispatch]),
  );

  return (
    <OvOuterScrollView
      backgroundColor={Colors.contentBackground}
      contentContainerStyle={styles.content}
    >
      <PageTitle style={styles.planName}>{overview.planName}</PageTitle>
      <Text style={styles.description}>{describeEnrolment(overview)}</Text>
      {possibleChanges(overview).map(({ flow, label, isAllowed }, index) => (
        <ChoiceListItem
          key={flow}
          iconType={isAllowed ? ICON_TYPE_CHEVRON : ICON_TYPE_LOCK}
          index={index}
          listItem={label}
          onPress={() =>
            isAllowed ? start(flow) : Alert.alert('', strings.us423_restricted_alert)
          }
        />
      ))}
    </OvOuterScrollView>
  );
};
