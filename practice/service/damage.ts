import type { Answer } from './routes';
import type { Script } from './scripts';

const isRecord = (value: unknown): value is object => typeof value === 'object' && value !== null;

/** Changes the fields at the end of a path; `*` stands for each entry of a list. */
const changeAt = (
  value: unknown,
  [name = '', ...rest]: readonly string[],
  change: (holder: object, name: string) => void,
): void => {
  if (!isRecord(value)) {
    return;
  }
  for (const each of name === '*' ? Object.keys(value) : [name]) {
    if (rest.length > 0) {
      changeAt(Reflect.get(value, each), rest, change);
    } else if (each in value) {
      change(value, each);
    }
  }
};

/** An otherwise true answer without the fields that a test takes from it. */
export const damaged = (answer: Answer, { setNull = [], remove = [] }: Script): Answer => {
  if (setNull.length + remove.length === 0 || typeof answer.body !== 'string') {
    return answer;
  }
  const body: unknown = JSON.parse(answer.body);
  for (const path of setNull) {
    changeAt(body, path.split('.'), (holder, name) => Reflect.set(holder, name, null));
  }
  for (const path of remove) {
    changeAt(body, path.split('.'), Reflect.deleteProperty);
  }
  return { ...answer, body: JSON.stringify(body) };
};
