import type { ReactNode } from 'react';

import { joinPhrases } from '../../core/i18n/joining';
import { formatLongJsonLocalDate } from '../../core/values/formatDates';
import type { Maybe } from '../../core/values/valueTests';
import { formatStringWithEmphasis } from '../../ui/theme/styledTemplates';

/** "Ends on May 3, 2024"; nothing when there is no such day. */
export const deadlineText = (words: string, date: Maybe<string>): string =>
  date ? joinPhrases(words, formatLongJsonLocalDate(date)) : '';

/** A sentence about a plan or an election, which says nothing without its name. */
export const sentenceAbout = (name: Maybe<string>, template: string): ReactNode =>
  name ? formatStringWithEmphasis(template, name) : '';
