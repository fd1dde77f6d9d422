/*
 * Sorts grants, groups them by award and puts a description into the row that the caller draws.
 * The caller decides on info rows, text style and notes, so the same list serves for choosing and
 * for mere display. Sorting works on a copy, because sort would otherwise reorder the caller's own
 * array, but the grant objects stay the same and can be compared by identity.
 */
import type { ReactNode } from 'react';
import { View, type StyleProp, type TextStyle } from 'react-native';

import { compareTexts } from '../../../core/values/compareTexts';
import { isJsonMoneyZero } from '../../../core/values/money';
import type { Maybe } from '../../../core/values/valueTests';
import { TxStyles } from '../../framework/TxStyles';
import { GrantsByAward } from '../../grant-description/GrantsByAward';
import { getGrantHeading } from '../../grant-description/offeredGrant';
import {
  type GrantInfoRow,
  SotGrantDescriptionComponent,
} from '../../grant-description/SotGrantDescriptionComponent';
import type { IsotEmployeeGrant } from '../isotCreateRecords';

/**
 * A comparison that gives 0 passes on to the next: award, then date, then name. Dates are compared
 * as text, which puts the oldest first as long as the year leads. Missing values count as empty
 * text.
 */
const byNameAndDate = (a: IsotEmployeeGrant, b: IsotEmployeeGrant): number =>
  compareTexts(a.awardName ?? '', b.awardName ?? '') ||
  compareTexts(a.grantDate ?? '', b.grantDate ?? '') ||
  compareTexts(a.grantName ?? '', b.grantName ?? '');

type IsotCreateGrantListProps = {
  readonly grants: readonly IsotEmployeeGrant[];
  readonly infoRowsOf: (grant: IsotEmployeeGrant) => readonly GrantInfoRow[];
  /** Draws the row around the description of a grant. */
  readonly renderGrant?: (grant: IsotEmployeeGrant, description: ReactNode) => ReactNode;
  /**
   * Applies to the description only, not to the row around it.
   */
  readonly textStyleOf?: (grant: IsotEmployeeGrant) => StyleProp<TextStyle>;
  /**
   * This and nameTestID are not read here but passed on with the remaining props, as would be any
   * prop added without being taken out by name.
   */
  readonly noteOf?: (grant: IsotEmployeeGrant) => Maybe<string>;
  readonly nameTestID?: string;
};

/** Grants by award, the oldest first. */
export const IsotCreateGrantList = ({
  grants,
  infoRowsOf,
  renderGrant = (_grant, description) => (
    <View style={TxStyles.choiceContainer}>{description}</View>
  ),
  textStyleOf,
  ...list
}: IsotCreateGrantListProps) => (
  <GrantsByAward
    {...list}
    grants={[...grants].sort(byNameAndDate)}
    keyOf={({ employeeGrantPK }) => employeeGrantPK}
    renderGrant={grant =>
      renderGrant(
        grant,
        <SotGrantDescriptionComponent
          {...getGrantHeading(grant)}
          infoRows={infoRowsOf(grant)}
          isEstimatedGainEqualToZero={isJsonMoneyZero(grant.estimatedGain)}
          overrideStyle={textStyleOf?.(grant)}
        />,
      )
    }
  />
);
