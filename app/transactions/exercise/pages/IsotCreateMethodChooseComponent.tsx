/*
 * Lets the user choose how to exercise and shows what bears on that choice. The offer loaded after
 * the grant selection supplies the messages, the heading and the methods, and each method becomes
 * a choice with an HTML description. The chosen key goes to the parent through onChange and comes
 * back in the raw data. The selected grants are listed below as a reminder.
 */
import { Text, View } from 'react-native';

import { strings } from '../../../core/i18n/strings';
import { formatJsonPercentage } from '../../../core/values/formatNumbers';
import { formatString } from '../../../core/values/formatString';
import { isJsonNumberPositive } from '../../../core/values/money';
import { OvRoundCheckboxListSelect } from '../../../ui/choices/OvRoundCheckboxListSelect';
import { isTooMuchToRead } from '../../framework/isTooMuchToRead';
import { TxPageHeader } from '../../framework/pages/TxPageHeader';
import { TxStyles } from '../../framework/TxStyles';
import { findDictionaryValue } from '../../grant-description/findDictionaryValue';
import { getMethodOption, getOfferedMethods } from '../exerciseQuantities';
import type { IsotCreateRawData } from '../isotCreateRawData';
import type { IsotMethod, PostGrantSelectionData } from '../isotCreateRecords';
import { IsotCreateSelectedGrants } from './IsotCreateSelectedGrants';

/**
 * Builds the HTML below a method. Only a cash-settled SAR gets the paragraph on pricing, which
 * comes from the dictionary and has the market price text filled in.
 */
const describe = (
  { method, paragraphDescriptionHtml }: IsotMethod,
  { dictionaryEntries, cashSarMarketPriceCaptureDescription }: PostGrantSelectionData,
): string => {
  const description = paragraphDescriptionHtml ?? '';
  if (method !== 'CASH_SETTLED_SAR') {
    return description;
  }
  // The replacement is a function so that its text is taken literally. Given as a plain string, a
  // sequence such as $& in it would be read as a replacement pattern.
  const pricing = findDictionaryValue(dictionaryEntries, 'EXERCISE_CASH_SAR_PRICING').replaceAll(
    '###MARKET_PRICE_CAPTURE###',
    () => cashSarMarketPriceCaptureDescription ?? '',
  );
  // Drops empty parts first, so that a break appears only between two texts: A and B are joined by
  // it, while A alone stays A.
  return [description, pricing].filter(Boolean).join('<br><br>');
};

/** What limits the choice, or has to be known before it. */
const messagesOf = ({
  dictionaryEntries,
  anyMethodsDisallowedByBlackout,
  minimumHoldPercentage,
}: PostGrantSelectionData): readonly string[] =>
  [
    findDictionaryValue(dictionaryEntries, 'EXERCISE_INITIAL_TEXT'),
    anyMethodsDisallowedByBlackout
      ? strings.isotCreate_initialInfo_isAnyMethodsDisallowedByBlackout
      : '',
    isJsonNumberPositive(minimumHoldPercentage)
      ? formatString(
          strings.isotCreate_initialInfo_hasMinimumHoldPercentage,
          formatJsonPercentage(minimumHoldPercentage),
        )
      : '',
  ].filter(message => message !== '');

type IsotCreateMethodChooseComponentProps = {
  readonly rawData: IsotCreateRawData;
  /**
   * Gets the key of the choice, which is the method's own name as the service knows it.
   */
  readonly onChange: (method: string) => void;
};

export const IsotCreateMethodChooseComponent = ({
  rawData,
  onChange,
}: IsotCreateMethodChooseComponentProps) => {
  // Without a payload the empty object stands in, and the fields read from it are simply
  // undefined.
  const offer = rawData.rpcPostGrantSelectionData.payload ?? {};
  // A method without a label still appears, with an empty one, so that no offered method is lost.
  const choices = getOfferedMethods(rawData).map(option => ({
    key: option.method,
    label: option.sentenceLabel ?? '',
    details: describe(option, offer),
    detailsIsHtml: true,
  }));

  // Each message also serves as its key, so the messages have to differ from one another. If the
  // descriptions are too much to read together, only that of the selected method is shown. Before
  // a method is chosen the selected key is undefined and nothing is ticked.
  return (
    <View>
      {messagesOf(offer).map(message => (
        <View key={message} style={TxStyles.infoMessage}>
          <Text style={TxStyles.infoMessageText}>{message}</Text>
        </View>
      ))}
      <TxPageHeader testID="currentPageQuestionContainer" textTestID="currentPageQuestionText">
        {findDictionaryValue(offer.dictionaryEntries, 'EXERCISE_SUBHEADING_SELECT_METHOD')}
      </TxPageHeader>
      <View style={TxStyles.choicesContainer}>
        <OvRoundCheckboxListSelect
          choices={choices}
          onChange={onChange}
          onlyShowDetailsOnSelect={isTooMuchToRead(choices)}
          selectedKey={getMethodOption(rawData)?.method}
        />
      </View>
      <IsotCreateSelectedGrants rawData={rawData} />
    </View>
  );
};
