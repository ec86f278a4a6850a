/*
 * Builds a native stack of two screens inside a tracing context. The host's props choose the first
 * route and its parameters; without a route name the navigator starts at the screen declared
 * first, the dashboard. The link screen is reached by navigating to it with a url.
 */
import { ExternalLinkScreenScreenOptions } from '@app/external-link/ExternalLinkScreen';
import type { HostStackProps } from '@app/navigation/HostStackProps';
import { StackNavigatorIDs } from '@app/navigation/stackNavigatorIDs';
import { withNavigationEntryProvider } from '@app/providers/withEntryProvider';
import { TracingProvider } from '@libs/observability/TracingProvider';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { ProgramsHome } from './ProgramsHome';
import { ProgramsLinkScreen } from './ProgramsLinkScreen';
import { type ProgramsStackParamsList, ProgramsStackRoutes } from './routes';

/**
 * The id is part of the navigator's type, so it has to match the one given to Stack.Navigator
 * below.
 */
const Stack = createNativeStackNavigator<ProgramsStackParamsList, StackNavigatorIDs.Programs>();

/**
 * Whatever is left of the props after initialRouteName is read as a map from a route's name to
 * that screen's parameters.
 */
const Screens = ({ initialRouteName, ...initialParams }: HostStackProps<ProgramsStackParamsList>) => (
  <TracingProvider moduleType="stack" moduleName="programs" squad="rte-programs">
    <Stack.Navigator id={StackNavigatorIDs.Programs} initialRouteName={initialRouteName}>
      <Stack.Screen
        name={ProgramsStackRoutes.ProgramsHome}
        getComponent={() => ProgramsHome}
        initialParams={initialParams[ProgramsStackRoutes.ProgramsHome]}
        options={{ headerShown: false }}
      />
      <Stack.Screen
        name={ProgramsStackRoutes.ExternalLinkScreen}
        getComponent={() => ProgramsLinkScreen}
        options={ExternalLinkScreenScreenOptions}
      />
    </Stack.Navigator>
  </TracingProvider>
);

/** The host's tab for customers who follow a programme. */
export const ProgramsStack = withNavigationEntryProvider(Screens);
