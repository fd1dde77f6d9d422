/*
 * Draws one settings entry as a touchable row with a label, an optional value and a disclosure
 * indicator.
 */
import { OvKeyValueRow } from '../ui/components/OvKeyValueRow';
import { OvTouchFeedback } from '../ui/components/OvTouchFeedback';
import { tID } from '../ui/theme/testIds';

interface SettingsRowProps {
  readonly label: string;
  readonly value?: string;
  /**
   * Goes through `tID` only if given; otherwise the row has no test ID.
   */
  readonly testID?: string;
  readonly onPress: () => void;
}

export const SettingsRow = ({ label, value, testID, onPress }: SettingsRowProps) => (
  <OvTouchFeedback onPress={onPress} testID={testID && tID(testID)}>
    <OvKeyValueRow disclosureIndicator="visible" leftText={label} rightText={value} />
  </OvTouchFeedback>
);
