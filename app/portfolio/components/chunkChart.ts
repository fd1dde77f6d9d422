import type { ColorText } from '../../../packages/utility/colors';
import { asLabel } from '../../core/i18n/joining';
import { strings } from '../../core/i18n/strings';
import { formatJsonMoney, formatJsonNumber } from '../../core/values/formatNumbers';
import {
  isJsonMoneyPositive,
  isJsonNumberPositive,
  isJsonNumberZero,
  type JsonMoney,
  type JsonNumber,
} from '../../core/values/money';
import { Colors } from '../../ui/theme/colors';
import type { PortfolioChartSegment, PortfolioChartTitle } from './chartBar';
import type { DisplayType } from '../displayType';
import type { PortfolioChunk } from '../portfolioRecords';

interface ChunkChart {
  readonly title: PortfolioChartTitle;
  readonly segments: readonly PortfolioChartSegment[];
}

type SegmentLook = Pick<PortfolioChartSegment, 'label' | 'color'>;

const look = (label: string, color: ColorText): SegmentLook => ({ label: asLabel(label), color });

const looks = (isCompanyPrivate: boolean) => ({
  available: look(
    isCompanyPrivate ? strings.portfolio_vested : strings.portfolio_available,
    Colors.chartAvailable,
  ),
  unavailable: look(
    isCompanyPrivate ? strings.portfolio_unvested : strings.portfolio_unavailable,
    Colors.chartFuture,
  ),
  potential: look(strings.portfolio_potential, Colors.chartPotential),
});

const quantitySegment = (segmentLook: SegmentLook, quantity: JsonNumber) => ({
  ...segmentLook,
  formattedValue: formatJsonNumber(quantity),
  value: Number(quantity),
});

const valueSegment = (segmentLook: SegmentLook, value: JsonMoney) => ({
  ...segmentLook,
  formattedValue: formatJsonMoney(value),
  value: Number(value.amount),
});

const quantityChart = (chunk: PortfolioChunk, isCompanyPrivate: boolean): ChunkChart => {
  const { totalQuantity, availableQuantity, futureQuantity, potentialQuantity } = chunk;
  const { available, unavailable, potential } = looks(isCompanyPrivate);
  return {
    title: {
      prepend: strings.portfolio_totalShares,
      text: formatJsonNumber(totalQuantity),
      append: null,
    },
    segments: [
      // Nothing available is worth knowing, too.
      ...(availableQuantity ? [quantitySegment(available, availableQuantity)] : []),
      ...(futureQuantity && isJsonNumberPositive(futureQuantity)
        ? [quantitySegment(unavailable, futureQuantity)]
        : []),
      ...(potentialQuantity && !isJsonNumberZero(potentialQuantity)
        ? [quantitySegment(potential, potentialQuantity)]
        : []),
    ],
  };
};

const valueChart = (chunk: PortfolioChunk, isCompanyPrivate: boolean): ChunkChart => {
  const { totalValue, availableValue, futureValue, potentialValue } = chunk;
  const { available, unavailable, potential } = looks(isCompanyPrivate);
  return {
    title: {
      prepend: strings.portfolio_totalValue,
      text: formatJsonMoney(totalValue),
      append: null,
    },
    segments: [
      ...(availableValue ? [valueSegment(available, availableValue)] : []),
      ...(futureValue && isJsonMoneyPositive(futureValue)
        ? [valueSegment(unavailable, futureValue)]
        : []),
      ...(potentialValue && isJsonMoneyPositive(potentialValue)
        ? [valueSegment(potential, potentialValue)]
        : []),
    ],
  };
};

/** What of a holding is available, is not yet, and may come. No values when they are not to be seen. */
export const chunkChart = (
  chunk: PortfolioChunk,
  displayType: DisplayType,
  isCompanyPrivate: boolean,
): ChunkChart | undefined => {
  if (displayType === 'QUANTITY') {
    return quantityChart(chunk, isCompanyPrivate);
  }
  return chunk.valuationsVisible ? valueChart(chunk, isCompanyPrivate) : undefined;
};
