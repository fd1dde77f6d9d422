/*
 * Turns portfolio segments into a ring chart around the point (0, 0): outlines, leader lines and
 * value texts. pieOf settles one text size for all values, has d3 compute the angles, spreads the
 * text heights on either side and then draws each slice. The heights are looked up by slice
 * object, so the same array of slices has to serve both of the last steps.
 */
import { arc, pie, type PieArcDatum } from 'd3-shape';

import type { ColorText } from '../../../packages/utility/colors';
import type { PortfolioSegment } from '../../portfolio/portfolioSegmentsSlice';
import { amountWidth } from '../../ui/theme/amountWidth';
import { drawnNumber, wholeMoneyText, type ChartPart } from './chartParts';

interface PieSlice extends ChartPart {
  readonly label: string;
  readonly color: ColorText;
  readonly path: string;
  readonly selectedPath: string;
  /** Leads from the slice to its value. */
  readonly line: string;
  readonly text: string;
  readonly textPosition: {
    readonly x: number;
    readonly y: number;
    readonly textAnchor: 'start' | 'end';
  };
}

/** Around the middle of the ring. */
export const PIE_BOX = { x: -170, y: -86, width: 340, height: 172 };

const RADIUS = 62;
const HOLE_RADIUS = RADIUS * 0.4;
const PALE_WIDTH = RADIUS * 0.05;
/** Along the hole the ring is paler. */
export const PALE_EDGE = { r: HOLE_RADIUS + PALE_WIDTH / 2, strokeWidth: PALE_WIDTH };

const SELECTED_SHIFT = 3;
const RING_RADIUS = RADIUS + 2 * SELECTED_SHIFT;
/** The ring alone, with a margin. */
export const RING_BOX = {
  x: -RING_RADIUS,
  y: -RING_RADIUS,
  width: 2 * RING_RADIUS,
  height: 2 * RING_RADIUS,
};

const BEND_RADIUS = RADIUS + 16;
const LINE_END = 10;
const TEXT_GAP = 4;
const TEXT_SIZE = 13;
/**
 * 170 - 78 - 10 - 4 = 78 units stay for a text, even at mid-height, where its line reaches out
 * farthest.
 */
const TEXT_ROOM = PIE_BOX.width / 2 - BEND_RADIUS - LINE_END - TEXT_GAP;

/** The longest value decides for all of them, also where the phone enlarges its texts. */
const pieTextSize = (segments: readonly PortfolioSegment[], fontScale: number): number => {
  // Widths are taken at size 1, so the room divided by the widest gives the largest size that
  // fits: a width of 8 allows 78 / 8 = 9.75. Without segments the quotient is Infinity and the
  // scaled TEXT_SIZE wins.
  const widest = Math.max(0, ...segments.map(({ value }) => amountWidth(wholeMoneyText(value), 1)));
  return Math.min(TEXT_SIZE * fontScale, TEXT_ROOM / widest);
};

type Slice = PieArcDatum<PortfolioSegment>;

const slicePath = (slice: Slice, outerRadius: number): string =>
  arc<Slice>().innerRadius(HOLE_RADIUS).outerRadius(outerRadius)(slice) ?? '';

const pointAt = ({ startAngle, endAngle }: Slice, radius: number) => {
  // d3 counts angles clockwise from the top, while y grows downwards: hence the sine for x and
  // minus the cosine for y. A middle angle of π gives (0, radius), the bottom.
  const angle = (startAngle + endAngle) / 2;
  return { x: Math.sin(angle) * radius, y: -Math.cos(angle) * radius };
};

const sideOf = (slice: Slice): 1 | -1 => (pointAt(slice, 1).x < 0 ? -1 : 1);

/** Small slices meet at the bottom, where the ring begins: their texts are moved up from there. */
const textHeights = (slices: readonly Slice[], textSize: number): ReadonlyMap<Slice, number> => {
  const lineHeight = textSize * 1.25;
  const lowest = (PIE_BOX.height - lineHeight) / 2;
  const free = { [-1]: lowest, 1: lowest };
  const heights = slices.map(slice => ({ slice, wanted: pointAt(slice, BEND_RADIUS).y }));
  return new Map(
    heights
      .sort((a, b) => b.wanted - a.wanted)
      .map(({ slice, wanted }) => {
        // From the bottom up, a text gets the height it wants unless the one below it on its side
        // needs the room. At size 13, wishes of 77 and 75 on one side become 77 and 77 - 16.25 =
        // 60.75.
        const height = Math.min(wanted, free[sideOf(slice)]);
        free[sideOf(slice)] = height - lineHeight;
        return [slice, height];
      }),
  );
};

export interface Pie {
  readonly slices: readonly PieSlice[];
  readonly textSize: number;
}

export const pieOf = (segments: readonly PortfolioSegment[], fontScale: number): Pie => {
  const textSize = pieTextSize(segments, fontScale);
  // Without sort(null) d3 would order the slices by size. The turn starts at π, the bottom, and
  // runs clockwise, so the first segment begins on the left.
  const slices = pie<PortfolioSegment>()
    .sort(null)
    .value(({ value }) => drawnNumber(value))
    .startAngle(Math.PI)
    .endAngle(3 * Math.PI)([...segments]);
  const heights = textHeights(slices, textSize);

  const drawSlice = (slice: Slice): PieSlice => {
    const { type, label, color, heroSubtitle, value } = slice.data;
    const side = sideOf(slice);
    const start = pointAt(slice, RADIUS);
    const y = heights.get(slice) ?? 0;
    // Keeps the bend on its circle after a text was moved: y = 30 on the right gives sqrt(6084 -
    // 900) = 72, so the line ends at 82 and the text starts at 86.
    const bend = side * Math.sqrt(BEND_RADIUS ** 2 - y ** 2);
    const end = bend + side * LINE_END;
    return {
      key: type,
      label,
      color,
      heroSubtitle,
      value,
      path: slicePath(slice, RADIUS),
      selectedPath: slicePath(slice, RADIUS + SELECTED_SHIFT),
      line: `${start.x},${start.y} ${bend},${y} ${end},${y}`,
      text: wholeMoneyText(value),
      textPosition: {
        x: end + side * TEXT_GAP,
        y,
        textAnchor: side < 0 ? 'end' : 'start',
      },
    };
  };
  return { slices: slices.map(drawSlice), textSize };
};
