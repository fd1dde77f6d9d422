import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

import { strings } from '../../core/i18n/strings';
import { exitFromTransactionWorkflow, type AnyRoute } from '../../core/navigation/navigation';
import type { ScreenOptionsInput } from './OvNativeStackNavigator';
import { BasicHeader } from './BasicHeader';
import { canCancel } from './headerCancelButtons';
import { HeaderRightButton } from './HeaderRightButton';

/** What any caller may pass to a screen for its header. */
interface PassedHeader {
  readonly titleOverride?: string;
}

const passedHeader = ({ params }: AnyRoute): PassedHeader => params?.props ?? {};

export const getHeaderWithTitle = (title: string | undefined): NativeStackNavigationOptions => ({
  title,
  headerTitle: () => <BasicHeader title={title} />,
});

export const getHeaderWithTitleOrOverride = (route: AnyRoute, defaultTitle: string) =>
  getHeaderWithTitle(passedHeader(route).titleOverride || defaultTitle);

export const getHeaderRightComponent = (text: string, onPress: () => void) => (
  <HeaderRightButton text={text} onPress={onPress} />
);

export const getTransactionPinHeader = ({
  route,
  navigation,
}: ScreenOptionsInput): NativeStackNavigationOptions => ({
  ...getHeaderWithTitle(passedHeader(route).titleOverride),
  headerRight: () =>
    getHeaderRightComponent(strings.button_cancel, () => exitFromTransactionWorkflow(navigation)),
});

/**
 * Cancel leaves as any other way out does: the screen itself asks first, or hides the button by a
 * parameter of its own route.
 */
export const getTransactionWorkflowHeader = ({
  route,
  navigation,
}: ScreenOptionsInput): NativeStackNavigationOptions => ({
  ...getHeaderWithTitle(passedHeader(route).titleOverride),
  headerRight: () =>
    canCancel(route) &&
    getHeaderRightComponent(strings.button_cancel, () => exitFromTransactionWorkflow(navigation)),
});
