import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { icons } from '../../drawings/icons';
import { VantileThemeProvider } from '../../theme/VantileThemeProvider';
import { IconButtonToggle } from './IconButtonToggle';

const renderToggle = (props: Partial<ComponentProps<typeof IconButtonToggle>>) => {
  const onToggle = jest.fn();
  render(
    <VantileThemeProvider brand="dunmoric">
      <IconButtonToggle
        activeIcon="HeartFilled24"
        inactiveIcon="HeartOutline24"
        altText="Favourite"
        onToggle={onToggle}
        {...props}
      />
    </VantileThemeProvider>,
  );
  const press = () => fireEvent.press(screen.getByRole('button', { name: 'Favourite' }));
  const isActive = () => screen.UNSAFE_queryAllByType(icons.HeartFilled24).length > 0;
  return { onToggle, press, isActive };
};

it('keeps its own state and reports each change', () => {
  const { onToggle, press, isActive } = renderToggle({ defaultActive: true });
  expect(isActive()).toBe(true);
  press();
  expect(isActive()).toBe(false);
  press();
  expect(onToggle.mock.calls).toEqual([[false], [true]]);
});

it('shows what its owner says', () => {
  const { onToggle, press, isActive } = renderToggle({ isActive: false });
  press();
  press();
  expect(onToggle.mock.calls).toEqual([[true], [true]]);
  expect(isActive()).toBe(false);
});

it('reports nothing while disabled', () => {
  const { onToggle, press } = renderToggle({ disabled: true });
  press();
  expect(onToggle).not.toHaveBeenCalled();
});

it('shows the focus over a press', () => {
  renderToggle({ isActive: true, focused: true });
  const button = screen.getByRole('button');
  fireEvent(button, 'pressIn');
  const [, face] = button.findAll(({ type }) => typeof type === 'string');
  expect(face).toHaveStyle({
    backgroundColor: '#ffffff',
    borderWidth: 2,
    borderColor: '#7e0300',
  });
});
