import type { ReactElement } from 'react';
import { buttons } from './buttons';
import { choices } from './choices';
import { designSystem } from './designSystem';
import { forms } from './forms';
import { headers } from './headers';
import { htmlTexts } from './htmlTexts';
import { messages } from './messages';
import { rows } from './rows';
import { states } from './states';
import { textInputs } from './textInputs';
import { transactionParts } from './transactionParts';
import { valueInputs } from './valueInputs';

/** One state of a component, as it looks or behaves in the app. */
type Exhibit = { readonly title: string; readonly element: ReactElement };

/** One file each; the title also opens the group alone: `?components=Buttons`. */
export type ExhibitGroup = { readonly title: string; readonly exhibits: readonly Exhibit[] };

export const exhibitGroups: readonly ExhibitGroup[] = [
  headers,
  buttons,
  rows,
  messages,
  states,
  choices,
  forms,
  textInputs,
  valueInputs,
  htmlTexts,
  designSystem,
  transactionParts,
];
