import type { ReactElement } from 'react';

/** One state of a component, as it looks or behaves in the app. */
export type Exhibit = { readonly title: string; readonly element: ReactElement };

/** One file each; the title also opens the group alone: `?components=Buttons`. */
export type ExhibitGroup = { readonly title: string; readonly exhibits: readonly Exhibit[] };

export const exhibitGroups: readonly ExhibitGroup[] = [];
