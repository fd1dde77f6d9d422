import { strings } from '../../core/i18n/strings';
import { OvKeyValueRow } from '../../ui/components/OvKeyValueRow';
import { OvTouchFeedback } from '../../ui/components/OvTouchFeedback';

/** Leads to a plan that was joined as a whole, not for a period. */
export const PortfolioOfferingRow = ({ onPress }: { readonly onPress: () => void }) => (
  <OvTouchFeedback onPress={onPress}>
    <OvKeyValueRow
      disclosureIndicator="visible"
      leftText={strings.portfolio_espp_us423_savingsLevel_row_description}
    />
  </OvTouchFeedback>
);
