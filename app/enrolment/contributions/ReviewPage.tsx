import { usePreventRemove } from '@react-navigation/native';
import { useEffect, useRef, useState, type ReactNode } from 'react';
import { Alert, StyleSheet, Text, View } from 'react-native';

import { strings } from '../../core/i18n/strings';
import type { NavigationHandle } from '../../core/navigation/navigation';
import { whenTransitionHasEnded } from '../../core/navigation/transitioningFlag';
import {
  Checklist,
  CHECKLIST_ITEM_NORMAL,
  CHECKLIST_ITEM_WARNING,
} from '../../ui/choices/Checklist';
import { formatStringWithEmphasis } from '../../ui/theme/styledTemplates';
import { ovTypography } from '../../ui/theme/typography';
import { EnrolmentPage } from './EnrolmentPage';
import type { ReviewItem } from './reviewItems';

const styles = StyleSheet.create({
  item: { gap: 8 },
  line: ovTypography('Body'),
});

/**
 * Sends once, and goes on when it was taken. Who leaves the plan meanwhile is told nothing more; a step
 * back has to wait, since there the participant would choose anew what is on its way already.
 */
const useSubmission = (
  navigation: NavigationHandle,
  submit: () => Promise<string | undefined>,
  onTaken: () => void,
) => {
  const [isSubmitting, setIsSubmitting] = useState(false);
  const isBusy = useRef(false);
  const isOpen = useRef(false);

  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  usePreventRemove(isSubmitting, ({ data: { action } }) => {
    const isStepBack =
      ['GO_BACK', 'POP'].includes(action.type) &&
      (action.target === undefined || action.target === navigation.getState().key);
    if (!isStepBack) {
      navigation.dispatch(action);
    }
  });

  const send = async () => {
    if (isBusy.current) {
      return;
    }
    isBusy.current = true;
    setIsSubmitting(true);
    const refusal = await submit();
    await whenTransitionHasEnded();
    if (!isOpen.current) {
      return;
    }
    if (refusal === undefined) {
      onTaken();
      return;
    }
    isBusy.current = false;
    setIsSubmitting(false);
    Alert.alert(strings.general_error, refusal, [{ text: strings.button_ok }]);
  };

  return { isSubmitting, send: () => void send() };
};

type ReviewPageProps = {
  readonly navigation: NavigationHandle;
  readonly title: string;
  readonly items: readonly ReviewItem[];
  readonly submitText: string;
  readonly testID?: string;
  readonly footer?: ReactNode;
  /** What the participant has yet to do before anything is sent; told instead. */
  readonly obstacle?: string;
  /** Gives what to tell the participant when it was not taken. */
  readonly submit: () => Promise<string | undefined>;
  readonly onTaken: () => void;
};

/** What the participant agrees to, before it is sent. */
export const ReviewPage = ({
  navigation,
  title,
  items,
  submitText,
  testID,
  footer,
  obstacle,
  submit,
  onTaken,
}: ReviewPageProps) => {
  const { isSubmitting, send } = useSubmission(navigation, submit, onTaken);

  const press = () =>
    obstacle
      ? Alert.alert(strings.ptpm_enrolment_must_accept_tc_title, obstacle, [
          { text: strings.button_ok },
        ])
      : send();

  return (
    <EnrolmentPage
      button={{ onPress: press, showSpinner: isSubmitting, testID, text: submitText }}
      description={strings.ptpm_enrolment_review_description}
      footer={footer}
      title={title}
    >
      <Checklist
        items={items.map(({ isWarning, lines }) => ({
          type: isWarning ? CHECKLIST_ITEM_WARNING : CHECKLIST_ITEM_NORMAL,
          contents: (
            <View style={styles.item}>
              {lines.map((line, index) => (
                <Text key={index} style={styles.line}>
                  {formatStringWithEmphasis(...line)}
                </Text>
              ))}
            </View>
          ),
        }))}
      />
    </EnrolmentPage>
  );
};
