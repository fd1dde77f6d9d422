import type { FunctionComponent } from 'react';

import { strings, type StringCatalogueTable } from '../../core/i18n/strings';
import type { ScreenProps } from '../../core/navigation/navigation';
import type { RouteDefinition, ScreenOptions, ScreenOptionsInput } from './OvNativeStackNavigator';
import { getHeaderWithTitle, getHeaderWithTitleOrOverride } from './headers';

type TextKey = keyof StringCatalogueTable;

/**
 * One line in the table of a stack: the route, its screen, and over it a text of the catalogue or
 * whatever else the header shows. A screen that reads the props of another route does not compile.
 * The function gives the same screen each time; its code is first loaded when the screen is opened.
 */
export const route = <Name extends string>(
  routeName: Name,
  getScreen: () => FunctionComponent<ScreenProps<NoInfer<Name>>>,
  header?: TextKey | ScreenOptions,
): RouteDefinition<Name> => ({
  routeName,
  getScreen,
  navigationOptions:
    typeof header === 'string' ? () => getHeaderWithTitle(strings[header]) : header,
});

/** For a screen that whoever opens it may title; else it has this text, or none. */
export const titledByCaller =
  (otherwise?: TextKey) =>
  ({ route: opened }: ScreenOptionsInput) =>
    getHeaderWithTitleOrOverride(opened, otherwise ? strings[otherwise] : '');
