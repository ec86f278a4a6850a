import { render, screen } from '@testing-library/react-native';
import { icons } from '../../drawings/icons';
import { VantileThemeProvider } from '../../theme/VantileThemeProvider';
import { CloseButton } from './CloseButton';

it('has colours of its own over a picture, also while disabled', () => {
  render(
    <VantileThemeProvider brand="dunmoric">
      <CloseButton placement="overAssets" disabled />
    </VantileThemeProvider>,
  );
  expect(screen.getByRole('button', { name: 'Close' })).toBeDisabled();
  expect(screen.UNSAFE_getByType(icons.CloseOutline24).props.color).toBe('#c1c1c1');
});
