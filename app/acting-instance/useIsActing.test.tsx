import { act, render } from '@testing-library/react-native';
import { Text } from 'react-native';
import { bringToFront, RootContext, useIsActing } from './useIsActing';

const Copy = ({ name, role = 'test' }: { name: string; role?: string }) => useIsActing(role) && <Text>{name}</Text>;

it('lets one of several roots act: the one that was touched last, else the newest', () => {
  const roots = ['first', 'second', 'third'].map((name) => ({
    name,
    ...render(
      <RootContext value={name as never}>
        <Copy name={name} />
      </RootContext>,
    ),
  }));
  const getActing = () => roots.filter(({ name, queryByText }) => queryByText(name)).map(({ name }) => name);
  expect(getActing()).toEqual(['third']);

  act(() => bringToFront('first' as never));
  expect(getActing()).toEqual(['first']);
  roots.shift()?.unmount();
  expect(getActing()).toEqual(['third']);
});

it('lets a touched root act in all its roles, also where another root came later', () => {
  const renderCopy = (root: string, role: string) =>
    render(
      <RootContext value={root as never}>
        <Copy name={root} role={role} />
      </RootContext>,
    );
  const links = renderCopy('store', 'links');
  renderCopy('home', 'links');
  renderCopy('store', 'save');
  act(() => bringToFront('store' as never));
  expect(links.queryByText('store')).not.toBeNull();
});
