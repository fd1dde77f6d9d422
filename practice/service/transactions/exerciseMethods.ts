/*
 * Decides which ways of exercising are offered for a selection of grants and describes each one
 * for the app. A single table links the codes of the interface to the internal methods, and it
 * serves both directions: building the offer, and reading back the code that the app sends with
 * its choice.
 */
import type { Exercisable } from './exercisable';
import { isUnderwater } from './exercisable';
import type { ExerciseMethod } from '../transactions';
import type { Words } from '../words';

/** How options and rights can be exercised, by the codes of the interface. */
const METHODS = {
  CASHLESS_SALE: { method: 'SELL_ALL', style: 'SELL_STYLE', delivers: ['cash'] },
  SAYE_SELL_ALL: { method: 'SELL_ALL', style: 'SELL_STYLE', delivers: ['cash'] },
  SELL_TO_COVER: {
    method: 'SELL_TO_COVER',
    style: 'SELL_TO_COVER_STYLE',
    delivers: ['shares', 'cash'],
  },
  HOLD: { method: 'HOLD', style: 'HOLD_STYLE', delivers: ['shares'] },
  CASH_SETTLED_SAR: {
    method: 'CASH_SETTLED_SAR',
    style: 'CASH_SETTLED_SAR_STYLE',
    delivers: [],
  },
} as const satisfies Record<
  string,
  {
    readonly method: ExerciseMethod;
    readonly style: string;
    /**
     * Decides which delivery questions the app has to ask; an empty list asks none.
     */
    readonly delivers: readonly ('shares' | 'cash')[];
  }
>;

type MethodCode = keyof typeof METHODS;

/**
 * Looks at own keys alone, so inherited names such as 'toString' are not taken for codes.
 */
const isMethodCode = (code: string): code is MethodCode => Object.hasOwn(METHODS, code);

/**
 * Null, empty and unknown codes all give undefined. Two codes may share a method: CASHLESS_SALE
 * and SAYE_SELL_ALL both become SELL_ALL, so the code cannot be regained from the method.
 */
export const methodWithCode = (code: string | null | undefined): ExerciseMethod | undefined =>
  code && isMethodCode(code) ? METHODS[code].method : undefined;

const isOfSavings = (exercisables: readonly Exercisable[]): boolean =>
  exercisables.some(({ awardType }) => awardType.isSaye);

/**
 * One grant is enough to decide for the whole selection, and the order of the checks matters:
 * settlement in cash goes before savings, and savings before the comparison of prices.
 */
const codesFor = (exercisables: readonly Exercisable[]): readonly MethodCode[] => {
  if (exercisables.some(({ grant }) => grant.exercise?.isSettledInCash)) {
    return ['CASH_SETTLED_SAR'];
  }
  if (isOfSavings(exercisables)) {
    return ['HOLD', 'SAYE_SELL_ALL'];
  }
  // What costs more than it brings covers no costs.
  return exercisables.some(({ grant }) => isUnderwater(grant))
    ? ['CASHLESS_SALE', 'HOLD']
    : ['CASHLESS_SALE', 'SELL_TO_COVER', 'HOLD'];
};

export const methodRecords = (exercisables: readonly Exercisable[], words: Words) =>
  codesFor(exercisables).map(code => {
    const { method, style, delivers } = METHODS[code];
    // Widened to plain strings because includes on the literal tuples would not accept a value
    // that is missing from one of them.
    const delivered: readonly string[] = delivers;
    return {
      method: code,
      methodStyle: style,
      sentenceLabel: words[method],
      paragraphDescriptionHtml: `<p>${words[`${method}_DESCRIPTION`]}</p>`,
      directionFormEnabled:
        method === 'HOLD' && exercisables.some(({ grant }) => grant.exercise?.canBeforeVesting),
      shareDeliveryMethodRequired: delivered.includes('shares'),
      cashDeliveryMethodRequired: delivered.includes('cash'),
      companyExecDeliveryMethodRequired: false,
      // Of savings that pay for whole shares something is left.
      askForDonateResidualToCharity: isOfSavings(exercisables) && method === 'HOLD',
      quantityForcedToAll: false,
      quantityStep: '1',
    };
  });
