/*
 * Shows the terms of a transaction beside a checkbox whose state the parent holds. A press reports
 * the opposite of isChecked through onChange, and the tick changes only when the parent passes the
 * new value back. The service's HTML loses its links first, and what remains decides the layout.
 * Remaining text stands beside the box itself; otherwise the app's default disclaimer appears
 * above, with a default confirmation sentence beside the box.
 */
import { Image, StyleSheet, View } from 'react-native';

import { getCompanyName } from '../../../core/brand/brandIdentity';
import { strings } from '../../../core/i18n/strings';
import { formatString } from '../../../core/values/formatString';
import type { Maybe } from '../../../core/values/valueTests';
import checkedBox from '../../../images/checkbox/ic_check_box.png';
import emptyBox from '../../../images/checkbox/ic_check_box_outline_blank.png';
import { TouchableWithoutFeedback } from '../../../ui/buttons/touchables';
import { BrandedHTMLView } from '../../../ui/html/BrandedHTMLView';
import { Colors } from '../../../ui/theme/colors';
import { tID } from '../../../ui/theme/testIds';
import { withoutLinks } from './disclaimerText';

/**
 * The minimum height keeps the agreement easy to tap even when its sentence takes a single line.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: Colors.contentBackground, gap: 16, padding: 16 },
  agreement: { flexDirection: 'row', minHeight: 44 },
  box: { marginRight: 12, paddingTop: 2 },
  boxImage: { height: 24, tintColor: Colors.lightBackgroundInteractiveColor, width: 24 },
  sentence: { flex: 1 },
});

type TxDisclaimerComponentProps = {
  readonly txDisclaimerHtml: Maybe<string>;
  readonly isChecked: boolean;
  readonly onChange: (isChecked: boolean) => void;
};

/** The terms of the transaction; a tap anywhere on the sentence agrees. */
export const TxDisclaimerComponent = ({
  txDisclaimerHtml,
  isChecked,
  onChange,
}: TxDisclaimerComponentProps) => {
  // Empty for missing HTML and also for HTML that held nothing but links, so a disclaimer made of
  // one link on a single line falls back to the default texts just as null does.
  const disclaimer = withoutLinks(txDisclaimerHtml);
  // Puts the company name into the app's own texts. The service's disclaimer does not pass through
  // here, so nothing in it is taken for a placeholder.
  const fill = (text: string) => formatString(text, getCompanyName());
  return (
    <View style={styles.page} testID={tID('disclaimerPage')}>
      {!disclaimer && (
        <View testID={tID('disclaimerText')}>
          <BrandedHTMLView html={fill(strings.txWorkflow_disclaimer_defaultDisclaimer)} />
        </View>
      )}
      <TouchableWithoutFeedback
        accessibilityRole="checkbox"
        accessibilityState={{ checked: isChecked }}
        onPress={() => onChange(!isChecked)}
        testID={tID('renderingContainer')}
      >
        <View style={styles.agreement}>
          <View style={styles.box} testID={tID('agreementCheckbox')}>
            <Image
              source={isChecked ? checkedBox : emptyBox}
              style={styles.boxImage}
              testID={tID('disclaimerCheckbox')}
            />
          </View>
          <View style={styles.sentence} testID={tID('disclaimerText')}>
            <BrandedHTMLView
              html={disclaimer || fill(strings.txWorkflow_disclaimer_defaultConfirmationMessage)}
            />
          </View>
        </View>
      </TouchableWithoutFeedback>
    </View>
  );
};
