/*
 * Runs the navigator in a real `NavigationContainer` and presses its tabs, to check titles, focus
 * and a prevented press.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { createTabGroupNavigator } from './createTabGroupNavigator';

it('shows each screen as a tab and lets a listener keep the focus where it is', () => {
  const Tabs = createTabGroupNavigator();
  // Prevents each `tabPress` it hears, which must keep its screen from getting the focus.
  const prevent = jest.fn((event: { preventDefault: () => void }) => event.preventDefault());
  render(
    <NavigationContainer>
      <Tabs.Navigator>
        <Tabs.Screen name="Meals">{() => <Text>Twelve meals</Text>}</Tabs.Screen>
        <Tabs.Screen name="Supplements" options={{ tabGroupItemTitle: 'Extras', tabGroupScrollable: true }}>
          {() => <Text>Three supplements</Text>}
        </Tabs.Screen>
        <Tabs.Screen name="Locked" listeners={{ tabPress: prevent }}>
          {() => <Text>Locked</Text>}
        </Tabs.Screen>
      </Tabs.Navigator>
    </NavigationContainer>,
  );
  // Finds the tab anew for each press: `tabGroupScrollable` is set on one screen only, so the row
  // changes its form when that screen gets the focus.
  const press = (name: string) => act(() => fireEvent.press(screen.getByRole('button', { name })));

  press('Extras');
  expect(screen.getByRole('button', { name: 'Extras', selected: true })).toBeTruthy();
  press('Locked');
  expect(prevent).toHaveBeenCalledTimes(1);
  // The listener was heard, yet the focus stayed on the tab pressed before.
  expect(screen.getByRole('button', { name: 'Extras', selected: true })).toBeTruthy();
});
