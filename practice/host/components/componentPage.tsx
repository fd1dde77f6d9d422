/*
 * Draws the exhibit groups as an application of its own, in place of the real app. Loading the
 * module sets the dialect and registers the component; appRunner waits for that and then runs it
 * by name. The links at the top only change the address, so choosing a group loads the page again,
 * and chosenGroups reads the choice while drawing.
 */
import { AppRegistry, ScrollView, StatusBar, StyleSheet, Text, View } from 'react-native';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { setStringsDialect } from '../../../app/core/i18n/strings';
import { setFormatDialect } from '../../../app/core/values/formatDialect';
import { createAppStore } from '../../../app/start/appStore';
import { ovTypography } from '../../../app/ui/theme/typography';
import { addressWith, chosenDialect, componentGroup } from '../address';
import { exhibitGroups } from './exhibits';

/**
 * The typography is spread first, so that the paddings after it win.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  content: { paddingBottom: 32 },
  group: { ...ovTypography('H5'), padding: 16, paddingTop: 32 },
  exhibit: { ...ovTypography('Tiny'), padding: 16, paddingBottom: 8 },
});

/** The groups that the address asks for: one by its title, or all. */
const chosenGroups = () => {
  // The title must match exactly: `Buttons` finds its group, while `buttons` finds none and so
  // brings up all of them.
  const chosen = exhibitGroups.filter(({ title }) => title === componentGroup());
  return chosen.length > 0 ? chosen : exhibitGroups;
};

/**
 * Created once per load, outside the component, so that rendering again keeps the same store and
 * its state.
 */
const store = createAppStore();

const ComponentPage = () => (
  <Provider store={store}>
    <SafeAreaProvider>
      <StatusBar barStyle="dark-content" />
      <SafeAreaView style={styles.page}>
        <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
          <nav className="groups" aria-label="Groups">
            <a href={addressWith({ components: '' })}>All</a>
            {exhibitGroups.map(({ title }) => (
              <a key={title} href={addressWith({ components: title })}>
                {title}
              </a>
            ))}
          </nav>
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
  </Provider>
);

/**
 * Imports run before this, so the exhibits' elements exist already when the dialect is set. Only
 * what components look up while rendering follows it.
 */
const dialect = chosenDialect() ?? undefined;
setStringsDialect(dialect);
setFormatDialect(dialect);
// The name has to be the one that appRunner passes to runApplication.
AppRegistry.registerComponent('Components', () => ComponentPage);
