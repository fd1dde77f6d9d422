import type { JsonMoney, JsonNumber } from '../../core/values/money';
import type { SimpleFundInfo } from '../../core/values/simpleFundInfo';
import type { Maybe } from '../../core/values/valueTests';
import type { DictionaryTerm } from '../../enrolment/dictionary';
import type { TxBreakdown, TxSummary } from '../breakdown/breakdownRecords';
import type { OfferedGrant } from '../grant-description/offeredGrant';
import type { OrderSubType } from '../orders/orderAttributes';
import type { LimitOrderSelectionData } from '../orders/orderRawData';
import type { ExchangeOpeningInfo } from '../quotes/quotesApi';

/** A grant of options or rights that can be exercised, now or once another one has been. */
export interface IsotEmployeeGrant extends OfferedGrant {
  readonly employeeGrantPK: string;
  readonly fundPK?: Maybe<string>;
  /** Only grants that share it can be exercised together. */
  readonly multiSelectKey?: Maybe<string>;
  /** The tax-advantaged grant whose vested options have to be exercised before these. */
  readonly restrictedByCsoEeGrantPk?: Maybe<string>;
  readonly pendingQuantity?: Maybe<JsonNumber>;
  readonly availableQuantityVested?: Maybe<JsonNumber>;
  readonly availableQuantityUnvested?: Maybe<JsonNumber>;
  /** Also what has not vested yet can be exercised, if the shares are held. */
  readonly realTimeEarlyExercisable?: Maybe<boolean>;
  /** Rights that are always settled in cash. */
  readonly cashSarPrimary?: Maybe<boolean>;
  readonly cashSarAvailableQuantity?: Maybe<JsonNumber>;
  readonly underwater?: Maybe<boolean>;
  readonly almostUnderwater?: Maybe<boolean>;
  readonly expireCancelDate?: Maybe<string>;
  readonly grantPrice?: Maybe<JsonMoney>;
  readonly adjustedGrantPrice?: Maybe<JsonMoney>;
  readonly awardQualificationType?: Maybe<string>;
  readonly estimatedGain?: Maybe<JsonMoney>;
  readonly estimatedGainUsingAdjustedGrantPrice?: Maybe<JsonMoney>;
  readonly cashSarEstimatedGain?: Maybe<JsonMoney>;
  readonly fmvDisplayedDuringExercise?: Maybe<boolean>;
  readonly dictionaryValueAvailableForExercise?: Maybe<string>;
  readonly dictionaryValueAvailableForExerciseUnvested?: Maybe<string>;
  readonly dictionaryValueEstimatedGain?: Maybe<string>;
  readonly dictionaryValueExpireCancelDate?: Maybe<string>;
  readonly dictionaryValueAdjustedGrantPrice?: Maybe<string>;
}

export interface IsotCreateLaunch {
  readonly employeeGrants?: Maybe<readonly IsotEmployeeGrant[]>;
  readonly simpleFundInfos?: Maybe<readonly SimpleFundInfo[]>;
  readonly minimalPreclearanceDisclaimerHtml?: Maybe<string>;
  readonly transactionDisclaimerTemplatePK?: Maybe<string>;
  readonly transactionDisclaimerHtml?: Maybe<string>;
  readonly companyTransactionPasswordType?: Maybe<string>;
  readonly privateCompany?: Maybe<boolean>;
}

export interface IsotMethod {
  /** "HOLD" and "CASH_SETTLED_SAR" follow rules of their own. */
  readonly method: string;
  /** "SELL_STYLE", "SELL_TO_COVER_STYLE", "CASH_SETTLED_SAR_STYLE"; of any other no shares are sold. */
  readonly methodStyle?: Maybe<string>;
  readonly sentenceLabel?: Maybe<string>;
  readonly paragraphDescriptionHtml?: Maybe<string>;
  readonly directionFormEnabled?: Maybe<boolean>;
  readonly shareDeliveryMethodRequired?: Maybe<boolean>;
  readonly cashDeliveryMethodRequired?: Maybe<boolean>;
  readonly companyExecDeliveryMethodRequired?: Maybe<boolean>;
  readonly askForDonateResidualToCharity?: Maybe<boolean>;
  readonly hasNetWithheldPortion?: Maybe<boolean>;
  readonly hasStockSwapPortion?: Maybe<boolean>;
  readonly quantityForcedToAll?: Maybe<boolean>;
  /** Without one, any quantity can be exercised. */
  readonly quantityStep?: Maybe<JsonNumber>;
}

export interface PostGrantSelectionData {
  readonly methods?: Maybe<readonly IsotMethod[]>;
  readonly saye?: Maybe<boolean>;
  readonly adjustedGrantPriceAllowed?: Maybe<boolean>;
  readonly adjustedGrantPriceForced?: Maybe<boolean>;
  readonly passwordRequired?: Maybe<boolean>;
  readonly fundPK?: Maybe<string>;
  /** A fraction: how far below the market a sale is reckoned with. */
  readonly defaultSellToCoverDiscountFactor?: Maybe<JsonNumber>;
  readonly allowSellToCoverOrderSizeIncrease?: Maybe<boolean>;
  readonly netWithheldStockSettledSarWithheldPricingIsEstimate?: Maybe<boolean>;
  readonly allowCashSarThresholdExercises?: Maybe<boolean>;
  readonly dictionaryEntries?: Maybe<readonly DictionaryTerm[]>;
  /** Names the price at which rights are settled, as in "closing price". */
  readonly cashSarMarketPriceCaptureDescription?: Maybe<string>;
  readonly anyMethodsDisallowedByBlackout?: Maybe<boolean>;
  readonly minimumHoldPercentage?: Maybe<JsonNumber>;
  readonly fmvDisplayedDuringExercise?: Maybe<boolean>;
}

export interface IsotOrderParams {
  readonly allowedOrderSubTypes?: Maybe<readonly OrderSubType[]>;
  readonly limitOrderSelectionData?: Maybe<LimitOrderSelectionData>;
  readonly numSharesSold?: Maybe<JsonNumber>;
  readonly exchangeOpeningInfo?: Maybe<ExchangeOpeningInfo>;
}

export interface SellToCoverStyleQuantityParams {
  readonly baseSellToCoverQuantity?: Maybe<JsonNumber>;
  readonly maxSellToCoverQuantity?: Maybe<JsonNumber>;
}

export interface IsotVerifyData {
  readonly globalWarningMessageHtmls?: Maybe<readonly string[]>;
  readonly totalNetProceeds?: Maybe<JsonMoney>;
  readonly summary?: Maybe<TxSummary>;
  readonly estimatedBreakdown?: Maybe<TxBreakdown>;
}

export interface IsotSubmitResult {
  readonly referenceNumber?: Maybe<string>;
  readonly completionHtml?: Maybe<string>;
}
