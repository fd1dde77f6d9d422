/*
 * Shows the delivery details of a transaction, all of which arrive as a navigation prop, so
 * nothing is loaded and there is no refresh control. The screen goes through the record from top
 * to bottom: the method first, then the references, address, messages and dates that are there.
 * Plain texts and rows go through a local section that hides itself when empty, while the broker,
 * bank and SRN references have components of their own, guarded by a presence test.
 */
import { StyleSheet, Text, View } from 'react-native';

import { strings } from '../../../core/i18n/strings';
import { getPassedNavigationProps, type ScreenProps } from '../../../core/navigation/navigation';
import type { SCREEN_TX_HISTORY_DETAIL_DELIVERY_INSTRUCTIONS } from '../../../core/navigation/routeNames';
import { formatAddress } from '../../../core/values/formatAddress';
import { formatJsonLocalDate } from '../../../core/values/formatDates';
import { isObjectPresent } from '../../../core/values/valueTests';
import { bandStyle } from '../../../portfolio/components/bandStyle';
import { OvKeyValueHeaderRow } from '../../../ui/rows/OvKeyValueHeaderRow';
import { Colors } from '../../../ui/theme/colors';
import { FontMetrics, ovText } from '../../../ui/theme/typography';
import { BankReferenceViewComponent } from '../../references/BankReferenceViewComponent';
import { BrokerageReferenceViewComponent } from '../../references/BrokerageReferenceViewComponent';
import { SrnReferenceViewComponent } from '../../references/SrnReferenceViewComponent';
import { deliveryRows, drsRows } from './deliveryRows';
import type { DeliveryInstructionsDisplay } from './detailRecords';
import { type DetailRow, DetailRows } from './DetailRows';
import { DetailScrollView } from './DetailScrollView';

const styles = StyleSheet.create({
  band: bandStyle,
  text: { ...ovText(FontMetrics.optionsCellFontSize, Colors.bodyTextVeryDark), lineHeight: 22 },
});

/**
 * Adds this route's props to the shared `RouteProps` interface by declaration merging, which is
 * what types the result of `getPassedNavigationProps` below. Whoever pushes this screen has to
 * pass the same shape.
 */
declare module '../../../core/navigation/routeProps' {
  interface RouteProps {
    [SCREEN_TX_HISTORY_DETAIL_DELIVERY_INSTRUCTIONS]: {
      readonly deliveryInstructionsDisplay: DeliveryInstructionsDisplay;
    };
  }
}

/**
 * Draws its band even without a text. `Section` therefore tests the text first, whereas the
 * delivery method at the top of the page is drawn unconditionally.
 */
const TextBand = ({ text }: { readonly text: string | undefined }) => (
  <View style={styles.band}>
    <Text style={styles.text}>{text}</Text>
  </View>
);

type SectionProps = {
  readonly heading: string;
  /**
   * Enough by itself to make the section appear, without any rows.
   */
  readonly text?: string;
  /**
   * Defaults to an empty list, so that a section with only a text can leave it out and the length
   * test still works.
   */
  readonly rows?: readonly DetailRow[];
};

/** Shown only with something in it. */
const Section = ({ heading, text, rows = [] }: SectionProps) =>
  text || rows.length > 0 ? (
    <>
      <OvKeyValueHeaderRow headerText={heading} />
      {text ? <TextBand text={text} /> : null}
      <DetailRows rows={rows} />
    </>
  ) : null;

/** Where a transaction delivered shares or cash. */
export const TxHistoryDetailDeliveryInstructionsScreen = ({
  route,
}: ScreenProps<typeof SCREEN_TX_HISTORY_DETAIL_DELIVERY_INSTRUCTIONS>) => {
  const { deliveryInstructionsDisplay: delivery } = getPassedNavigationProps(route);
  // Each of these may be missing, so each is tested before its component or row is built.
  const { brokerageReference, bankReference, srnReference, zbBrokerageAccount } = delivery;

  // The account row joins branch and account number without a separator: branch 012 and account
  // 3456 read as 0123456. A missing part adds an empty string, since a template would otherwise
  // print the word undefined. The disbursement date is tested before its section is built, so the
  // formatter is never called without a date.
  return (
    <DetailScrollView>
      <TextBand text={delivery.deliveryMethodLabel} />
      <DetailRows rows={deliveryRows(delivery)} />
      {isObjectPresent(brokerageReference) && (
        <BrokerageReferenceViewComponent brokerageReferenceApiVal={brokerageReference} />
      )}
      <Section heading={strings.address_deliveryAddress} text={formatAddress(delivery.address)} />
      <Section
        heading={strings.deliveryInstructions_currencyControl}
        text={delivery.currencyControlMessage}
      />
      {isObjectPresent(bankReference) && (
        <BankReferenceViewComponent bankReferenceApiVal={bankReference} />
      )}
      <Section heading={strings.drsReference_title} rows={drsRows(delivery)} />
      {isObjectPresent(srnReference) && <SrnReferenceViewComponent srnReference={srnReference} />}
      {isObjectPresent(zbBrokerageAccount) && (
        <DetailRows
          rows={[
            {
              label: strings.brokerageReference_accountNumber,
              value: `${zbBrokerageAccount.branchNumber ?? ''}${zbBrokerageAccount.accountNumber ?? ''}`,
            },
          ]}
        />
      )}
      {delivery.disbursementDate ? (
        <Section
          heading={strings.deliveryInstructions_disbursement}
          rows={[
            {
              label: strings.deliveryInstructions_disbursementDate,
              value: formatJsonLocalDate(delivery.disbursementDate),
            },
          ]}
        />
      ) : null}
    </DetailScrollView>
  );
};
