import { OvKeyValueRow } from '../../ui/components/OvKeyValueRow';
import { OvTouchFeedback } from '../../ui/components/OvTouchFeedback';
import { CommonStyles } from '../../ui/theme/styles';

type MoreItemsRowProps = {
  readonly testID?: string;
  readonly text: string;
  readonly onPress: () => void;
};

/** Opens a list that the view shows in part or not at all. */
export const MoreItemsRow = ({ testID, text, onPress }: MoreItemsRowProps) => (
  <OvTouchFeedback onPress={onPress} testID={testID}>
    <OvKeyValueRow
      disclosureIndicator="visible"
      leftText={text}
      leftTextExtraStyle={CommonStyles.listRowMoreItemsButton}
    />
  </OvTouchFeedback>
);
