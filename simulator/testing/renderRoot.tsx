import '@features/register';
import { deepLinkQueue } from '@app/links/deepLinkQueue';
import { forgetLinks } from '@app/links/linkEvents';
import { setupExecuteDeeplinkListener } from '@app/links/setupExecuteDeeplinkListener';
import { resetCustomerStores } from '@app/sign-out/onSignOut';
import { queryClient } from '@bridge/queryClient';
import type { AppConfig } from '@bridge/repositories/appConfig';
import { setupListeners } from '@bridge/repositories/setupListeners';
import { setupCrmProvidersListener } from '@features/messages/crm/setupCrmProvidersListener';
import { graphQLClient } from '@libs/network/graphql/client';
import { act, cleanup, render, userEvent } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';
import { getCastMember } from '../cast';
import { gatewayControls } from '../gateway/controls';
import { host } from './host';

type Market = Partial<Pick<AppConfig, 'brand' | 'country' | 'locale'>>;

interface Options extends Market {
  /** What the host hands over: for a stack, `initialRouteName` and each route's parameters. */
  props?: Record<string, unknown>;
  /** Left out for a guest. Brings a brand and a market along, unless others are named. */
  customer?: string;
}

// Also while a test's clock stands still.
const { setTimeout: wait } = globalThis;

/** What follows finds the layer, its host and the gateway as after a first launch. */
export const leaveRoot = async () => {
  cleanup();
  host.signOut();
  // The queries of closed screens end a moment later: not in the middle of the next test.
  await new Promise((resolve) => wait(resolve));
  queryClient.clear();
  await graphQLClient.clearStore();
  resetCustomerStores();
  deepLinkQueue.reset();
  forgetLinks();
  host.reset();
  gatewayControls.reset();
};

afterEach(leaveRoot);

const getMarket = (customer?: string): Market => {
  if (!customer) return {};
  const { brand, country, locale } = getCastMember(customer);
  return { brand, country, locale };
};

/** Finds the component that the layer registered under a name, as the host's toolkit does when it mounts a root. */
const getRoot = (name: string): ComponentType<Record<string, unknown>> => {
  let Root: ComponentType<Record<string, unknown>> | undefined;
  AppRegistry.setComponentProviderInstrumentationHook((provider) => {
    Root = provider() as typeof Root;
    throw new Error('Found: the tests have a renderer of their own');
  });
  try {
    AppRegistry.runApplication(name, { rootTag: 1, initialProps: {} });
  } catch (error) {
    if (!Root) throw error;
  }
  return Root as NonNullable<typeof Root>;
};

/** Mounts a registered root with its real providers and caches; only the host and the gateway are simulated. */
export const renderRoot = async (name: string, { props = {}, customer, ...market }: Options = {}) => {
  if (customer) host.signIn(customer);
  await host.configure({ ...getMarket(customer), ...market });
  const listening = setupListeners();
  setupExecuteDeeplinkListener();
  setupCrmProvidersListener();
  await listening;
  const Root = getRoot(name);
  const result = render(<Root {...props} />);
  // The host's first answers come before anything can be seen.
  await act(async () => undefined);
  return { ...result, user: userEvent.setup(), host, gateway: gatewayControls };
};
