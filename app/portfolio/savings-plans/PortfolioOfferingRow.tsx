import { strings } from '../../core/i18n/strings';
import { OvDisclosureRow } from '../../ui/rows/OvDisclosureRow';

/** Leads to a plan that was joined as a whole, not for a period. */
export const PortfolioOfferingRow = ({ onPress }: { readonly onPress: () => void }) => (
  <OvDisclosureRow
    leftText={strings.portfolio_espp_us423_savingsLevel_row_description}
    onPress={onPress}
  />
);
