import { Fragment, type ReactNode } from 'react';
import { Text, View } from 'react-native';

import { ListRowSeparator } from '../../../../ui/components/ListRowSeparator';
import { tID } from '../../../../ui/theme/testIds';
import { SotGrantDescriptionComponent } from '../../../framework/grant-description/SotGrantDescriptionComponent';
import { TxStyles } from '../../../framework/TxStyles';
import type { BsotElectable } from '../bsotElectionRecords';
import { sotOriginKeyToString } from '../bsotElectionRules';
import { getElectableHeading, getInfoRows } from '../electableRows';

type BsotElectionElectableListProps = {
  readonly electables: readonly BsotElectable[];
  /** Draws the row around the description of an origin. */
  readonly renderItem?: (electable: BsotElectable, description: ReactNode) => ReactNode;
};

/** Origins of releases under the names of their awards. */
export const BsotElectionElectableList = ({
  electables,
  renderItem = (_electable, description) => (
    <View style={TxStyles.choiceContainer}>{description}</View>
  ),
}: BsotElectionElectableListProps) => {
  const awardNames = [...new Set(electables.map(({ awardName }) => awardName ?? ''))];
  return awardNames.map(awardName => (
    <Fragment key={`award_${awardName}`}>
      {awardName !== '' && (
        <>
          <View style={TxStyles.choiceGroupingHeader}>
            <Text
              accessibilityRole="header"
              style={TxStyles.choiceGroupingHeaderText}
              testID={tID('awardNameText')}
            >
              {awardName}
            </Text>
          </View>
          <ListRowSeparator />
        </>
      )}
      {electables
        .filter(electable => (electable.awardName ?? '') === awardName)
        .map(electable => (
          <Fragment key={sotOriginKeyToString(electable.sotOriginKey)}>
            {renderItem(
              electable,
              <SotGrantDescriptionComponent
                {...getElectableHeading(electable)}
                infoRows={getInfoRows(electable)}
              />,
            )}
            <ListRowSeparator />
          </Fragment>
        ))}
    </Fragment>
  ));
};
