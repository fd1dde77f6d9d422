import { Scripts } from './scripts';
import { Tokens } from './tokens';

export type LoggedRequest = {
  readonly method: string;
  readonly path: string;
  /** The root field of a GraphQL query. */
  readonly field?: string;
  readonly headers: Readonly<Record<string, string | readonly string[] | undefined>>;
  readonly body: unknown;
  /** Absent until it is answered, and for good when it never is. */
  status?: number;
};

/** One set of participants and all that they did. Each base URL has its own. */
export class World {
  readonly tokens = new Tokens();
  readonly scripts = new Scripts();
  readonly log: LoggedRequest[] = [];
}
