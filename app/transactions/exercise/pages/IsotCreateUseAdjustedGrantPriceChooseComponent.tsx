/*
 * Asks whether the adjusted or the original grant price applies and lists the selected grants with
 * both prices below. The answer is a boolean outside this page and a key inside the list, so it is
 * translated in each direction; null stands for a question not yet answered.
 */
import { Text, View } from 'react-native';

import { strings } from '../../../core/i18n/strings';
import { OvSmallListSelect } from '../../../ui/choices/OvSmallListSelect';
import { TxPageHeader } from '../../framework/pages/TxPageHeader';
import { TxStyles } from '../../framework/TxStyles';
import { findDictionaryValue } from '../../grant-description/findDictionaryValue';
import { getGrantPriceChoice } from '../exerciseOrder';
import type { IsotCreateRawData } from '../isotCreateRawData';
import { IsotCreateSelectedGrants } from './IsotCreateSelectedGrants';

/**
 * Keys for the list alone. onChange compares with this one, so the other key is reported as false.
 */
const ADJUSTED_GRANT_PRICE = 'ADJUSTED_GRANT_PRICE';
const ORIGINAL_GRANT_PRICE = 'ORIGINAL_GRANT_PRICE';

type IsotCreateUseAdjustedGrantPriceChooseComponentProps = {
  readonly rawData: IsotCreateRawData;
  readonly onChange: (useAdjustedGrantPrice: boolean) => void;
};

export const IsotCreateUseAdjustedGrantPriceChooseComponent = ({
  rawData,
  onChange,
}: IsotCreateUseAdjustedGrantPriceChooseComponentProps) => {
  const entries = rawData.rpcPostGrantSelectionData.payload?.dictionaryEntries;
  // May be null, which must stay apart from false: null marks neither choice, false marks the
  // original price and true the adjusted one.
  const choice = getGrantPriceChoice(rawData);
  // Null would come out as the original price here, so selectedKey checks for null before it uses
  // this key. Without that check an unanswered question would look answered.
  const chosenKey = choice ? ADJUSTED_GRANT_PRICE : ORIGINAL_GRANT_PRICE;
  return (
    <View>
      <View style={TxStyles.infoMessage}>
        <Text style={TxStyles.infoMessageText}>
          {[
            strings.isotCreate_adjustedGrantPrice_description1,
            strings.isotCreate_adjustedGrantPrice_description2,
            strings.isotCreate_adjustedGrantPrice_description3,
          ].join('\n\n')}
        </Text>
      </View>
      <TxPageHeader>{strings.isotCreate_adjustedGrantPrice_heading}</TxPageHeader>
      <OvSmallListSelect
        choices={[
          {
            key: ADJUSTED_GRANT_PRICE,
            label: findDictionaryValue(entries, 'EXERCISE_GRANT_PRICE_SELECTION_ADJUSTED'),
          },
          {
            key: ORIGINAL_GRANT_PRICE,
            label: findDictionaryValue(entries, 'EXERCISE_GRANT_PRICE_SELECTION_ORIGINAL'),
          },
        ]}
        onChange={key => onChange(key === ADJUSTED_GRANT_PRICE)}
        selectedKey={choice === null ? null : chosenKey}
      />
      <IsotCreateSelectedGrants rawData={rawData} showBothPrices />
    </View>
  );
};
