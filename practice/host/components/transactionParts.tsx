/*
 * Shows the parts from which transaction pages are put together: totals, summaries, a breakdown, a
 * grant description and the references to accounts. Every exhibit hands a component a literal in
 * the shape it expects from the service, so no request and no state are involved. The amounts go
 * through one helper, and two of the account references share one address. Nothing here computes a
 * total, so figures that belong together have to be kept in agreement by hand.
 */
import { View } from 'react-native';

import { TxBreakdownComponent } from '../../../app/transactions/breakdown/TxBreakdownComponent';
import { TxEstimatedTotalNetProceedsComponent } from '../../../app/transactions/breakdown/TxEstimatedTotalNetProceedsComponent';
import { TxSummaryComponent } from '../../../app/transactions/breakdown/TxSummaryComponent';
import { TxStyles } from '../../../app/transactions/framework/TxStyles';
import { SotGrantDescriptionComponent } from '../../../app/transactions/grant-description/SotGrantDescriptionComponent';
import { BankReferenceViewComponent } from '../../../app/transactions/references/BankReferenceViewComponent';
import { BrokerageReferenceViewComponent } from '../../../app/transactions/references/BrokerageReferenceViewComponent';
import { SrnReferenceViewComponent } from '../../../app/transactions/references/SrnReferenceViewComponent';
import type { ExhibitGroup } from './exhibits';

/**
 * The amount stays a string, so it reaches the component exactly as written: 12345.6 has one
 * decimal, 37.50 keeps its trailing zero and 83.2154 has four places. Turning it into a number
 * here would lose such differences, which the exhibits use to show how amounts of uneven precision
 * are displayed.
 */
const usd = (amount: string) => ({ amount, currency: 'USD' });

/**
 * Used by both the brokerage and the shareholder exhibit, so an edit changes both. The province
 * carries its country as a prefix, while the country field holds the bare code.
 */
const address = {
  addressLine1: '12 Mill Lane',
  city: 'Guelph',
  province: 'CA_ON',
  postalCode: 'N1H 2T1',
  country: 'CA',
};

/**
 * The two summaries pass the same flags and differ in whether the data holds fillAmounts or
 * summarySold. The sold amounts add up to 10,000.00 and their ratios to 1. In the breakdown, 120 ×
 * 83.2154 is 9,985.848, written as 9985.85, and the fraction is 0.25 × 83.2 = 20.8. The tax row
 * carries an amountDue apart from its value, which goes with showAmountDue. In the grant,
 * isEstimatedGainEqualToZero has to match the $0.00 in the estimatedGain row, and the last row has
 * no label. The bank account fills both sections, each with its own bankReferenceType and fields.
 */
export const transactionParts: ExhibitGroup = {
  title: 'Transactions',
  exhibits: [
    {
      title: 'Estimated total',
      element: <TxEstimatedTotalNetProceedsComponent totalNetProceeds={usd('12345.6')} />,
    },
    {
      title: 'Summary of shares',
      element: (
        <TxSummaryComponent
          showFillAmounts
          showSummarySold
          summary={{
            fillAmounts: [
              { fillType: 'SOLD', quantity: '120' },
              { fillType: 'HELD', quantity: '80' },
            ],
          }}
        />
      ),
    },
    {
      title: 'Summary of proceeds',
      element: (
        <TxSummaryComponent
          showFillAmounts
          showSummarySold
          summary={{
            summarySold: {
              netProceeds: usd('5512.20'),
              netProceedsRatio: 0.55,
              companyProceeds: usd('2000'),
              companyProceedsRatio: 0.2,
              taxes: usd('2450.30'),
              taxesRatio: 0.245,
              fees: usd('37.50'),
              feesRatio: 0.005,
            },
          }}
        />
      ),
    },
    {
      title: 'Breakdown',
      element: (
        <TxBreakdownComponent
          txBreakdown={{
            showAmountDue: true,
            blocks: [
              {
                headerText: 'Proceeds',
                rows: [
                  { rowType: 'DATA', labelText: 'Shares sold', valueNumberFP: '120' },
                  {
                    rowType: 'DATA',
                    labelText: 'Average price',
                    labelTextSuffix: '(USD)',
                    operatorText: '×',
                    valueMoney: usd('83.2154'),
                    valueMoneyIsPerUnitAmount: true,
                  },
                  { rowType: 'LINE' },
                  {
                    rowType: 'DATA',
                    labelText: 'Gross proceeds',
                    valueMoney: usd('9985.85'),
                    strongStyle: true,
                  },
                  {
                    rowType: 'DATA',
                    labelText: 'Income tax withheld at the rate of the country of residence',
                    operatorText: '−',
                    valueMoney: usd('2450.3'),
                    amountDue: usd('2500'),
                  },
                  {
                    rowType: 'DATA',
                    labelText: 'Fraction of a share',
                    detailedBreakdown: {
                      totalValue: usd('20.8'),
                      fractionalShare: '0.25',
                      fmv: usd('83.2'),
                    },
                  },
                ],
              },
            ],
            footnotes: [
              { text: 'Amounts are rounded to the cent.' },
              { symbol: '(1)', text: 'Not yet settled.', strongStyle: true },
            ],
          }}
        />
      ),
    },
    {
      title: 'Grant description',
      element: (
        <View style={TxStyles.backgroundedItemsBlock}>
          <SotGrantDescriptionComponent
            headerDate="2024-03-01"
            headerName="Employee share options of 2024, second part"
            infoRows={[
              { label: 'Available for exercise', value: '1,250' },
              { label: 'Estimated gain', value: '$0.00', rowType: 'estimatedGain' },
              {
                label: 'A label that is far longer than the line has room for it',
                value: 'Feb 28, 2034',
              },
              { value: 'Quantity is prorated', warningHighlight: true },
            ]}
            isEstimatedGainEqualToZero
          />
        </View>
      ),
    },
    {
      title: 'Bank account',
      element: (
        <BankReferenceViewComponent
          bankReferenceApiVal={{
            accountHolderName: 'Anna Lindqvist',
            subAccountHolderName: 'Lindqvist Savings',
            subAccountHolderNumber: '4477129',
            mainSection: {
              bankReferenceType: 'US',
              bankName: 'First Harbour Bank',
              branchAddress: '4 Quay Street, Portland',
              domiciledCountry: 'US',
              accountCurrency: 'USD',
              accountNumber: '0012345678',
              usBankAbaNumber: '021000021',
            },
            ibSection: {
              bankReferenceType: 'EUR',
              domiciledCountry: 'DE',
              swiftBicNumber: 'HARBDEFF',
              intlBankIbanNumber: 'DE89370400440532013000',
            },
          }}
          deliveryMethodLabel="Direct deposit"
        />
      ),
    },
    {
      title: 'Brokerage account',
      element: (
        <BrokerageReferenceViewComponent
          brokerageReferenceApiVal={{
            brokerageName: 'Northgate Securities',
            clearingCode: '0226',
            clearingCodeType: 'DTC',
            accountNumber: '55-201-9',
            accountCurrency: 'USD',
            contactName: 'Client desk',
            phoneNumber: '+1 555 010 2000',
            address,
          }}
        />
      ),
    },
    {
      title: 'Shareholder reference',
      element: (
        <SrnReferenceViewComponent
          srnReference={{ registeredName: 'Anna Lindqvist', accountNumber: 'I0012345678', address }}
        />
      ),
    },
  ],
};
