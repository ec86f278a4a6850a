import { Text, VantileThemeProvider } from '@libs/design-system';
import type { ComponentProps } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import type { Story } from './story';

// Every file in ./stories stands in the gallery under its own name.
const files = require.context('./stories', false, /\.tsx$/);
const stories = files.keys().map((file: string) => ({
  name: file.replace(/^\.\/|\.tsx$/g, ''),
  story: (files(file) as { story: Story }).story,
}));

interface Props {
  brand: ComponentProps<typeof VantileThemeProvider>['brand'];
  /** Only that component, so that a test or a screenshot can look at one. */
  only?: string;
}

/** Every component of the design system in its states, under the theme of one brand. */
export const Gallery = ({ brand, only }: Props) => (
  <SafeAreaProvider>
    <VantileThemeProvider brand={brand}>
      <ScrollView style={styles.page} contentContainerStyle={styles.content} testID="gallery">
        {stories
          .filter(({ name }) => !only || name === only)
          .map(({ name, story }) => (
            <View key={name} testID={`gallery-${name}`} style={styles.story}>
              <Text type="headline-sm" accessibilityRole="header">
                {name}
              </Text>
              {Object.entries(story).map(([state, State]) => (
                <View key={state} style={styles.state}>
                  <Text type="body-sm-regular">{state}</Text>
                  <State />
                </View>
              ))}
            </View>
          ))}
      </ScrollView>
    </VantileThemeProvider>
  </SafeAreaProvider>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#ffffff' },
  content: { padding: 16, gap: 32 },
  story: { gap: 16 },
  state: { gap: 8 },
});
