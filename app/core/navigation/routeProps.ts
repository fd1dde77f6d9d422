import type * as routeNames from './routeNames';

type RouteNames = typeof routeNames;

export type RouteName = RouteNames[keyof RouteNames];

/**
 * What the screens read of their passed props, by route name. Each feature adds its routes beside
 * its screens, so that a push hands over exactly what the screen reads:
 *
 *   declare module '../core/navigation/routeProps' {
 *     interface RouteProps { [SCREEN_MESSAGE_DETAIL]: { messageListItem: Message } }
 *   }
 */
export interface RouteProps {}

/** A route that names none takes none. */
export type PropsOf<Name extends string> = Name extends keyof RouteProps
  ? RouteProps[Name]
  : Readonly<Record<string, never>>;

/** The parameters of every route that is reached through the route helpers. */
export interface PassedRouteProps<Name extends string = string> {
  readonly props: PropsOf<Name> & { readonly titleOverride: string | undefined };
}
