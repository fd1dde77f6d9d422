/*
 * Asks how much of each given grant is to be exercised, with a number field and a slider per
 * grant. The caller decides which grants are asked for; the method, the texts and the quantities
 * entered so far come from rawData. IsotCreateGrantList prepares each grant's description and
 * hands it to renderGrant, which puts the input and the available amount below it. The field and
 * the slider share one value and one callback, so a change in either shows in both once it returns
 * through employeeGrantMap.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

import { isPlatformAndroid } from '../../../core/device/device';
import { asLabel, joinList } from '../../../core/i18n/joining';
import { strings } from '../../../core/i18n/strings';
import { formatExactNumber } from '../../../core/values/formatNumbers';
import { UnparsedNumber } from '../../../core/values/unparsed';
import { ListRowSeparator } from '../../../ui/rows/ListRowSeparator';
import { OvInputWrapperWithSlider } from '../../../ui/inputs/OvInputWrapperWithSlider';
import { OvNumberInput } from '../../../ui/inputs/OvNumberInput';
import { tID } from '../../../ui/theme/testIds';
import { findDictionaryValue } from '../../grant-description/findDictionaryValue';
import { getGrantHeading } from '../../grant-description/offeredGrant';
import { TxPageHeader } from '../../framework/pages/TxPageHeader';
import { TxStyles } from '../../framework/TxStyles';
import { TxPriceHeader } from '../../quotes/TxPriceHeader';
import { getQuantityEntryInfoRows } from '../exerciseInfoRows';
import { getGrantPriceChoice } from '../exerciseOrder';
import {
  getAvailableQuantity,
  getAvailableQuantityVested,
  getMethodOption,
  isEarlyExercise,
  validateQuantityRules,
} from '../exerciseQuantities';
import { getExercisedFund, type IsotCreateRawData } from '../isotCreateRawData';
import type { IsotEmployeeGrant, IsotMethod } from '../isotCreateRecords';
import { IsotCreateGrantList } from './IsotCreateGrantList';

type GrantQuantityInputProps = {
  readonly grant: IsotEmployeeGrant;
  /**
   * Undefined while no method is known. The slider then moves in steps of one and the field marks
   * nothing as wrong.
   */
  readonly option: IsotMethod | undefined;
  readonly quantity: UnparsedNumber;
  readonly autoFocus: boolean;
  readonly onChange: (quantity: UnparsedNumber) => void;
};

/** A field and a slider for the same quantity. What is wrong is marked while it is typed. */
const GrantQuantityInput = ({
  grant,
  option,
  quantity,
  autoFocus,
  onChange,
}: GrantQuantityInputProps) => {
  // The same amount serves as the slider's maximum, as its step when everything must be exercised,
  // and as the limit given to the validator, so the three stay in agreement.
  const available = getAvailableQuantity(grant, option?.method);
  const { headerName } = getGrantHeading(grant);
  // The grant's heading is part of the label because several of these inputs can stand on one
  // page, and a screen reader has to tell them apart.
  const label = joinList(strings.txWorkflow_stepTitle_quantity, headerName);
  // When all must be exercised, the step is the whole available amount: with 100 available the
  // step is 100 too, so there is no stop in between. Otherwise the step is '1', whatever
  // quantityStep says. The validator answers true for a quantity that breaks a rule; an empty
  // value or a missing method is not marked.
  return (
    <OvInputWrapperWithSlider
      accessibilityLabel={label}
      allowMaxEvenIfNotMultipleOfStep={!!option && option.quantityStep !== '1'}
      maxValue={available}
      onChange={onChange}
      step={option?.quantityForcedToAll ? available : '1'}
      value={quantity}
    >
      <OvNumberInput
        accessibilityLabel={label}
        autoFocus={autoFocus}
        disallowNegative
        onChange={onChange}
        placeholderText={strings.txWorkflow_stepTitle_quantity}
        returnKeyType={autoFocus && isPlatformAndroid() ? 'next' : 'done'}
        validator={({ value }) =>
          !!value && !!option && validateQuantityRules(value, available, option).length > 0
        }
        value={quantity}
      />
    </OvInputWrapperWithSlider>
  );
};

type IsotCreateQuantityEntryComponentProps = {
  readonly rawData: IsotCreateRawData;
  /** Whose quantities are asked for. */
  readonly grants: readonly IsotEmployeeGrant[];
  /**
   * The key goes along with the quantity because one callback serves all the grants in the list.
   */
  readonly onChange: (employeeGrantPK: string, quantity: UnparsedNumber) => void;
  /** What there is to know of grants that are linked to these. */
  readonly children?: ReactNode;
};

export const IsotCreateQuantityEntryComponent = ({
  rawData,
  grants,
  onChange,
  children,
}: IsotCreateQuantityEntryComponentProps) => {
  const offer = rawData.rpcPostGrantSelectionData.payload ?? {};
  const option = getMethodOption(rawData);
  // The price header needs both this fund and the offer's permission to show a market value; if
  // either is missing, the separator goes with it.
  const fund = getExercisedFund(rawData);
  const textOf = (key: string) => findDictionaryValue(offer.dictionaryEntries, key);

  // Only a single grant takes the focus by itself, since with several each field would claim it. A
  // grant without an entry in employeeGrantMap gets an empty number, so its field starts blank.
  // The text below names the vested amount, and an early exercise adds the unvested one on a
  // second line: 100 vested and 50 unvested show as two figures, not as 150.
  return (
    <View style={TxStyles.choicesContainer}>
      <TxPageHeader testID="currentPageQuestionContainer" textTestID="currentPageQuestionText">
        {strings.isotCreate_quantity_heading}
      </TxPageHeader>
      {offer.fmvDisplayedDuringExercise && fund && (
        <>
          <TxPriceHeader simpleFundInfo={fund} />
          <ListRowSeparator />
        </>
      )}
      {children}
      <IsotCreateGrantList
        grants={grants}
        infoRowsOf={grant => getQuantityEntryInfoRows(grant, getGrantPriceChoice(rawData))}
        renderGrant={(grant, description) => (
          <View style={TxStyles.quantityInputContainer}>
            {description}
            <View style={TxStyles.quantityInput}>
              <GrantQuantityInput
                autoFocus={grants.length === 1}
                grant={grant}
                onChange={quantity => onChange(grant.employeeGrantPK, quantity)}
                option={option}
                quantity={rawData.employeeGrantMap[grant.employeeGrantPK] ?? new UnparsedNumber()}
              />
            </View>
            <View style={TxStyles.quantityInputAvailableAmount}>
              <Text
                style={TxStyles.quantityInputAvailableAmountText}
                testID={tID('quantityAvailableText')}
              >
                {asLabel(textOf('AVAILABLE_FOR_EXERCISE')) +
                  formatExactNumber(getAvailableQuantityVested(grant, option?.method))}
                {isEarlyExercise(grant, option?.method) &&
                  `\n${asLabel(textOf('AVAILABLE_FOR_EXERCISE_UNVESTED'))}${formatExactNumber(
                    grant.availableQuantityUnvested,
                  )}`}
              </Text>
            </View>
          </View>
        )}
      />
    </View>
  );
};
