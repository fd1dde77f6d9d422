/*
 * Shows the exercise for a last look before it is sent. Two sources are combined: the request
 * built by getIsotCreateApiVal tells what is sent, and the payload of rpcVerify tells the amounts
 * expected from it. The method then decides which sections appear, some by methodStyle and some by
 * the exact method. The grants at the end are the offered ones that have a quantity in the
 * request, so the list follows what is sent rather than what was selected.
 */
import { View } from 'react-native';

import { strings } from '../../../core/i18n/strings';
import { formatJsonMoneyAsPerShareAmount } from '../../../core/values/formatNumbers';
import { isJsonNumberPositive, isJsonNumberZero } from '../../../core/values/money';
import { OvKeyValueHeaderRow } from '../../../ui/rows/OvKeyValueHeaderRow';
import { OvKeyValueRow } from '../../../ui/rows/OvKeyValueRow';
import { tID } from '../../../ui/theme/testIds';
import { TxBreakdownComponent } from '../../breakdown/TxBreakdownComponent';
import { TxEstimatedTotalNetProceedsComponent } from '../../breakdown/TxEstimatedTotalNetProceedsComponent';
import { TxSummaryComponent } from '../../breakdown/TxSummaryComponent';
import { TxDeliveryInstructionsVerifySummaryComponent } from '../../delivery/pages/TxDeliveryInstructionsVerifySummaryComponent';
import { TxStyles } from '../../framework/TxStyles';
import { findDictionaryValue } from '../../grant-description/findDictionaryValue';
import { formatGoodTillDate, type OrderAttributes } from '../../orders/orderAttributes';
import { OrderVerifyComponent } from '../../orders/OrderVerifyComponent';
import { getVerifyInfoRows } from '../exerciseInfoRows';
import { getOrderQuantity, shouldPromptForSellToCoverOrderQuantity } from '../exerciseOrder';
import { getMethodOption } from '../exerciseQuantities';
import { getOfferedGrants, type IsotCreateRawData } from '../isotCreateRawData';
import { getIsotCreateApiVal, getNeededDeliveryMethodFields } from '../isotCreateRules';
import { IsotCreateGrantList } from './IsotCreateGrantList';
import { VolatilityWarning } from './VolatilityWarning';

/** The methods that pay something out. */
const PAYING_METHODS: readonly string[] = [
  'CASHLESS_SALE',
  'NW_GP_CASHLESS_SALE',
  'NW_GPT_CASHLESS_SALE',
  'NW_T_CASHLESS_SALE',
  'SS_GP_CASHLESS_SALE',
  'SS_GPT_CASHLESS_SALE',
  'SS_T_CASHLESS_SALE',
  'CASH_SETTLED_SAR',
  'SAYE_SELL_ALL',
];

/**
 * A market order without a limit price yields just the row with the pricing method. An order of
 * another type adds the heading, and a limit price adds two rows, the price and its last day,
 * which appear or stay away together.
 */
type CashSettledSarPricingProps = {
  readonly orderAttributes: OrderAttributes;
  /**
   * The description of how the market price is taken, from the offer. It is an empty string when
   * the offer has none, so the row keeps its place.
   */
  readonly priceName: string;
};

/** At which price rights are settled. */
const CashSettledSarPricing = ({
  orderAttributes: { orderSubType, limitPrice, goodTillDate },
  priceName,
}: CashSettledSarPricingProps) => (
  <>
    {orderSubType !== 'MARKET' && (
      <OvKeyValueHeaderRow
        headerText={strings.isotCreate_cashSarThresholdPricing_heading}
        testID={tID('cashSar_header')}
      />
    )}
    <OvKeyValueRow
      leftText={strings.isotCreate_pricingMethod}
      rightText={priceName}
      testID={tID('cashSarPricing')}
    />
    {limitPrice && (
      <OvKeyValueRow
        leftText={strings.isotCreate_cashSarThresholdPricing_thresholdPrice}
        rightText={formatJsonMoneyAsPerShareAmount(limitPrice)}
        testID={tID('cashSettledSarThreshold_limitPrice')}
      />
    )}
    {limitPrice && (
      <OvKeyValueRow
        leftText={strings.isotCreate_cashSarThresholdPricing_thresholdGoodTillDate}
        rightText={formatGoodTillDate(orderSubType, goodTillDate)}
        testID={tID('cashSettledSarThreshold_goodTillDate')}
      />
    )}
  </>
);

