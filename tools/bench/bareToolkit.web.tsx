/*
 * Mounts an app that sets up a set of libraries and draws one screen with one short text. The
 * clients are made once, at module level, and handed to the providers that wrap the navigator;
 * registering and running the component comes last, when everything it uses exists.
 */
import 'expo';
import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { WebTracerProvider } from '@opentelemetry/sdk-trace-web';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import i18next from 'i18next';
import { AppRegistry, Text } from 'react-native';
import { getVersion } from 'react-native-device-info';
import Animated from 'react-native-reanimated';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import Svg from 'react-native-svg';
import { setupURLPolyfill } from 'react-native-url-polyfill';

/** What an empty app of these libraries costs before it has a line of its own: the measure for the layer's start-up. */
setupURLPolyfill();
new WebTracerProvider().register();
void i18next.init({ lng: 'en', resources: {} });
const queryClient = new QueryClient();
/**
 * The link is empty, so the client is fully built and provided but has no network to talk to.
 */
const apolloClient = new ApolloClient({
  cache: new InMemoryCache(),
  link: ApolloLink.empty(),
  defaultOptions: { watchQuery: { errorPolicy: 'all' } },
});
const Stack = createNativeStackNavigator();

const Screen = () => (
  <Animated.View>
    <Svg />
    <Text>Welcome{getVersion()}</Text>
  </Animated.View>
);

const Bare = () => (
  <QueryClientProvider client={queryClient}>
    <ApolloProvider client={apolloClient}>
      <SafeAreaProvider>
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen name="Welcome" component={Screen} />
          </Stack.Navigator>
        </NavigationContainer>
      </SafeAreaProvider>
    </ApolloProvider>
  </QueryClientProvider>
);

AppRegistry.registerComponent('Bare', () => Bare);
// The page needs an element with the id root before this script runs; bare.html places its div
// ahead of the script tag for that.
AppRegistry.runApplication('Bare', { rootTag: document.getElementById('root') as never });
