import type { StatusBarLook } from '../web/hostBridge';
import { createCell } from './cell';

/** White signs, for the coloured header that most screens have. */
const USUAL: StatusBarLook = { text: 'light', hidden: false };

export const statusBar = createCell<StatusBarLook>(USUAL);

export const resetStatusBar = (): void => statusBar.set(USUAL);
