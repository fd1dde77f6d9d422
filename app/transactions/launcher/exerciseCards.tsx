import { strings } from '../../core/i18n/strings';
import { SCREEN_ISOT_CREATE } from '../../core/navigation/routeNames';
import { formatJsonNumber } from '../../core/values/formatNumbers';
import { formatStringWithEmphasis } from '../../ui/theme/styledTemplates';
import { startTxWorkflow } from '../framework/startTxWorkflow';
import { isAvailable } from '../framework/transactionAvailability';
import { TxCardText, type TxCard } from './AvailableTxCard';
import type { OpenExercise } from './transactableSummary';

type Awards = NonNullable<OpenExercise['components']>;

const quantityAndName = ({ availableQuantity, awardNamePlural }: Awards[number]) => [
  formatJsonNumber(availableQuantity),
  awardNamePlural,
];

const describeAwards = (awards: Awards) =>
  awards.length > 2 ? (
    <TxCardText
      bullets={awards.map(award => formatStringWithEmphasis('{0} {1}', ...quantityAndName(award)))}
      text={strings.availableTx_isot_multiple_header}
    />
  ) : (
    <TxCardText
      text={formatStringWithEmphasis(
        awards.length === 1 ? strings.availableTx_isot_one : strings.availableTx_isot_two,
        ...awards.flatMap(quantityAndName),
      )}
    />
  );

/** A card for each exercise that can start now. */
export const exerciseCards = (isotCreates: readonly OpenExercise[] = []): readonly TxCard[] =>
  isotCreates.flatMap(
    ({ availability, employeeGrantPKs = [], components = [], label }, position): TxCard[] =>
      isAvailable(availability) && employeeGrantPKs.length > 0 && components.length > 0
        ? [
            {
              key: `isotCreate_${label}_${position}`,
              body: describeAwards(components),
              buttons: [
                {
                  testID: `isotCreate-${position}`,
                  label,
                  start: startTxWorkflow(SCREEN_ISOT_CREATE, label, { employeeGrantPKs }),
                },
              ],
            },
          ]
        : [],
  );
