/** The kinds of a timeline's rows: each has its own look. */
export const eventUITypes = {
  inProgress: 'IN_PROGRESS',
  upcoming: 'UPCOMING',
  past: 'PAST',
  missing: 'MISSING',
  pastChoices: 'PAST_CHOICES',
} as const;

export type EventUIType = (typeof eventUITypes)[keyof typeof eventUITypes];

/** An event as the service words it. */
export interface EventRecord {
  readonly title: string;
  readonly subtitle?: string;
  readonly details: string;
  readonly date: string;
}

/** One row of a timeline. */
export interface TimelineEvent extends EventRecord {
  readonly eventType: EventUIType;
}
