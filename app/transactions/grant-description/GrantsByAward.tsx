import { Fragment, type ReactNode } from 'react';
import { Text } from 'react-native';

import type { Maybe } from '../../core/values/valueTests';
import { ListRowSeparator } from '../../ui/rows/ListRowSeparator';
import { tID } from '../../ui/theme/testIds';
import { TxChoiceGroupHeader } from '../framework/pages/TxChoiceGroupHeader';
import { TxStyles } from '../framework/TxStyles';
import type { OfferedGrant } from './offeredGrant';

type GrantsByAwardProps<Grant extends OfferedGrant> = {
  readonly grants: readonly Grant[];
  readonly keyOf: (grant: Grant) => string;
  readonly renderGrant: (grant: Grant) => ReactNode;
  /** What there is to know of an award, by the first of its grants. */
  readonly noteOf?: (grant: Grant) => Maybe<string>;
  readonly nameTestID?: string;
};

/** Grants in their order, under the names of their awards. */
export const GrantsByAward = <Grant extends OfferedGrant>({
  grants,
  keyOf,
  renderGrant,
  noteOf,
  nameTestID = 'awardTypeNameTitle',
}: GrantsByAwardProps<Grant>) => {
  const awardNames = [...new Set(grants.map(({ awardName }) => awardName ?? ''))];
  return awardNames.map(name => {
    const ofAward = grants.filter(({ awardName }) => (awardName ?? '') === name);
    const [first] = ofAward;
    const note = first && noteOf?.(first);
    return (
      <Fragment key={`award_${name}`}>
        {name !== '' && (
          <>
            <TxChoiceGroupHeader name={name} testID={nameTestID}>
              {note && (
                <Text
                  style={TxStyles.choiceGroupingAdditionalInfoText}
                  testID={tID('optionSupplementaryNotes')}
                >
                  {note}
                </Text>
              )}
            </TxChoiceGroupHeader>
            <ListRowSeparator />
          </>
        )}
        {ofAward.map(grant => (
          <Fragment key={keyOf(grant)}>
            {renderGrant(grant)}
            <ListRowSeparator />
          </Fragment>
        ))}
      </Fragment>
    );
  });
};
