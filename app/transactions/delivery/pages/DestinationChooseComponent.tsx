/*
 * Lets the user pick one destination out of a list, whatever its type: the caller supplies the
 * wording through `describe`. List entries are identified by their position, which is turned back
 * into the destination itself before `onChange` is called.
 */
import { View } from 'react-native';

import type { ListSelectChoice } from '../../../ui/choices/ListSelectChoice';
import { OvSmallListSelect } from '../../../ui/choices/OvSmallListSelect';
import { TxPageHeader } from '../../framework/pages/TxPageHeader';

type DestinationChooseComponentProps<Destination> = {
  readonly heading: string;
  /** What is on file. */
  readonly destinations: readonly Destination[];
  /**
   * Leaves out the key because the component sets it to the position, after spreading the
   * description.
   */
  readonly describe: (destination: Destination) => Omit<ListSelectChoice, 'key'>;
  readonly selected: Destination | null | undefined;
  readonly onChange: (destination: Destination) => void;
};

/** Asks which of several addresses or accounts on file to deliver to. */
export const DestinationChooseComponent = <Destination,>({
  heading,
  destinations,
  describe,
  selected,
  onChange,
}: DestinationChooseComponentProps<Destination>) => {
  // Compares by content, so a selected destination is found even if it is a different object from
  // the one on file. The order of properties matters to this comparison. Of equal entries the
  // first is marked, and with nothing selected no entry matches, which gives -1 and a null key.
  const place = destinations.findIndex(
    destination => JSON.stringify(destination) === JSON.stringify(selected),
  );
  return (
    <View>
      <TxPageHeader>{heading}</TxPageHeader>
      <OvSmallListSelect
        choices={destinations.map((destination, index) => ({
          ...describe(destination),
          key: String(index),
        }))}
        onChange={key => {
          // Reverses the key made above: "1" gives the second destination.
          const destination = destinations[Number(key)];
          // A key that points at no entry is ignored, so `onChange` never receives undefined.
          if (destination !== undefined) {
            onChange(destination);
          }
        }}
        selectedKey={place < 0 ? null : String(place)}
      />
    </View>
  );
};
