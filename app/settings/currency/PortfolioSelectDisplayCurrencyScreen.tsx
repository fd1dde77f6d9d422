import { strings } from '../../core/i18n/strings';
import { selectPtp } from '../../core/session/ptpSlice';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { selectDisplayCurrency } from '../../portfolio/portfolioSlice';
import { Alert } from '../../ui/messages/Alert';
import { changePortfolioCurrency } from './changePortfolioCurrency';
import { SelectCurrencyScreen } from './SelectCurrencyScreen';

export const PortfolioSelectDisplayCurrencyScreen = () => {
  const dispatch = useAppDispatch();
  const { employeePK } = useAppSelector(selectPtp);
  const displayCurrency = useAppSelector(selectDisplayCurrency);

  const change = async (currencyCode: string | undefined) => {
    try {
      await dispatch(changePortfolioCurrency(employeePK, currencyCode));
    } catch (failure) {
      Alert.alert(strings.general_error, strings.error_generic);
      throw failure;
    }
  };

  return (
    <SelectCurrencyScreen
      headerMessage=""
      initialSelectedCurrency={displayCurrency ?? undefined}
      onChange={change}
      showUnconvertedOption
    />
  );
};
