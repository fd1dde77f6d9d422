/*
 * Shows one of the firm's apps as a row of icon, text and button, where the button opens the app
 * or its store page. An effect asks the app whether it is installed, and the answer picks the
 * button's action, its label and its test id.
 */
import { useEffect, useState } from 'react';
import { AppState, Image, StyleSheet, Text, View } from 'react-native';

import { strings } from '../../core/i18n/strings';
import { PlatformTouchable } from '../../ui/buttons/PlatformTouchable';
import { Colors } from '../../ui/theme/colors';
import { tID } from '../../ui/theme/testIds';
import { ovFontStyle, ovTypography } from '../../ui/theme/typography';
import { useHasEnlargedTexts } from '../../ui/theme/useHasEnlargedTexts';
import type { ZalbrookApp } from './zalbrookApps';

/**
 * The row wraps, and the minimum width of the texts decides when the button moves down. Enlarged
 * texts claim 70% instead of 40%, so that happens sooner.
 */
const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    backgroundColor: Colors.contentBackground,
    flexDirection: 'row',
    flexWrap: 'wrap',
    padding: 12,
  },
  icon: { borderRadius: 10, height: 44, width: 44 },
  // Beside less than that the button has the next line.
  texts: { flex: 1, marginLeft: 12, marginRight: 4, minWidth: '40%' },
  enlargedTexts: { minWidth: '70%' },
  text: ovTypography('Body'),
  textAboveName: { ...ovTypography('Small'), color: Colors.cardTitle },
  button: {
    alignItems: 'flex-end',
    justifyContent: 'center',
    marginLeft: 'auto',
    minHeight: 44,
    minWidth: 44,
  },
  buttonText: {
    ...ovTypography('Small'),
    ...ovFontStyle('bold'),
    color: Colors.lightBackgroundInteractiveColor,
  },
});

type ZalbrookAppCellProps = {
  readonly app: ZalbrookApp;
  readonly text: string;
  /** The app's name, on a line of its own. */
  readonly name?: string;
};

/** Leads to one of the firm's apps, or to the store that has it. */
export const ZalbrookAppCell = ({ app, text, name }: ZalbrookAppCellProps) => {
  const isEnlarged = useHasEnlargedTexts();
  // Until the first answer arrives the app counts as missing, so the button leads to the store
  // page.
  const [isInstalled, setIsInstalled] = useState(false);

  // `app` should be a lasting object, such as a module constant: a new one on each render would
  // ask and subscribe again each time.
  useEffect(() => {
    // No `catch` is needed here because `isInstalled` turns its failures into false.
    const ask = () => void app.isInstalled().then(setIsInstalled);
    ask();
    // The participant may come back from the store with the app.
    const subscription = AppState.addEventListener('change', ask);
    // Without this, a cell that is gone would go on asking at each change of the app's state.
    return () => subscription.remove();
  }, [app]);

  // With the prefix 'zbWealthManagement' a missing app gives 'zbWealthManagementInstallButton',
  // and the label inside adds 'Text' to that.
  const buttonID = app.testIDPrefix && !isInstalled ? `${app.testIDPrefix}InstallButton` : '';

  return (
    <View style={styles.row}>
      <Image
        source={app.icon}
        style={styles.icon}
        testID={tID(app.testIDPrefix && `${app.testIDPrefix}AppIcon`)}
      />
      <View style={[styles.texts, isEnlarged && styles.enlargedTexts]}>
        <Text style={name ? styles.textAboveName : styles.text}>{text}</Text>
        {name ? <Text style={styles.text}>{name}</Text> : null}
      </View>
      <PlatformTouchable
        onPress={isInstalled ? app.open : app.openStorePage}
        testID={tID(buttonID)}
      >
        <View style={styles.button}>
          <Text style={styles.buttonText} testID={tID(buttonID && `${buttonID}Text`)}>
            {(isInstalled ? strings.zb_wealth_management_open : app.getInstallText()).toUpperCase()}
          </Text>
        </View>
      </PlatformTouchable>
    </View>
  );
};
