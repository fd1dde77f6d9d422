/*
 * Draws the app's navigation headers without the screens below them. Each bar is a small navigator
 * of its own, cut to a fixed height, so that many can stand on one page with separate navigation
 * states. An exhibit supplies a function that returns the options, and the native stack calls it
 * to learn the title and what stands on the right.
 */
import { NavigationContainer, type ParamListBase } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { isPlatformIOS } from '../../../app/core/device/device';
import type { NavigationHandle } from '../../../app/core/navigation/navigation';
import { BasicSingleLineHeader } from '../../../app/ui/navigation/BasicSingleLineHeader';
import { HeaderRightButton } from '../../../app/ui/navigation/HeaderRightButton';
import { MultilineHeader } from '../../../app/ui/navigation/MultilineHeader';
import { OpenInExternalAppIcon } from '../../../app/ui/navigation/OpenInExternalAppIcon';
import { getHeaderWithTitle } from '../../../app/ui/navigation/headers';
import {
  defaultStackNavigatorConfig,
  getIdpStackNavigatorConfig,
} from '../../../app/ui/navigation/stackAppearance';
import { Branding } from '../../../app/ui/theme/colors';
import type { ExhibitGroup } from './exhibits';

const Stack = createNativeStackNavigator<ParamListBase>();

const Nothing = () => null;

/**
 * Zero insets for everything inside a bar: it sits in the middle of a page, where there is no
 * status bar above it to leave room for.
 */
const WITHOUT_STATUS_BAR = { bottom: 0, left: 0, right: 0, top: 0 };

type Options = (input: { readonly navigation: NavigationHandle }) => NativeStackNavigationOptions;

/**
 * The initial routes decide whether there is a screen to go back to. By default they are before
 * and shown; with isFirst, shown is alone. No index is given, so the stack takes the last route as
 * the current one, and shown must stay last. The document title is switched off because otherwise
 * these containers would compete for the title of the browser tab.
 */
const bar = (options: Options, { isFirst = false, stack = defaultStackNavigatorConfig } = {}) => (
  <SafeAreaInsetsContext value={WITHOUT_STATUS_BAR}>
    <View style={{ height: isPlatformIOS() ? 45 : 57, marginBottom: 8 }}>
      <NavigationContainer
        documentTitle={{ enabled: false }}
        initialState={{ routes: [...(isFirst ? [] : [{ name: 'before' }]), { name: 'shown' }] }}
      >
        <Stack.Navigator screenOptions={stack}>
          <Stack.Screen component={Nothing} name="before" />
          <Stack.Screen component={Nothing} name="shown" options={options} />
        </Stack.Navigator>
      </NavigationContainer>
    </View>
  </SafeAreaInsetsContext>
);

/**
 * Returns the options function itself, so its result goes straight into bar, while
 * getHeaderWithTitle returns plain options and needs an arrow around it.
 */
const withButton =
  (title: string, text: string, isDisabled = false): Options =>
  () => ({
    ...getHeaderWithTitle(title),
    // Stands after the spread, so that it wins over a headerRight that the spread options might
    // bring.
    headerRight: () => (
      <HeaderRightButton isDisabled={isDisabled} onPress={() => undefined} text={text} />
    ),
  });

export const headers: ExhibitGroup = {
  title: 'Headers',
  exhibits: [
    {
      title: 'First and pushed screens',
      element: (
        <>
          {bar(() => getHeaderWithTitle('Portfolio'), { isFirst: true })}
          {bar(() => getHeaderWithTitle('Grant Details'))}
          {bar(() => getHeaderWithTitle('Change Transaction Password'))}
          {bar(() => getHeaderWithTitle('Employee Stock Purchase Plan 2027'))}
          {bar(withButton('Sell Shares', 'Cancel'))}
          {bar(withButton('Order Details', 'Change', true))}
          {bar(withButton('Zustimmungserklärung zur Ausübung', 'Abbrechen'))}
        </>
      ),
    },
    {
      title: 'MultilineHeader and BasicSingleLineHeader',
      element: (
        <>
          {bar(() => ({
            headerTitle: () => <MultilineHeader subtitle="Step 2 of 4" title="Enrol" />,
          }))}
          {bar(() => ({
            headerTitle: () => (
              <MultilineHeader subtitle="Schritt 2 von 4" title="Beiträge ändern oder beenden" />
            ),
          }))}
          {bar(() => ({ headerTitle: () => <BasicSingleLineHeader title="Zahlungsempfänger" /> }))}
        </>
      ),
    },
    {
      title: 'OpenInExternalAppIcon',
      element: bar(() => ({
        ...getHeaderWithTitle('Statement'),
        headerRight: () => <OpenInExternalAppIcon />,
      })),
    },
    {
      title: 'Extra sign-in steps',
      element: bar(
        () => ({
          // Here the stack config is passed as a function, which screenOptions accepts as well as
          // an object.
          headerRight: () => (
            <HeaderRightButton
              text="Cancel"
              textStyle={{ color: Branding.primary.base.background }}
            />
          ),
          title: 'Verify',
        }),
        { isFirst: true, stack: () => getIdpStackNavigatorConfig(undefined) },
      ),
    },
  ],
};
