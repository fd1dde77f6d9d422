const fs = require('node:fs');
const path = require('node:path');
const { getDefaultConfig, mergeConfig } = require('@react-native/metro-config');

const packages = path.join(__dirname, 'node_modules');
const standIns = path.join(__dirname, 'practice/stand-ins');
const web = path.join(__dirname, 'practice/web');

/** Files inside packages that work otherwise in the practice page: their place, and the file to take. */
const replacedInBrowser = {
  'react-native-web/dist/exports/Alert/index.js': `${web}/Alert.ts`,
  'react-native-web/dist/exports/BackHandler/index.js': `${web}/BackHandler.ts`,
  'react-native-web/dist/exports/Dimensions/index.js': `${web}/Dimensions.ts`,
  'react-native-web/dist/exports/Linking/index.js': `${web}/Linking.ts`,
  'react-native-web/dist/exports/Modal/index.js': `${web}/Modal.tsx`,
  'react-native-web/dist/exports/RefreshControl/index.js': `${web}/RefreshControl.tsx`,
  'react-native-web/dist/exports/ScrollView/index.js': `${web}/ScrollView.tsx`,
  'react-native-web/dist/exports/StatusBar/index.js': `${web}/StatusBar.ts`,
  'react-native-web/dist/exports/StyleSheet/compiler/createReactDOMStyle.js': `${web}/createReactDOMStyle.ts`,
  'react-native-web/dist/exports/UIManager/index.js': `${web}/UIManager.ts`,
  'react-native-web/dist/exports/Text/index.js': `${web}/Text.tsx`,
  'react-native-safe-area-context/lib/module/InitialWindow.js': `${web}/InitialWindow.ts`,
  'react-native-safe-area-context/lib/module/NativeSafeAreaProvider.web.js': `${web}/NativeSafeAreaProvider.tsx`,
  '@react-navigation/bottom-tabs/lib/module/views/ScreenFallback.js': `${web}/TabScreens.tsx`,
  '@react-navigation/native/lib/module/useBackButton.js': `${packages}/@react-navigation/native/lib/module/useBackButton.native.js`,
};

/**
 * Files are swapped by their exact path, so one that an update has moved would simply stop being
 * replaced. Stopping here makes that visible before anything is bundled.
 */
const moved = Object.keys(replacedInBrowser).filter(file => !fs.existsSync(`${packages}/${file}`));
if (moved.length > 0) {
  throw new Error(`metro.config.js replaces what is no longer there: ${moved.join(', ')}`);
}

const sourceFile = filePath => ({ type: 'sourceFile', filePath });

const resolveForBrowser = (context, name) => {
  // Tells imports made inside node_modules from those of the app, as the two get different
  // versions of react-native.
  const fromPackage = context.originModulePath.startsWith(packages);

  if (name === 'react-native') {
    return sourceFile(`${web}/${fromPackage ? 'reactNativeForPackages' : 'reactNative'}.ts`);
  }
  if (name === 'react-native/Libraries/Image/AssetRegistry') {
    return context.resolveRequest(context, 'react-native-web/asset-registry', 'web');
  }
  // A package that needs a phone has a stand-in under its own name.
  const standIn = path.join(standIns, `${name}.tsx`);
  if (
    /^[@\w]/.test(name) &&
    !context.originModulePath.startsWith(standIns) &&
    fs.existsSync(standIn)
  ) {
    return sourceFile(standIn);
  }

  // Matching comes after resolution, so relative imports inside a package are caught as well. Only
  // a sourceFile result has the filePath that is looked up.
  const resolution = context.resolveRequest(context, name, 'web');
  const replacement =
    resolution.type === 'sourceFile' &&
    replacedInBrowser[path.relative(packages, resolution.filePath)];
  // A replacement can build on what it replaces.
  return replacement && replacement !== context.originModulePath
    ? sourceFile(replacement)
    : resolution;
};

module.exports = mergeConfig(getDefaultConfig(__dirname), {
  transformerPath: `${web}/transformer.js`,
  // Relative, so that the built page works below any path of a web server.
  transformer: { publicPath: 'assets' },
  resolver: {
    platforms: ['ios', 'android', 'web'],
    // The browser settings are laid over a copy of the context, so that packages offer their
    // browser builds and ".native" files are not preferred.
    resolveRequest: (context, name, platform) =>
      platform === 'web'
        ? resolveForBrowser(
            {
              ...context,
              preferNativePlatform: false,
              mainFields: ['browser', 'module', 'main'],
              unstable_conditionNames: ['browser'],
            },
            name,
          )
        : context.resolveRequest(context, name, platform),
  },
  serializer: {
    // The polyfills are for the engines on phones. They are required only when a phone build asks
    // for them.
    getPolyfills: ({ platform }) =>
      platform === 'web' ? [] : require('@react-native/js-polyfills')(),
  },
});