/** The exercise as it will be sent, with what the service expects it to bring. */
export const IsotCreateVerifyComponent = ({ rawData }: { readonly rawData: IsotCreateRawData }) => {
  // Everything on the page waits for this answer, even the parts that could be drawn from the
  // request alone, so the user does not see an exercise without its amounts.
  const verifyData = rawData.rpcVerify.payload;
  if (!verifyData) {
    return null;
  }
  // Prices, order and delivery below are read from this request and not from the entries in
  // rawData, so that the page agrees with what goes out.
  const sent = getIsotCreateApiVal(rawData);
  const offer = rawData.rpcPostGrantSelectionData.payload ?? {};
  // May be undefined. The proceeds, the method's sentence and the order are then left out, but the
  // delivery section still appears, because it is hidden only for CASH_SETTLED_SAR.
  const option = getMethodOption(rawData);
  const textOf = (key: string) => findDictionaryValue(offer.dictionaryEntries, key);
  // Zero hides the order, as nothing would be sold. The volatility warning asks for more, namely a
  // quantity above zero.
  const orderQuantity = getOrderQuantity(rawData);
  // Sell-to-cover shares the order section with SELL_STYLE but alone can bring the volatility
  // warning. That warning appears here only if the user is not prompted for the order quantity,
  // since the page with that prompt shows it for a market order already.
  const isSellToCover = option?.methodStyle === 'SELL_TO_COVER_STYLE';
  // Undefined for a grant that is not in the request, and the filter below drops such a grant.
  // With grants 1 and 2 on offer and only 1 sent with a quantity of 10, one row block appears. The
  // empty string passed to getVerifyInfoRows satisfies the type, as the filter has already removed
  // grants without a quantity.
  const quantityOf = (key: string) =>
    sent.employeeGrants.find(({ employeeGrantPK }) => employeeGrantPK === key)?.quantity;

  // The cash settled case is tested in two ways: the pricing block looks at methodStyle, while the
  // delivery section looks at the method itself. CASH_SETTLED_SAR is also among the paying
  // methods, so it shows net proceeds without delivery instructions. For the grant price, only a
  // true value names the adjusted one; false and null both name the original.
  return (
    <View>
      {option && PAYING_METHODS.includes(option.method) && (
        <TxEstimatedTotalNetProceedsComponent totalNetProceeds={verifyData.totalNetProceeds} />
      )}
      {option && <OvKeyValueRow leftText={option.sentenceLabel ?? ''} testID={tID('methodText')} />}
      {offer.adjustedGrantPriceAllowed && (
        <OvKeyValueRow
          leftText={textOf('EXERCISE_GRANT_PRICE_SELECTION')}
          rightText={textOf(
            sent.useAdjustedGrantPrice
              ? 'EXERCISE_GRANT_PRICE_SELECTION_ADJUSTED'
              : 'EXERCISE_GRANT_PRICE_SELECTION_ORIGINAL',
          )}
          testID={tID('useAdjustedGrantPrice')}
        />
      )}
      {option?.methodStyle === 'CASH_SETTLED_SAR_STYLE' && sent.orderAttributes && (
        <CashSettledSarPricing
          orderAttributes={sent.orderAttributes}
          priceName={offer.cashSarMarketPriceCaptureDescription ?? ''}
        />
      )}
      <TxSummaryComponent showFillAmounts showSummarySold summary={verifyData.summary} />
      {(isSellToCover || option?.methodStyle === 'SELL_STYLE') &&
        !isJsonNumberZero(orderQuantity) && (
          <OrderVerifyComponent
            orderAttributes={sent.orderAttributes}
            orderQuantity={orderQuantity}
          />
        )}
      {isSellToCover &&
        !shouldPromptForSellToCoverOrderQuantity(rawData) &&
        sent.orderAttributes?.orderSubType === 'MARKET' &&
        isJsonNumberPositive(orderQuantity) && <VolatilityWarning />}
      <TxBreakdownComponent txBreakdown={verifyData.estimatedBreakdown} />
      {option?.method !== 'CASH_SETTLED_SAR' && (
        <TxDeliveryInstructionsVerifySummaryComponent
          deliveryInstructions={sent.deliveryInstructions}
          neededDeliveryMethodFields={getNeededDeliveryMethodFields(rawData)}
          selectionData={rawData.rpcDeliveryInstructionsSelectionData.payload}
        />
      )}
      <OvKeyValueHeaderRow
        headerText={
          offer.saye ? strings.sayeContract_label_contract : strings.general_selectedGrants
        }
        testID={tID('selectedGrantsHeader')}
      />
      <View style={TxStyles.verifySelectedItemsBlock}>
        <IsotCreateGrantList
          grants={getOfferedGrants(rawData).filter(({ employeeGrantPK }) =>
            quantityOf(employeeGrantPK),
          )}
          infoRowsOf={grant =>
            getVerifyInfoRows(
              grant,
              sent.useAdjustedGrantPrice,
              quantityOf(grant.employeeGrantPK) ?? '',
            )
          }
        />
      </View>
    </View>
  );
};
