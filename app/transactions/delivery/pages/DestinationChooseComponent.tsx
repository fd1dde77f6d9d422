import { Text, View } from 'react-native';

import type { ListSelectChoice } from '../../../ui/choices/ListSelectChoice';
import { OvSmallListSelect } from '../../../ui/choices/OvSmallListSelect';
import { TxStyles } from '../../framework/TxStyles';

type DestinationChooseComponentProps<Destination> = {
  readonly heading: string;
  /** What is on file. */
  readonly destinations: readonly Destination[];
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
  const place = destinations.findIndex(
    destination => JSON.stringify(destination) === JSON.stringify(selected),
  );
  return (
    <View>
      <View style={TxStyles.headerRow}>
        <Text accessibilityRole="header" style={TxStyles.headerText}>
          {heading}
        </Text>
      </View>
      <OvSmallListSelect
        choices={destinations.map((destination, index) => ({
          ...describe(destination),
          key: String(index),
        }))}
        onChange={key => {
          const destination = destinations[Number(key)];
          if (destination !== undefined) {
            onChange(destination);
          }
        }}
        selectedKey={place < 0 ? null : String(place)}
      />
    </View>
  );
};
