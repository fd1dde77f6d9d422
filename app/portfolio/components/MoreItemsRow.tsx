import { OvDisclosureRow } from '../../ui/rows/OvDisclosureRow';
import { CommonStyles } from '../../ui/theme/styles';

type MoreItemsRowProps = {
  readonly testID?: string;
  readonly text: string;
  readonly onPress: () => void;
};

/** Opens a list that the view shows in part or not at all. */
export const MoreItemsRow = ({ testID, text, onPress }: MoreItemsRowProps) => (
  <OvDisclosureRow
    leftText={text}
    leftTextExtraStyle={CommonStyles.listRowMoreItemsButton}
    onPress={onPress}
    testID={testID}
  />
);
