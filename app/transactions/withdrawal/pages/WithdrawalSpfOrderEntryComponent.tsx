/*
 * Draws the page on which the order for one fund is filled in: a warning about the state of the
 * exchange, a heading with the quantity, fund and plan, and the order form itself. Everything
 * shown comes from the chosen fund, and edits go back through setOrder. The quantity is only
 * displayed here, so it has to be settled before this page is reached.
 */
import { View } from 'react-native';

import { strings } from '../../../core/i18n/strings';
import { formatExactNumber } from '../../../core/values/formatNumbers';
import { formatStringWithStyle } from '../../../ui/theme/styledTemplates';
import { errorAtField } from '../../framework/pageErrors';
import { TxPageHeader } from '../../framework/pages/TxPageHeader';
import { TxStyles } from '../../framework/TxStyles';
import { OrderEntryComponent } from '../../orders/OrderEntryComponent';
import { getOrderErrors } from '../../orders/orderErrors';
import { ExchangeStateWarningComponent } from '../../quotes/ExchangeStateWarningComponent';
import { totalQuantity } from '../withdrawalQuantities';
import { getFundName } from '../withdrawalTexts';
import type { FundPageProps } from './FundPageProps';

/** Asks how the shares of one fund are to be sold on the exchange. */
export const WithdrawalSpfOrderEntryComponent = ({
  chosen,
  errors,
  checkPage,
  setOrder,
}: FundPageProps) => {
  const { plan, simpleFundInfo, quantityRawData, orderRawData, orderSubTypes, orderLimits } =
    chosen;
  // The order errors are worked out afresh from what is entered, but only those whose type the
  // page already reports are handed to the form. A field therefore stays unmarked until the page
  // has an error for it, and loses its mark once either side no longer has one.
  return (
    <View>
      <ExchangeStateWarningComponent
        allowedOrderSubTypes={orderSubTypes}
        simpleFundInfo={simpleFundInfo}
      />
      <TxPageHeader testID="transactionHeadSummary">
        {formatStringWithStyle(
          TxStyles.headerTextEmphasis,
          strings.order_headerAmountWithPlan,
          formatExactNumber(totalQuantity(quantityRawData)),
          getFundName(simpleFundInfo),
          plan.savingsPlanName,
        )}
        {`\n\n${strings.order_headerOrderType}`}
      </TxPageHeader>
      <OrderEntryComponent
        allowedOrderSubTypes={orderSubTypes}
        handleInlineErrorsValidation={checkPage}
        inlineErrors={getOrderErrors(orderRawData, orderLimits).filter(({ errorType }) =>
          errorAtField(errors, errorType),
        )}
        limitOrderSelectionData={orderLimits}
        onChange={setOrder}
        orderRawData={orderRawData}
        showQuote
        simpleFundInfo={simpleFundInfo}
      />
    </View>
  );
};
