import { compareTexts } from '../core/values/compareTexts';
import type { SavingsPlan } from './savingsPlanRecords';

type PlanWithOffering = Pick<SavingsPlan, 'offering'>;

const startText = ({ offering }: PlanWithOffering): string => offering?.offeringStart ?? '';

/** The newest offering first, what has none last. */
export const compareSavingsPlansByOfferingStartDatesDescending = (
  a: PlanWithOffering,
  b: PlanWithOffering,
): number => compareTexts(startText(b), startText(a));
