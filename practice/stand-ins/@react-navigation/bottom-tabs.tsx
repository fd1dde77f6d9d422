import { enableScreens } from 'react-native-screens';

export * from '@react-navigation/bottom-tabs';

// As on a phone. Otherwise the other tabs lie behind the one in view, and the keyboard wanders there.
enableScreens();
