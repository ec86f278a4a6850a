/*
 * Shows TabGroup on its own and as the tab bar of a React Navigation navigator. For most of the
 * plain stories a wrapper turns titles into tabs and keeps the active index. The navigator story
 * keeps its state in its own navigation container instead.
 */
import { createTabGroupNavigator, TabGroup, Text } from '@libs/design-system';
import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';
import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Story } from '../story';

const categories = ['All', 'Family friendly', 'Quick', 'Vegetarian', 'Calorie smart', 'Premium', 'Desserts'];
const styles = StyleSheet.create({ screen: { height: 160 } });

/**
 * Starts at the first title. The props after the spread win, so a story can't override the tabs or
 * the active index.
 */
const Tabs = ({ titles, ...props }: { titles: string[] } & Partial<ComponentProps<typeof TabGroup>>) => {
  const [active, setActive] = useState(0);
  return (
    <TabGroup
      {...props}
      tabs={titles.map((title) => ({ title }))}
      activeTabIndex={active}
      onTabIndexChange={setActive}
    />
  );
};

const Meals = () => <Text>Twelve meals</Text>;
const Supplements = () => <Text>Three supplements</Text>;
/**
 * Created once at module level, because creating it during a render would give new component types
 * each time and remount the screens.
 */
const Navigator = createTabGroupNavigator();

export const story: Story = {
  plain: () => <Tabs titles={['Per serving', 'Per 100 g']} />,
  'full width': () => <Tabs testID="wide-tabs" titles={['Per serving', 'Per 100 g']} expandToFullWidth />,
  'with dividers and without lines': () => (
    <Tabs testID="divided-tabs" titles={['Meals', 'Drinks', 'Snacks']} withDivider hideBorderBottom />
  ),
  'with icons': () => (
    <TabGroup
      testID="icon-tabs"
      tabs={[
        { title: 'Chosen', icon: 'CheckmarkFilled16' },
        { title: 'Skipped', icon: 'CloseOutline16' },
      ]}
      activeTabIndex={1}
      onTabIndexChange={() => {}}
    />
  ),
  scrollable: () => <Tabs testID="scrollable-tabs" titles={categories} scrollable />,
  // The independent tree lets this container sit inside another one, which React Navigation
  // otherwise rejects. Turning off documentTitle keeps the stories from renaming the browser page.
  // The route "Supplements" shows as "Extras" in its tab.
  navigator: () => (
    <View style={styles.screen}>
      <NavigationIndependentTree>
        <NavigationContainer documentTitle={{ enabled: false }}>
          <Navigator.Navigator screenOptions={{ tabGroupExpandToFullWidth: true }}>
            <Navigator.Screen name="Meals" component={Meals} />
            <Navigator.Screen
              name="Supplements"
              component={Supplements}
              options={{ tabGroupItemTitle: 'Extras', tabGroupItemIcon: 'CheckmarkFilled16' }}
            />
          </Navigator.Navigator>
        </NavigationContainer>
      </NavigationIndependentTree>
    </View>
  ),
};
