/*
 * Answers the app's GraphQL queries from one schema that the features make up together.
 * `graphqlRoute` joins their types and merges their root functions once, when the route is made,
 * and then runs each request against both, with the call as the context.
 */
import { buildSchema, graphqlSync, Kind, parse } from 'graphql';
import { fieldOf, textOf } from './record';
import { json, refusal } from './routes';
import type { Route, SignedInCall } from './routes';

type Arguments = Readonly<Record<string, unknown>>;

/** What a feature adds: types that extend `Query`, and the functions that answer its root fields. */
export type QueryFeature = {
  readonly types: string;
  readonly root: Readonly<Record<string, (given: Arguments, call: SignedInCall) => unknown>>;
};

/** The first root field tells queries apart; the app gives them no names. */
export const rootField = (body: unknown): string | undefined => {
  // `parse` throws on a syntax error, and an empty source is one too, so a body without a query
  // also ends in undefined.
  try {
    const [operation] = parse(textOf(body, 'query') ?? '').definitions.filter(
      definition => definition.kind === Kind.OPERATION_DEFINITION,
    );
    const selected = operation?.selectionSet.selections[0];
    return selected?.kind === Kind.FIELD ? selected.name.value : undefined;
  } catch {
    return undefined;
  }
};

const isArguments = (value: unknown): value is Arguments =>
  typeof value === 'object' && value !== null;

export const graphqlRoute = (features: readonly QueryFeature[]): Route => {
  // `Query` starts without fields, and features have to extend it: a second definition of the type
  // would make `buildSchema` throw.
  const schema = buildSchema(['type Query', ...features.map(({ types }) => types)].join('\n'));
  const rootValue = Object.assign({}, ...features.map(({ root }) => root));
  return {
    method: 'POST',
    path: 'graphql',
    answer: call => {
      if (call.headers.employeeid !== call.account.identity.employeePK) {
        return refusal(403, 'OTHER_ACCOUNT');
      }
      const variables = fieldOf(call.body, 'variables');
      // Root functions have to answer synchronously; `graphqlSync` throws when one returns a
      // promise.
      return json(
        graphqlSync({
          schema,
          source: textOf(call.body, 'query') ?? '',
          rootValue,
          contextValue: call,
          variableValues: isArguments(variables) ? variables : {},
        }),
      );
    },
  };
};
