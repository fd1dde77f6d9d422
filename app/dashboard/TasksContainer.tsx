/*
 * Lists the participant's open tasks in one card, with a thin line between neighbours. TaskRow
 * picks the component for a task from its type, and for enrolments also from the plan kind and the
 * enrolment status. The chosen row components handle their own presses, so nothing is reported
 * back here.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { strings } from '../core/i18n/strings';
import { isPtpmEnrollmentTask } from '../enrolment/enrolmentTasks';
import type { DashboardTask } from '../messages/notificationsApi';
import { Card } from '../ui/components/Card';
import { CardTitle } from '../ui/components/CardTitle';
import { Colors } from '../ui/theme/colors';
import { CommonStyles } from '../ui/theme/styles';
import { FlexibleGrantElectionTaskItem } from './FlexibleGrantElectionTaskItem';
import { GrantAgreementTaskItem } from './GrantAgreementTaskItem';
import { PtpmChangeEnrollmentTaskItem } from './PtpmChangeEnrollmentTaskItem';
import { PtpmEnrollmentTaskItem } from './PtpmEnrollmentTaskItem';
import { Us423ChangeEnrollmentTaskItem } from './Us423ChangeEnrollmentTaskItem';
import { Us423EnrollmentTaskItem } from './Us423EnrollmentTaskItem';

const styles = StyleSheet.create({
  divider: { backgroundColor: Colors.cardBorderColor, height: 1 },
});

const TaskRow = ({ task }: { readonly task: DashboardTask }) => {
  // There is no default case: a type added to DashboardTask needs its own case here, or it ends
  // without a row.
  switch (task.type) {
    case 'GRANT_ACCEPTANCE':
      return <GrantAgreementTaskItem task={task} />;
    case 'FLEXIBLE_GRANT_ELECTION':
      return <FlexibleGrantElectionTaskItem task={task} />;
    case 'ENROLLMENT': {
      // Any status other than ENROLLED leads to the row that offers enrolment; ENROLLED leads to
      // the one for changes.
      const isEnrolled = task.enrollmentStatus === 'ENROLLED';
      if (isPtpmEnrollmentTask(task)) {
        return isEnrolled ? (
          <PtpmChangeEnrollmentTaskItem task={task} />
        ) : (
          <PtpmEnrollmentTaskItem task={task} />
        );
      }
      // Enrolments that aren't PTPM end up here, so a third kind of plan would need its own check
      // before this point.
      return isEnrolled ? (
        <Us423ChangeEnrollmentTaskItem task={task} />
      ) : (
        <Us423EnrollmentTaskItem task={task} />
      );
    }
  }
};

type TasksContainerProps = {
  /** Names the card for automated tests. */
  readonly containerKey: string;
  /**
   * An empty list gives no card at all. The length is compared with 0 because a bare 0 would
   * itself be rendered, and React Native doesn't accept text outside a Text. Three tasks get two
   * dividers, as the first row has none above it.
   */
  readonly tasks: readonly DashboardTask[];
};

/** What the participant has to do now; only tasks that the home tab supports. */
export const TasksContainer = ({ containerKey, tasks }: TasksContainerProps) =>
  tasks.length > 0 && (
    <Card>
      <View
        accessibilityLabel={containerKey}
        importantForAccessibility="no"
        style={CommonStyles.dashboardCardTitleContainer}
      >
        <CardTitle testID="tasksCard" text={strings.dashboard_tasks_card_title} />
      </View>
      {tasks.map((task, index) => (
        <Fragment key={`task_item_${index}`}>
          {index > 0 && <View style={styles.divider} />}
          <TaskRow task={task} />
        </Fragment>
      ))}
    </Card>
  );
