/*
 * Checks which theme a platform gets, which button colours follow from a brand colour, and which
 * fonts the texts name. The Android test loads its modules anew, because the fonts are chosen
 * while they load.
 */
import { render } from '@testing-library/react-native';
import { setTheme, setThemeBasedOnPlatform } from './setTheme';
import { ThemeContext } from './ThemeContext';
import { Typography } from './Typography';

// A given colour replaces the default on android and web; on windows it is passed over, and the
// result is Mobile with #E40482.
test.each([
  ['ios', undefined, 'Mobile', '#E40482'],
  ['android', '#007EB3', 'Mobile', '#007EB3'],
  ['web', '#007EB3', 'Glenmoss', '#007EB3'],
  ['web', '', 'Glenmoss', '#E40482'],
  ['windows', '#007EB3', 'Mobile', '#E40482'],
])('on %s with the colour %s: %s in %s', (platform, color, themeName, baseBrandColor) => {
  expect(setThemeBasedOnPlatform(platform, color)).toMatchObject({ themeName, baseBrandColor });
});

test('derives the colours of buttons from the brand colour', () => {
  const mobile = setTheme('Mobile', '#007EB3').colors.button;
  // The expected pressed colour has each channel at 80 percent: 126 becomes 101 (65) and 179
  // becomes 143 (8f). The border below is at 60 percent, 76 and 107.
  expect(mobile.primary).toMatchObject({ background: '#007EB3', pressedBackground: '#00658f' });
  expect(mobile.secondary).toMatchObject({ background: '#ffffff', border: '#004c6b' });
  expect(mobile.primary).not.toHaveProperty('disabledBackground');

  const web = setTheme('Glenmoss', '#007EB3').colors.button;
  expect(web.primary).toMatchObject({ background: '#00658f', disabledText: '#ffffff' });
  expect(web.primary.danger).toMatchObject({ disabledText: 'rgba(255, 255, 255, 0.4)' });
  expect(web.tertiary).not.toHaveProperty('background');
});

test('says what is missing where a provider gives no theme', () => {
  // React also reports an error thrown while drawing on the console; this keeps it out of the
  // test's output.
  jest.spyOn(console, 'error').mockImplementation();
  const draw = () =>
    render(
      <ThemeContext value={undefined}>
        <Typography>text</Typography>
      </ThemeContext>,
    );
  expect(draw).toThrow('useTheme has to be used within <FernQuillProvider>');
});

test('on Android, texts name one of the faces that the phone has, and no weight of it', () => {
  // The order matters: the registry is emptied, then the platform is replaced in the fresh
  // react-native, and only then is setTheme loaded, so that it meets that same copy.
  jest.resetModules();
  const { Platform } = jest.requireActual<typeof import('react-native')>('react-native');
  jest.replaceProperty(Platform, 'OS', 'android');
  const { setTheme: setAndroidTheme } =
    jest.requireActual<typeof import('./setTheme')>('./setTheme');

  const { button, typography } = setAndroidTheme('Mobile');
  const bold = { fontFamily: 'proxima_nova_bold', fontWeight: 'normal' };
  expect(typography.paragraph).toMatchObject({ fontFamily: 'proxima_nova_regular' });
  expect({ ...typography.paragraphBold, ...button.buttonText }).toMatchObject(bold);
});
