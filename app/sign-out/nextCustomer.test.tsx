import { gql, type TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { queryClient } from '@bridge/queryClient';
import { setupListeners } from '@bridge/repositories/setupListeners';
import { FavoriteProductDocument } from '@graphql';
import { useCustomerInfo } from '@libs/network/data/customer/customerInfo';
import { graphQLClient } from '@libs/network/graphql/client';
import { gatewayControls } from '@simulator/gateway/controls';
import { host } from '@simulator/testing/host';
import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Button, Text } from 'react-native';
import { useMutateSignIn } from '../operations/hostMutations';
import { CacheProvider } from '../providers/CacheProvider';
import { onSignOut } from './onSignOut';

const query: TypedDocumentNode<{ customer: { id: string } | null }> = gql`query GetCustomer { customer { id } }`;

const Screen = () => {
  const [steps, setSteps] = useState(0);
  const { data, error } = useQuery(query);
  const info = useCustomerInfo({});
  return (
    <>
      <Button title={`Step ${steps}`} onPress={() => setSteps(steps + 1)} />
      <Text>{`${info.data?.firstName ?? info.status} ${error ? 'refused' : data?.customer?.id.slice(-2)}`}</Text>
    </>
  );
};

const open = () => {
  render(
    <CacheProvider>
      <Screen />
    </CacheProvider>,
  );
  return userEvent.setup();
};

beforeEach(async () => {
  for (const level of ['debug', 'error'] as const) jest.spyOn(console, level).mockImplementation(() => undefined);
  await setupListeners();
  host.signOut();
  host.events.length = 0;
  gatewayControls.reset();
});

it('starts the screens anew when another customer follows, and keeps what that one has begun', async () => {
  host.signIn('active');
  const user = open();
  expect(await screen.findByText('Alma 11')).toBeOnTheScreen();
  await user.press(screen.getByRole('button', { name: 'Step 0' }));

  let basket = 'of Alma';
  const stop = onSignOut(() => (basket = ''));
  let first: Promise<unknown> | undefined;
  await act(async () => {
    host.signIn('new');
    basket = 'of Nora';
    first = graphQLClient.query({ query, fetchPolicy: 'network-only' });
  });

  expect(await first).toMatchObject({ data: { customer: { id: expect.stringMatching(/13$/) } } });
  expect(await screen.findByText('Nora 13')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Step 0' })).toBeOnTheScreen();
  expect(basket).toBe('of Nora');
  stop();
});

it('asks again for a customer what a guest was refused, and signs nobody out', async () => {
  open();
  expect(await screen.findByText('error refused')).toBeOnTheScreen();

  host.events.length = 0;
  act(() => host.signIn('active'));
  expect(await screen.findByText('Alma 11')).toBeOnTheScreen();
  expect(host.events.map(({ name }) => name)).not.toContain('updateSignOut');

  act(() => host.signOut());
  expect(await screen.findByText('error refused')).toBeOnTheScreen();
});

it("keeps the answer to one customer's change out of the next one's cache", async () => {
  host.signIn('active');
  const release = gatewayControls.hold('FavoriteProduct');
  const favorite = { productId: 'meal-1', isFavorite: true };
  const change = graphQLClient.mutate({ mutation: FavoriteProductDocument, variables: { favorite } as never });
  const outcome = expect(change).rejects.toMatchObject({ name: 'CustomerGoneError' });
  await waitFor(() => expect(gatewayControls.requests.at(-1)?.operation).toBe('FavoriteProduct'));

  host.signIn('new');
  release();
  await outcome;
  expect(JSON.stringify(graphQLClient.extract())).not.toContain('meal-1');
});

it('asks for GraphQL texts again in a new language', async () => {
  host.signIn('active');
  open();
  expect(await screen.findByText('Alma 11')).toBeOnTheScreen();
  await act(() => host.configure({ locale: 'es-ES' as never }));
  await waitFor(() => {
    const operation = gatewayControls.requests.findLast(({ path }) => path.includes('graphql'));
    expect(operation?.headers['accept-language']).toBe('es-ES');
  });
  await act(() => host.configure({ locale: 'en-US' as never }));
});

it('keeps no password', async () => {
  const Form = () => {
    const { mutate, isSuccess } = useMutateSignIn();
    const credentials = { username: 'alma@example.com', password: 'dinner' };
    return <Button title={isSuccess ? 'In' : 'Sign in'} onPress={() => mutate(credentials)} />;
  };
  render(
    <CacheProvider>
      <Form />
    </CacheProvider>,
  );
  await userEvent.setup().press(screen.getByRole('button'));
  expect(await screen.findByRole('button', { name: 'In' })).toBeOnTheScreen();
  const mutations = queryClient.getMutationCache().getAll();
  expect(mutations).toHaveLength(1);
  expect(JSON.stringify(mutations.map(({ state }) => state))).not.toContain('dinner');
});
