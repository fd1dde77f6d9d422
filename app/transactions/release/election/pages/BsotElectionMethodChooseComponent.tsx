/*
 * Draws the page on which one method is chosen for the origins already selected, which are listed
 * again below the choices. Texts and methods both come from postOriginSelectionData, and the
 * chosen key goes straight to onChange, so the parent holds the selection.
 */
import { Text, View } from 'react-native';

import type { Maybe } from '../../../../core/values/valueTests';
import { OvSmallListSelect } from '../../../../ui/choices/OvSmallListSelect';
import { isTooMuchToRead } from '../../../framework/isTooMuchToRead';
import { TxPageHeader } from '../../../framework/pages/TxPageHeader';
import { TxStyles } from '../../../framework/TxStyles';
import { findDictionaryValue } from '../../../grant-description/findDictionaryValue';
import type { BsotElectable, BsotPostOriginSelectionData } from '../bsotElectionRecords';
import { BsotElectionElectableList } from './BsotElectionElectableList';

type BsotElectionMethodChooseComponentProps = {
  readonly postOriginSelectionData: Maybe<BsotPostOriginSelectionData>;
  readonly selectedElectables: readonly BsotElectable[];
  readonly selectedMethod: string | null;
  readonly onChange: (method: string) => void;
};

export const BsotElectionMethodChooseComponent = ({
  postOriginSelectionData,
  selectedElectables,
  selectedMethod,
  onChange,
}: BsotElectionMethodChooseComponentProps) => {
  const textOf = (key: string) =>
    findDictionaryValue(postOriginSelectionData?.dictionaryEntries, key);
  // An empty text leaves out the whole message box instead of drawing an empty one.
  const introduction = textOf('ELECTION_INITIAL_TEXT');
  // Without data the list is empty rather than failing. A method that lacks a label or description
  // is kept with empty texts, because its key is what onChange reports. These choices also go to
  // isTooMuchToRead, whose answer decides whether details are shown only on selection.
  const choices = (postOriginSelectionData?.methods ?? []).map(option => ({
    key: option.method,
    label: option.sentenceLabel ?? '',
    details: option.paragraphDescriptionHtml ?? '',
    detailsIsHtml: true,
  }));

  return (
    <View>
      {introduction !== '' && (
        <View style={TxStyles.infoMessage}>
          <Text style={TxStyles.infoMessageText}>{introduction}</Text>
        </View>
      )}
      <TxPageHeader textTestID="headerText">
        {textOf('ELECTION_SUBHEADING_SELECT_METHOD')}
      </TxPageHeader>
      <OvSmallListSelect
        choices={choices}
        onChange={onChange}
        onlyShowDetailsOnSelect={isTooMuchToRead(choices)}
        selectedKey={selectedMethod}
      />
      <View style={TxStyles.backgroundedItemsBlock}>
        <BsotElectionElectableList electables={selectedElectables} />
      </View>
    </View>
  );
};
