/*
 * Lets the participant confirm the name and address held in their tax form before going on. The
 * W-9 and W-8 screens each read their own form from the store and hand the values to a shared
 * page. Confirming dispatches the next step without changing the form; objecting only opens an
 * alert. Nothing can be edited here.
 */
import { Text, View } from 'react-native';

import { strings } from '../../core/i18n/strings';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { formatAddress } from '../../core/values/formatAddress';
import { PrimaryButton, SecondaryButton } from '../../ui/buttons/buttonVariants';
import { Alert } from '../../ui/messages/Alert';
import { nextTaxCertificationStep, type AskingPage } from '../taxCertificationActions';
import { selectTaxForms } from '../taxCertificationSlice';
import type { PermanentAddress } from '../taxForms';
import { TaxPage, taxStyles } from './TaxPage';

/**
 * Extends AskingPage because the shared page needs navigation and route to move on.
 */
interface TaxCertificationAddressScreenProps extends AskingPage {
  readonly fullName: string;
  readonly addressTypeName: string;
  readonly address: PermanentAddress;
}

/**
 * Informs and does no more: the form stays as it is and the participant remains on the page, free
 * to confirm after all.
 */
const tellWhoCanMend = () =>
  Alert.alert(
    strings.tax_certification_address_incorrect_details,
    strings.tax_certification_address_contact,
    [{ text: strings.button_ok, style: 'cancel' }],
    { cancelable: true },
  );

/** Who the participant is and where they live: to be confirmed, since only the employer can change it. */
const TaxCertificationAddressScreen = ({
  fullName,
  addressTypeName,
  address,
  ...page
}: TaxCertificationAddressScreenProps) => {
  // The props not named above, navigation and route, are gathered in page, which is passed on
  // whole to find the next step.
  const dispatch = useAppDispatch();
  // A null or otherwise falsy address is turned into undefined before formatting. If the result is
  // an empty text, the address and its label are left out together, while the name and both
  // buttons stay.
  const addressText = formatAddress(address || undefined);

  return (
    <TaxPage
      footer={
        <>
          <PrimaryButton
            onPress={() => dispatch(nextTaxCertificationStep(page))}
            text={strings.tax_certification_address_good}
          />
          <SecondaryButton
            onPress={tellWhoCanMend}
            text={strings.tax_certification_address_wrong}
          />
        </>
      }
      title={strings.tax_certification_address_details}
    >
      <Text style={taxStyles.text}>{strings.tax_certification_address_check}</Text>
      <View>
        <Text style={taxStyles.text}>{strings.tax_certification_address_name}</Text>
        <Text style={taxStyles.fact}>{fullName}</Text>
      </View>
      {addressText !== '' && (
        <View>
          <Text style={taxStyles.text}>{addressTypeName}</Text>
          <Text style={taxStyles.fact}>{addressText}</Text>
        </View>
      )}
    </TaxPage>
  );
};

export const W9PermanentAddressScreen = ({ navigation, route }: AskingPage) => {
  // Taken from the W-9 part of the forms; the W-8 keeps a name and address of its own, so the two
  // screens can't share this line.
  const { fullName, permanentAddress } = useAppSelector(selectTaxForms).w9;

  return (
    <TaxCertificationAddressScreen
      address={permanentAddress}
      addressTypeName={strings.tax_certification_address_residence_address}
      fullName={fullName}
      navigation={navigation}
      route={route}
    />
  );
};

/**
 * Same page as for the W-9, but with the W-8's values and the label for a permanent residence.
 */
export const W8PermanentAddressScreen = ({ navigation, route }: AskingPage) => {
  const { fullName, permanentAddress } = useAppSelector(selectTaxForms).w8;

  return (
    <TaxCertificationAddressScreen
      address={permanentAddress}
      addressTypeName={strings.tax_certification_address_permanent_residence_address}
      fullName={fullName}
      navigation={navigation}
      route={route}
    />
  );
};
