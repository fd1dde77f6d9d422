/**
 * An answer that a test prescribes. With neither status nor body the service's own is given, and what
 * the request asks for is done.
 */
export type Script = {
  readonly method?: string;
  /** The path without base URL and query; `*` stands for any characters. */
  readonly path?: string;
  /** The root field of a GraphQL query. */
  readonly field?: string;
  readonly times?: number;
  readonly status?: number;
  /** With a status: do what the request asks for before, as a service that fails only then. */
  readonly isDoneFirst?: boolean;
  /** Sent as JSON; a text is sent as it stands, and one that begins with "<" as a page. */
  readonly body?: unknown;
  readonly delayMs?: number;
  /** Answer only once the test releases it. */
  readonly hold?: boolean;
  /** Fields of the answer, such as `txs.0.quantity` or `txs.*.quantity`, to send as null or not at all. */
  readonly setNull?: readonly string[];
  readonly remove?: readonly string[];
  /** Break the connection in place of the answer: what the request asks for is done. */
  readonly drop?: boolean;
  /**
   * Do what the request asks only after `delayMs`, or once the test releases it. A line that breaks does
   * so at once, as if the service were still working.
   */
  readonly late?: boolean;
};

type Incoming = { readonly method: string; readonly path: string; readonly field?: string };

const matchesPath = (pattern: string, path: string): boolean => {
  const literals = pattern.split('*').map(part => part.replace(/[.+?^${}()|[\]\\]/g, '\\$&'));
  return new RegExp(`^${literals.join('.*')}$`).test(path);
};

const matches = (script: Script, request: Incoming): boolean =>
  (script.method === undefined || script.method === request.method) &&
  (script.path === undefined || matchesPath(script.path, request.path)) &&
  (script.field === undefined || script.field === request.field);

export class Scripts {
  #waiting: { readonly script: Script; left: number }[] = [];
  #held: (() => void)[] = [];

  untilReleased(): Promise<void> {
    return new Promise(resolve => this.#held.push(resolve));
  }

  /** Sends every answer that is held, and holds back none whose request is still on its way. */
  release(): void {
    const held = this.#held;
    this.#held = [];
    held.forEach(send => send());
    this.#waiting = this.#waiting.map(({ script, left }) => ({
      script: { ...script, hold: false },
      left,
    }));
  }

  add(script: Script): void {
    this.#waiting.push({ script, left: script.times ?? 1 });
  }

  clear(): void {
    this.#waiting = [];
  }

  /** The oldest script for this request; each counts down its own uses. */
  take(request: Incoming): Script | undefined {
    const found = this.#waiting.find(({ script }) => matches(script, request));
    if (found) {
      found.left -= 1;
      this.#waiting = this.#waiting.filter(({ left }) => left > 0);
    }
    return found?.script;
  }
}
