import { useVantileTheme } from '@libs/design-system';
import { NavigationContainer, useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { host } from '@simulator/testing/host';
import { act, render, renderHook } from '@testing-library/react-native';
import { useNavigationBarManager } from './useNavigationBarManager';
import { useNavigationHeader } from './useNavigationHeader';

const Stack = createNativeStackNavigator();
const screensToHideNavBar = ['Cart'];
let navigation: { navigate: (name: string) => void; goBack: () => void };

const Screen = () => {
  navigation = useNavigation();
  return null;
};

const Store = ({ first }: { first: string }) => {
  useNavigationBarManager({ screensToHideNavBar });
  return (
    <Stack.Navigator initialRouteName={first}>
      <Stack.Screen name="Storefront" component={Screen} />
      <Stack.Screen name="Cart" component={Screen} />
    </Stack.Navigator>
  );
};

const takeRequests = () => host.events.splice(0).map(({ argument }) => argument?.payload);
const HIDE = '{"isVisible":false}';
const SHOW = '{"isVisible":true}';

it("hides the host's navigation bar on the named routes only, and leaves it visible", () => {
  const open = (first: string) =>
    render(
      <NavigationContainer>
        <Store first={first} />
      </NavigationContainer>,
    );
  const store = open('Storefront');
  act(() => navigation.navigate('Cart'));
  expect(takeRequests()).toEqual([HIDE]);
  act(() => navigation.goBack());
  expect(takeRequests()).toEqual([SHOW]);
  store.unmount();
  expect(takeRequests()).toEqual([]);

  const cart = open('Cart');
  expect(takeRequests()).toEqual([HIDE]);
  cart.unmount();
  expect(takeRequests()).toEqual([SHOW]);
});

it("lays a screen's own header options over the standard ones, style by style", () => {
  const setOptions = jest.fn();
  const options = { title: 'Inbox', headerStyle: {}, headerTitleStyle: { fontSize: 11 } };
  const { result } = renderHook(() => {
    useNavigationHeader({ navigation: { setOptions }, options });
    return useVantileTheme();
  });
  const { alias, global } = result.current;
  expect(setOptions).toHaveBeenLastCalledWith(
    expect.objectContaining({
      title: 'Inbox',
      headerShown: true,
      headerStyle: { backgroundColor: alias.color.brand.background.default },
      headerTitleStyle: {
        fontFamily: global.fontFamily.headline,
        fontSize: 11,
        color: alias.color.neutral.foreground.inverse,
      },
    }),
  );
});
