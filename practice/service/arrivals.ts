/** What reaches a participant outside the app: a feature adds it to `world.arrivals`. */
export type Arrival = {
  readonly kind: 'text' | 'call' | 'email';
  /** The number or address. */
  readonly to: string;
  readonly content: string;
};
