import { StyleSheet } from 'react-native';

import { strings } from '../../core/i18n/strings';
import { pushScreen } from '../../core/navigation/navigation';
import { SCREEN_PTPM_ENROLMENT_MODAL } from '../../core/navigation/routeNames';
import { useAppDispatch } from '../../core/store/hooks';
import { hasLink } from '../../enrolment/enrolmentTasks';
import {
  PTPM_CHANGE_WORKFLOW,
  PTPM_STOP_WORKFLOW,
  type PtpmWorkflow,
} from '../../enrolment/ptpmSlice';
import type { SavingsPlan } from '../../enrolment/savingsPlanRecords';
import { launchUs423MakeChangesModal } from '../../enrolment/us423Actions';
import { SecondaryButton } from '../../ui/components/SecondaryButton';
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

/** What the participant can change about their contributions now. */
export const PortfolioOfferingButtons = ({ plan }: { readonly plan: SavingsPlan }) => {
  const dispatch = useAppDispatch();
  const { savingsPlanId, links } = plan;
  const offeringSubscriptionId = plan.offeringSubscription?.offeringSubscriptionId;
  const look = { style: styles.box, textStyle: styles.label };

  if (plan.savingsPlanType !== 'PTPM') {
    return (
      <SecondaryButton
        {...look}
        onPress={() => dispatch(launchUs423MakeChangesModal(savingsPlanId, offeringSubscriptionId))}
        text={strings.tx_task_item_us423_changes_button_title}
      />
    );
  }
  const openWorkflow = (workflow: PtpmWorkflow, title: string) =>
    pushScreen(SCREEN_PTPM_ENROLMENT_MODAL, {
      savingsPlanId,
      offeringSubscriptionId,
      title,
      workflow,
    });
  return (
    <>
      {hasLink(links, 'edit') && (
        <SecondaryButton
          {...look}
          onPress={() =>
            openWorkflow(
              PTPM_CHANGE_WORKFLOW,
              strings.tx_task_item_enrolment_enrolled_change_button,
            )
          }
          text={strings.tx_task_item_enrolment_enrolled_change_button}
        />
      )}
      {hasLink(links, 'suspend') && (
        <SecondaryButton
          {...look}
          onPress={() => openWorkflow(PTPM_STOP_WORKFLOW, strings.ptpm_stop_contributions_title)}
          text={strings.tx_task_item_enrolment_enrolled_stop_button}
        />
      )}
    </>
  );
};
