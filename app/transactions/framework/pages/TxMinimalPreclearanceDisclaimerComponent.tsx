/*
 * Shows the disclaimer as the label of a checkbox and reports each toggle to the parent. It also
 * reports false on mounting, which withdraws an agreement that the parent still holds.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';

import type { Maybe } from '../../../core/values/valueTests';
import { Checkbox } from '../../../ui/inputs/Checkbox';
import { Colors } from '../../../ui/theme/colors';

const styles = StyleSheet.create({
  box: { backgroundColor: Colors.contentBackground, padding: 16 },
});

type TxMinimalPreclearanceDisclaimerComponentProps = {
  readonly txDisclaimerHtml: Maybe<string>;
  readonly onChange: (isChecked: boolean) => void;
};

/** Has to be ticked again each time that it is shown. */
export const TxMinimalPreclearanceDisclaimerComponent = ({
  txDisclaimerHtml,
  onChange,
}: TxMinimalPreclearanceDisclaimerComponentProps) => {
  // An effect event calls the latest onChange without being a dependency. If the effect depended
  // on onChange, a new function from the parent would withdraw an agreement just given.
  const untick = useEffectEvent(() => onChange(false));
  useEffect(() => untick(), []);

  return (
    <Checkbox
      isHTML
      label={txDisclaimerHtml ?? ''}
      onToggle={onChange}
      outerStyle={styles.box}
      testID="minimalPreclearanceDisclaimerHtml"
    />
  );
};
