import { render } from '@testing-library/react-native';
import { ScrollView, StyleSheet } from 'react-native';
import * as safeArea from 'react-native-safe-area-context';

import type { NavigationHandle } from '../../core/navigation/navigation';
import { OutcomePage } from './OutcomePage';

test('begins below the status bar, also where Android has started the app for a push message', () => {
  jest.replaceProperty(safeArea, 'initialWindowMetrics', null);
  const navigation = { isFocused: () => true } as unknown as NavigationHandle;
  const { UNSAFE_getByType } = render(
    <safeArea.SafeAreaInsetsContext value={{ top: 47, right: 0, bottom: 0, left: 0 }}>
      <OutcomePage image={{}} navigation={navigation}>
        Done
      </OutcomePage>
    </safeArea.SafeAreaInsetsContext>,
  );
  const { contentContainerStyle } = UNSAFE_getByType(ScrollView).props;
  expect(StyleSheet.flatten(contentContainerStyle).paddingTop).toBe(71);
});
