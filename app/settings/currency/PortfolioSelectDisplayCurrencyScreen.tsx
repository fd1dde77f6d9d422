import { selectPtp } from '../../core/session/ptpSlice';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { selectDisplayCurrency } from '../../portfolio/portfolioSlice';
import { choosePortfolioCurrency } from './changePortfolioCurrency';
import { SelectCurrencyScreen } from './SelectCurrencyScreen';

export const PortfolioSelectDisplayCurrencyScreen = () => {
  const dispatch = useAppDispatch();
  const { employeePK } = useAppSelector(selectPtp);
  const displayCurrency = useAppSelector(selectDisplayCurrency);

  return (
    <SelectCurrencyScreen
      headerMessage=""
      initialSelectedCurrency={displayCurrency ?? undefined}
      onChange={currencyCode => dispatch(choosePortfolioCurrency(employeePK, currencyCode))}
      showUnconvertedOption
    />
  );
};
