import { render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { icons } from '../../drawings/icons';
import { VantileThemeProvider } from '../../theme/VantileThemeProvider';
import { IconButton } from './IconButton';

it.each<[Partial<ComponentProps<typeof IconButton>>, string]>([
  [{}, '#ffffff'],
  [{ color: 'global.color.black' }, '#000000'],
  [{ variant: 'tertiary', disabled: true, color: 'global.color.black' }, '#c1050066'],
  [{ variant: 'tertiary', disabled: true, disabledColor: 'global.color.black' }, '#000000'],
  [{ variant: 'primary', disabled: true, color: 'global.color.black' }, '#000000'],
])('%j colours its icon', (props, color) => {
  render(
    <VantileThemeProvider brand="dunmoric">
      <IconButton icon="HeartOutline24" altText="Like" {...props} />
    </VantileThemeProvider>,
  );
  expect(screen.UNSAFE_getByType(icons.HeartOutline24).props.color).toBe(color);
  expect(screen.getByRole('button', { name: 'Like' })).toHaveStyle({ width: 48, height: 48 });
});
