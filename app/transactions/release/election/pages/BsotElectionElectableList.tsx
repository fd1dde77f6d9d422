/*
 * Lists origins through GrantsByAward, describing each by its heading and the rows of getInfoRows.
 * A caller can put its own row around a description through renderItem, as the page for choosing
 * origins does to make them pressable; otherwise a plain container is used.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { TxStyles } from '../../../framework/TxStyles';
import { GrantsByAward } from '../../../grant-description/GrantsByAward';
import { getGrantHeading } from '../../../grant-description/offeredGrant';
import { SotGrantDescriptionComponent } from '../../../grant-description/SotGrantDescriptionComponent';
import type { BsotElectable } from '../bsotElectionRecords';
import { sotOriginKeyToString } from '../bsotElectionRules';
import { getInfoRows } from '../electableRows';

type BsotElectionElectableListProps = {
  readonly electables: readonly BsotElectable[];
  /** Draws the row around the description of an origin. */
  readonly renderItem?: (electable: BsotElectable, description: ReactNode) => ReactNode;
};

/**
 * renderItem receives the finished description, so a caller changes what surrounds an origin and
 * not how it is described.
 */
export const BsotElectionElectableList = ({
  electables,
  renderItem = (_electable, description) => (
    <View style={TxStyles.choiceContainer}>{description}</View>
  ),
}: BsotElectionElectableListProps) => (
  <GrantsByAward
    grants={electables}
    keyOf={({ sotOriginKey }) => sotOriginKeyToString(sotOriginKey)}
    nameTestID="awardNameText"
    renderGrant={electable =>
      renderItem(
        electable,
        <SotGrantDescriptionComponent
          {...getGrantHeading(electable)}
          infoRows={getInfoRows(electable)}
        />,
      )
    }
  />
);
