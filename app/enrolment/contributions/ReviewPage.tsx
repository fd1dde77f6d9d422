import { StyleSheet, View } from 'react-native';

import { strings } from '../../core/i18n/strings';
import { beginModalAgain, type NavigationHandle } from '../../core/navigation/navigation';
import {
  Checklist,
  CHECKLIST_ITEM_NORMAL,
  CHECKLIST_ITEM_WARNING,
} from '../../ui/choices/Checklist';
import { Checkbox } from '../../ui/inputs/Checkbox';
import { Alert } from '../../ui/messages/Alert';
import { useSubmission } from '../../ui/navigation/useSubmission';
import { formatStringWithEmphasis } from '../../ui/theme/styledTemplates';
import { ovTypography } from '../../ui/theme/typography';
import { WholeWords } from '../../ui/theme/WholeWords';
import type { EnrolmentRefusal } from './createEnrolment';
import { EnrolmentPage } from './EnrolmentPage';
import type { ReviewItem } from './reviewItems';
import { useAgreement } from './useAgreement';

const styles = StyleSheet.create({
  item: { gap: 8 },
  line: ovTypography('Body'),
});

type ReviewPageProps = {
  readonly navigation: NavigationHandle;
  readonly title: string;
  readonly items: readonly ReviewItem[];
  readonly submitText: string;
  readonly testID?: string;
  /** What the participant has to confirm before anything is sent, and what tells those who did not. */
  readonly condition?: {
    readonly label: string;
    readonly testID: string;
    readonly whatIsMissing: string;
  };
  readonly submit: () => Promise<EnrolmentRefusal | undefined>;
  readonly onTaken: () => void;
};

/** What the participant agrees to, before it is sent. */
export const ReviewPage = ({
  navigation,
  title,
  items,
  submitText,
  testID,
  condition,
  submit,
  onTaken,
}: ReviewPageProps) => {
  // Opened anew, the plan tells how they take part by now.
  const beginAgain = () => beginModalAgain(navigation);
  const { isSubmitting, submit: send } = useSubmission(navigation, beginAgain);
  const tell = ({ reason, hasPlanChanged }: EnrolmentRefusal) =>
    reason
      ? Alert.alert(strings.general_error, reason, [
          { text: strings.button_ok, onPress: hasPlanChanged ? beginAgain : undefined },
        ])
      : beginAgain();
  const { checkbox, goOn } = useAgreement(
    () => send(submit, refusal => (refusal ? tell(refusal) : onTaken())),
    condition?.whatIsMissing ?? '',
    condition !== undefined,
  );

  return (
    <EnrolmentPage
      button={{ onPress: goOn, showSpinner: isSubmitting, testID, text: submitText }}
      description={strings.ptpm_enrolment_review_description}
      footerNote={
        condition && (
          <Checkbox
            {...checkbox}
            disabled={isSubmitting}
            label={condition.label}
            testID={condition.testID}
          />
        )
      }
      title={title}
    >
      <Checklist
        items={items.map(({ isWarning, lines }) => ({
          type: isWarning ? CHECKLIST_ITEM_WARNING : CHECKLIST_ITEM_NORMAL,
          contents: (
            <View style={styles.item}>
              {lines.map((line, index) => (
                <WholeWords key={index} style={styles.line}>
                  {formatStringWithEmphasis(...line)}
                </WholeWords>
              ))}
            </View>
          ),
        }))}
      />
    </EnrolmentPage>
  );
};
