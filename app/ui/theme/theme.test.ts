/**
 * The expected Android names start with this, so getBundleId has to return the same value in the
 * test run.
 */
const BUNDLE_ID = 'com.example.participant';

/** The theme is built once when it loads, so each phone needs its own load. */
const loadThemeFor = (phone: 'ios' | 'android') => {
  // The order matters: empty the module registry, load react-native, set the platform, and only
  // then load the theme. Without the reset, the second phone would get the modules built for the
  // first; with the platform set later, the constants would already be built for the wrong one.
  jest.resetModules();
  const { Platform } = jest.requireActual<typeof import('react-native')>('react-native');
  jest.replaceProperty(Platform, 'OS', phone);
  return {
    ...jest.requireActual<typeof import('./colors')>('./colors'),
    ...jest.requireActual<typeof import('./typography')>('./typography'),
    ...jest.requireActual<typeof import('./testIds')>('./testIds'),
  };
};

// Puts back the platform that loadThemeFor replaced.
afterEach(() => jest.restoreAllMocks());

// chartPotential is the same on both phones, while the brand's own colours differ.
test('the edition of the phone gives its colours', () => {
  const ios = loadThemeFor('ios');
  expect(ios.Colors).toMatchObject({
    selectedItemColor: '#007EB3',
    primaryButtonFillColor: '#00658f',
    primaryButtonTextColor: '#ffffff',
    chartAvailable: '#66b2d1',
    chartPotential: '#adb7b9',
    bodyTextWarning: '#af2c2c',
    notificationBadge: '#db3737',
  });

  const android = loadThemeFor('android');
  expect(android.Colors).toMatchObject({
    selectedItemColor: '#0074a6',
    darkestBackgroundColor: '#004664',
    navBarHairline: '#004563',
    chartPotential: '#adb7b9',
    notificationBadge: '#CC3333',
  });
});

// An exact comparison on iOS also proves that no property is added unasked, such as a fontStyle
// beside the bold weight.
test('iOS chooses a face by weight and style, Android by family', () => {
  const ios = loadThemeFor('ios');
  expect(ios.ovTypography('H1')).toEqual({
    fontFamily: 'Proxima Nova',
    fontWeight: '100',
    fontSize: 96,
    lineHeight: 115,
    letterSpacing: -1.5,
    color: ios.Colors.headingText,
  });
  expect(ios.ovFontStyle('bold')).toEqual({ fontFamily: 'Proxima Nova', fontWeight: 'bold' });
  expect(ios.ovFontStyle('italic')).toEqual({ fontFamily: 'Proxima Nova', fontStyle: 'italic' });

  const android = loadThemeFor('android');
  // On Android the family name alone carries the light face.
  expect(android.ovTypography('H1')).not.toHaveProperty('fontWeight');
  expect(android.ovTypography('H1').fontFamily).toBe('proxima_nova_light');
  expect(android.ovFontStyle('bold')).toEqual({
    fontFamily: 'proxima_nova_bold',
    fontWeight: 'normal',
  });
});

// Each row holds the name, then the result on iOS and on Android. A name that already has the
// prefix loses it on iOS and does not get it twice on Android; an empty name gives undefined, not
// a bare prefix.
test.each([
  ['errorBar', 'errorBar', `${BUNDLE_ID}:id/errorBar`],
  [`${BUNDLE_ID}:id/errorBar`, 'errorBar', `${BUNDLE_ID}:id/errorBar`],
  ['', undefined, undefined],
  [undefined, undefined, undefined],
])('the test id of %p is %p on iOS and %p on Android', (name, onIOS, onAndroid) => {
  // tID's prefix is a constant of its module, but the platform is asked at each call, so each
  // expectation loads its own phone.
  expect(loadThemeFor('ios').tID(name)).toBe(onIOS);
  expect(loadThemeFor('android').tID(name)).toBe(onAndroid);
});
