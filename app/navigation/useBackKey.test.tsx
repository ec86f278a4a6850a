import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render } from '@testing-library/react-native';
import { BackHandler, Platform, Text } from 'react-native';
import { bringToFront, RootContext } from '../acting-instance/useIsActing';
import { LinkedNavigationContainer } from '../links/LinkedNavigationContainer';

const Stack = createNativeStackNavigator<{ First: undefined; Second: undefined }>();

const mount = (name: string) => {
  const root = render(
    <RootContext value={name as never}>
      <LinkedNavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="First">
            {({ navigation }) => <Text onPress={() => navigation.navigate('Second')}>first screen</Text>}
          </Stack.Screen>
          <Stack.Screen name="Second">{() => <Text>second screen</Text>}</Stack.Screen>
        </Stack.Navigator>
      </LinkedNavigationContainer>
    </RootContext>,
  );
  fireEvent.press(root.getByText('first screen'));
  return root;
};

it('takes the customer back in the root that they look at, and in no other', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const listeners: (() => unknown)[] = [];
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, listener) => {
    listeners.push(listener);
    return { remove: () => void listeners.splice(listeners.indexOf(listener), 1) };
  });
  const leave = jest.spyOn(BackHandler, 'exitApp').mockImplementation(() => undefined);
  const press = () => act(() => void [...listeners].reverse().some((listener) => listener()));

  const home = mount('home');
  const store = mount('store');
  act(() => bringToFront('home' as never));
  press();
  expect(home.queryByText('second screen')).toBeNull();
  press();
  expect(leave).toHaveBeenCalledTimes(1);
  expect(store.getByText('second screen')).toBeOnTheScreen();
});
