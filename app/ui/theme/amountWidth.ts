import { getFontScale, getScreenWidth } from '../../core/device/device';

/** About how wide an amount is drawn: near enough to tell whether it fits. */
export const amountWidth = (text: string, fontSize: number): number => {
  const separators = text.match(/[.,'’\s]/g)?.length ?? 0;
  const smallLetters = text.match(/[a-z]/g)?.length ?? 0;
  const figures = text.length - separators - smallLetters;
  return (figures * 0.66 + smallLetters * 0.6 + separators * 0.28) * fontSize;
};

const CARD_MARGIN = 16;
const CARD_PADDING = 16;

/** What a card has room for beside its margins; the less, the larger the phone draws its texts. */
export const roomInCard = (): number =>
  (getScreenWidth() - 2 * (CARD_MARGIN + CARD_PADDING)) / getFontScale();

/** Makes smaller what is wider than its room, for an amount must never lose a figure. */
export const scaleToFit = (width: number, room: number): number => Math.min(1, room / width);
