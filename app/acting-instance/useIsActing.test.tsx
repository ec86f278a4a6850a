import { act, render } from '@testing-library/react-native';
import { Text } from 'react-native';
import { bringToFront, RootContext, useIsActing } from './useIsActing';

const Copy = ({ name }: { name: string }) => useIsActing('test') && <Text>{name}</Text>;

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
