import { createCell } from './cell';

/** What a screen reader has said unasked, oldest first. */
export const readAloud = createCell<readonly string[]>([]);

export const readOut = (text: string): void => readAloud.set([...readAloud.get(), text]);
