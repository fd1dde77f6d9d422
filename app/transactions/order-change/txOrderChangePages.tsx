import { strings } from '../../core/i18n/strings';
import { OvFullWidthButton } from '../../ui/buttons/OvFullWidthButton';
import { ListRowSeparator } from '../../ui/rows/ListRowSeparator';
import { BulletedMessages } from '../../ui/messages/BulletedMessages';
import { TxCompleteComponent } from '../framework/pages/TxCompleteComponent';
import type { PagesOf } from '../framework/WorkflowPage';
import { OrderEntryComponent } from '../orders/OrderEntryComponent';
import {
  getOrderChangeRequestApiVal,
  getOrderCurrency,
  type TxOrderChangeRecord,
} from './orderChangeRules';
import { getOrderChangeRows } from './orderChangeRows';
import { ContactBlock } from './pages/ContactBlock';
import { OrderChangePage } from './pages/OrderChangePage';
import { OrderChangeTable } from './pages/OrderChangeTable';
import { txOrderChangeSlice } from './txOrderChangeSlice';

const { set } = txOrderChangeSlice;

/** Pages about the open order come after the answer that tells it. */
const offerOf = ({ rpcOrderChangeSelectionData: { payload } }: TxOrderChangeRecord) => {
  if (!payload) {
    throw new Error('Should have order change selection data');
  }
  return payload;
};

export const txOrderChangePages: PagesOf<typeof txOrderChangeSlice> = {
  STEP_ORDER_CHANGE_TYPE_CHOOSE: ({
    rawData: { txListItem },
    change,
    handleNext,
    exitWorkflow,
  }) => {
    const choices = [
      ['CHANGE_ORDER', strings.txChange_label_changeOrder],
      ['CANCEL_ORDER', strings.txChange_label_cancelOrder],
    ] as const;
    return (
      <OrderChangePage
        buttons={choices
          .filter(([type]) => txListItem.changeTypesAllowed?.includes(type))
          .map(([type, label]) => (
            <OvFullWidthButton
              key={type}
              label={label}
              onPress={() => {
                change(set('SET_CHANGE_TYPE', type));
                handleNext();
              }}
            />
          ))}
        goBack={exitWorkflow}
        header={strings.txChange_chooseType_heading}
        txListItem={txListItem}
      >
        <BulletedMessages
          messages={[
            strings.txChange_chooseType_orderWarning1,
            strings.txChange_chooseType_orderWarning2,
          ]}
        />
      </OrderChangePage>
    );
  },
  STEP_ORDER_CHANGE_PARAMS: ({ rawData, change, handleNext, handleBack }) => {
    const { txListItem, changeOrderData } = rawData;
    const offer = offerOf(rawData);
    return (
      <OrderChangePage
        buttons={<OvFullWidthButton label={strings.button_continue} onPress={handleNext} />}
        goBack={handleBack}
        header={strings.txChange_changeOrder_header}
        txListItem={txListItem}
      >
        {changeOrderData && (
          <OrderEntryComponent
            allowedOrderSubTypes={offer.allowedOrderSubTypes}
            limitOrderSelectionData={offer.limitOrderSelectionData}
            maxOrderQuantity={offer.existingOrderQuantity}
            onChange={order => change(set('SET_CHANGE_ORDER_DATA', order))}
            orderRawData={changeOrderData}
            showOrderQuantity={!!offer.quantityChangeable}
            showOrderTypeAsPicker
            showQuote={!!offer.fmvDisplayed}
            simpleFundInfo={{
              ...offer.simpleFundInfo,
              currency: getOrderCurrency(txListItem, offer),
            }}
          />
        )}
      </OrderChangePage>
    );
  },
  STEP_ORDER_CHANGE_VERIFY: ({ rawData, change, handleNext, handleBack }) => {
    const { existingOrderQuantity, existingOrderAttributes } = offerOf(rawData);
    return (
      <OrderChangePage
        buttons={
          <OvFullWidthButton
            label={strings.txChange_changeOrder_confirmButton}
            onPress={handleNext}
          />
        }
        goBack={handleBack}
        header={strings.txChange_changeOrder_verifyHeader}
        txListItem={rawData.txListItem}
      >
        <OrderChangeTable
          rows={getOrderChangeRows(
            { orderQuantity: existingOrderQuantity, orderAttributes: existingOrderAttributes },
            getOrderChangeRequestApiVal(rawData),
          )}
        />
        <ListRowSeparator />
        <ContactBlock
          onChange={phoneNumber => change(set('SET_PHONE_NUMBER', phoneNumber))}
          phoneNumber={rawData.phoneNumber}
        />
      </OrderChangePage>
    );
  },
  STEP_ORDER_CANCEL_VERIFY: ({ rawData, change, handleNext, handleBack }) => (
    <OrderChangePage
      buttons={
        <OvFullWidthButton
          label={strings.txChange_cancelOrder_confirmButton}
          onPress={handleNext}
        />
      }
      goBack={handleBack}
      header={strings.txChange_cancelOrder_verifyHeader}
      txListItem={rawData.txListItem}
    >
      <ContactBlock
        onChange={phoneNumber => change(set('SET_PHONE_NUMBER', phoneNumber))}
        phoneNumber={rawData.phoneNumber}
      />
    </OrderChangePage>
  ),
  STEP_COMPLETE: ({ rawData: { changeType }, exitWorkflow }) => {
    const [header, message] =
      changeType === 'CANCEL_ORDER'
        ? [
            strings.txChange_completeHeader_cancelOrder,
            strings.txChange_completeMessage_cancelOrder,
          ]
        : [
            strings.txChange_completeHeader_changeOrder,
            strings.txChange_completeMessage_changeOrder,
          ];
    return (
      <TxCompleteComponent
        completionHtml={`${message}<br><br>${strings.txChange_completeMessage_requestNotGuaranteed}`}
        exitWorkflow={exitWorkflow}
        header={header}
      />
    );
  },
};
