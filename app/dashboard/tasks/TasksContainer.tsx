/*
 * Shows the tasks card: a title and below it one row for each task, or nothing at all when the
 * list is empty. TaskRow picks the component by the task's type, and a DrawingGuard with the task
 * as its subject wraps each row.
 */
import { StyleSheet, View } from 'react-native';

import { strings } from '../../core/i18n/strings';
import type { DashboardTask } from '../../messages/notificationsApi';
import { Card } from '../../ui/rows/Card';
import { CardTitle } from '../../ui/rows/CardTitle';
import { DrawingGuard } from '../../ui/pages/DrawingGuard';
import { Colors } from '../../ui/theme/colors';
import { CommonStyles } from '../../ui/theme/styles';
import { EnrolmentTaskItem } from './EnrolmentTaskItem';
import { FlexibleGrantElectionTaskItem } from './FlexibleGrantElectionTaskItem';
import { GrantAgreementTaskItem } from './GrantAgreementTaskItem';

/**
 * Drawn above each row but the first: three tasks get two lines, a single task none.
 */
const styles = StyleSheet.create({
  divider: { backgroundColor: Colors.cardBorderColor, height: 1 },
});

const TaskRow = ({ task }: { readonly task: DashboardTask }) => {
  // The type narrows the task for each component. There is no default, so a further kind of
  // DashboardTask needs a case here as well as in isForDashboard, or its row stays empty.
  switch (task.type) {
    case 'GRANT_ACCEPTANCE':
      return <GrantAgreementTaskItem task={task} />;
    case 'FLEXIBLE_GRANT_ELECTION':
      return <FlexibleGrantElectionTaskItem task={task} />;
    case 'ENROLLMENT':
      return <EnrolmentTaskItem task={task} />;
  }
};

type TasksContainerProps = {
  /** Names the card for automated tests. */
  readonly containerKey: string;
  /**
   * Drawn in the order given, without filtering here.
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
        <DrawingGuard key={`task_item_${index}`} subject={task}>
          {index > 0 && <View style={styles.divider} />}
          <TaskRow task={task} />
        </DrawingGuard>
      ))}
    </Card>
  );
