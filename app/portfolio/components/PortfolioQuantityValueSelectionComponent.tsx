import { View } from 'react-native';

import { strings } from '../../core/i18n/strings';
import { OvSegmentedControl } from '../../ui/choices/OvSegmentedControl';
import { bandStyle } from './bandStyle';
import type { DisplayType } from '../displayType';
import type { PtpSummaryConfigType } from '../portfolioRecords';

type PortfolioQuantityValueSelectionComponentProps = {
  readonly ptpSummaryConfigType: PtpSummaryConfigType | undefined;
  /** Held by the view, which draws its amounts by it; `getInitialDisplayType` gives the first. */
  readonly displayType: DisplayType;
  readonly onChange: (displayType: DisplayType) => void;
};

/** The switch between quantities and values, for participants who are shown both. */
export const PortfolioQuantityValueSelectionComponent = ({
  ptpSummaryConfigType,
  displayType,
  onChange,
}: PortfolioQuantityValueSelectionComponentProps) => {
  if (ptpSummaryConfigType === 'VALUE_ONLY' || ptpSummaryConfigType === 'QUANTITY_ONLY') {
    return null;
  }
  const labels = {
    QUANTITY: strings.portfolio_summaryType_quantity.toUpperCase(),
    VALUE: strings.portfolio_summaryType_value.toUpperCase(),
  };
  const choices: readonly DisplayType[] =
    ptpSummaryConfigType === 'QUANTITY_VALUE' ? ['QUANTITY', 'VALUE'] : ['VALUE', 'QUANTITY'];

  return (
    <View style={bandStyle}>
      <OvSegmentedControl
        onChange={index => onChange(choices[index] ?? displayType)}
        selectedIndex={choices.indexOf(displayType)}
        values={choices.map(choice => labels[choice])}
      />
    </View>
  );
};
