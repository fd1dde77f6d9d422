/*
 * Makes cards for exercises, with a text that depends on the number of awards and on whether the
 * grant is held back. Entries that are unavailable, or lack grants or awards, give an empty list
 * that flat() removes. A held-back grant keeps its card and gets a reason in place of a button.
 */
import { StyleSheet, Text, View } from 'react-native';

import { strings } from '../../core/i18n/strings';
import { SCREEN_ISOT_CREATE } from '../../core/navigation/routeNames';
import { formatJsonNumber } from '../../core/values/formatNumbers';
import { mapIntact } from '../../core/values/mapIntact';
import { formatStringWithEmphasis } from '../../ui/theme/styledTemplates';
import { ovTypography } from '../../ui/theme/typography';
import { startTxWorkflow } from '../framework/startTxWorkflow';
import { isAvailable } from '../framework/transactionAvailability';
import { TxCardText, type TxCard } from './AvailableTxCard';
import type { OpenExercise } from './transactableSummary';

const styles = StyleSheet.create({ reason: { ...ovTypography('Small'), marginTop: 8 } });

type Awards = NonNullable<OpenExercise['components']>;

/**
 * Quantity first, then name, in the order in which the templates take them. Two awards flattened
 * give four values for the template for two.
 */
const quantityAndName = ({ availableQuantity, awardNamePlural }: Awards[number]) => [
  formatJsonNumber(availableQuantity),
  awardNamePlural,
];

const listAwards = (awards: Awards) => (
  <TxCardText
    bullets={awards.map(award =>
      formatStringWithEmphasis(strings.availableTx_csoNq_description, ...quantityAndName(award)),
    )}
    text={strings.availableTx_isot_multiple_header}
  />
);

const describeHeldBack = (awards: Awards) => (
  <View>
    {listAwards(awards)}
    <Text style={styles.reason}>{strings.availableTx_csoNq_desciption_reasaon}</Text>
  </View>
);

/**
 * One or two awards fit in a sentence, three or more become bullets. The caller has already
 * dropped entries with none.
 */
const describeAwards = (awards: Awards) =>
  awards.length > 2 ? (
    listAwards(awards)
  ) : (
    <TxCardText
      text={formatStringWithEmphasis(
        awards.length === 1 ? strings.availableTx_isot_one : strings.availableTx_isot_two,
        ...awards.flatMap(quantityAndName),
      )}
    />
  );

/** A card for each exercise that can start now, and for each grant that is held back until later. */
export const exerciseCards = (
  isotCreates: readonly OpenExercise[] = [],
  heldBackGrantPKs: readonly string[] = [],
): readonly TxCard[] =>
  mapIntact(
    isotCreates,
    ({ availability, employeeGrantPKs = [], components = [], label }, position): TxCard[] => {
      const [firstGrantPK, ...otherGrantPKs] = employeeGrantPKs;
      if (!isAvailable(availability) || !firstGrantPK || components.length === 0) {
        return [];
      }
      // The position keeps the keys apart when two exercises have the same label.
      const key = `isotCreate_${label}_${position}`;
      const start = startTxWorkflow(SCREEN_ISOT_CREATE, label, { employeeGrantPKs });
      // Only an exercise of exactly one grant can be shown as held back. With two or more grants
      // the list is not consulted and the button stays.
      return otherGrantPKs.length === 0 && heldBackGrantPKs.includes(firstGrantPK)
        ? [{ key, body: describeHeldBack(components), buttons: [] }]
        : [
            {
              key,
              body: describeAwards(components),
              buttons: [{ testID: `isotCreate-${position}`, label, start }],
            },
          ];
    },
  ).flat();
