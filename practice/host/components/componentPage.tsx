import { AppRegistry, ScrollView, StyleSheet, Text, View } from 'react-native';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { ColorPaletteContextProvider } from '../../../app/ui/theme/ColorPaletteContext';
import { componentGroup } from '../address';
import { runOnPhone } from '../appRunner';
import { exhibitGroups } from './exhibits';

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  content: { paddingBottom: 32 },
  group: { padding: 16, paddingTop: 32, fontSize: 24, fontWeight: 'bold' },
  exhibit: { padding: 16, paddingBottom: 8, fontSize: 13, color: '#56696e' },
});

/** The groups that the address asks for: one by its title, or all. */
const chosenGroups = () => {
  const chosen = exhibitGroups.filter(({ title }) => title === componentGroup());
  return chosen.length > 0 ? chosen : exhibitGroups;
};

const ComponentPage = () => (
  <ColorPaletteContextProvider>
    <SafeAreaProvider>
      <SafeAreaView style={styles.page}>
        <ScrollView contentContainerStyle={styles.content}>
          {chosenGroups().map(({ title, exhibits }) => (
            <View key={title} role="region" aria-label={title}>
              <Text role="heading" style={styles.group}>
                {title}
              </Text>
              {exhibits.map(exhibit => (
                <View key={exhibit.title} testID={exhibit.title}>
                  <Text style={styles.exhibit}>{exhibit.title}</Text>
                  {exhibit.element}
                </View>
              ))}
            </View>
          ))}
        </ScrollView>
      </SafeAreaView>
    </SafeAreaProvider>
  </ColorPaletteContextProvider>
);

export const showComponents = (): void => {
  AppRegistry.registerComponent('Components', () => ComponentPage);
  runOnPhone('Components', {});
};
