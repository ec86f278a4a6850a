/*
 * Checks the link's colours and presses in both of its forms, inside a running text and under the
 * dunmoric brand, whose colours are the literals expected here. The link is found by role and
 * name, so its accessibility is checked along the way.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { VantileThemeProvider } from '../../theme/VantileThemeProvider';
import { Text } from '../Text/Text';
import { Link, type LinkProps } from './Link';

const renderLink = (props: Partial<LinkProps>) => {
  render(
    <VantileThemeProvider brand="dunmoric">
      <Text>
        Late? <Link {...props}>Change day</Link>
      </Text>
    </VantileThemeProvider>,
  );
  return screen.getByRole('link', { name: 'Change day' });
};

describe.each(['link', 'text'] as const)('as %s', (as) => {
  // A given colour replaces the brand's resting colour alone: the neutral appearance and the
  // disabled state keep their own, as the last two rows show.
  it.each<[Partial<LinkProps>, string]>([
    [{}, '#c10500'],
    [{ color: '#b30000' }, '#b30000'],
    [{ appearance: 'neutral-light', color: '#b30000' }, '#ffffff'],
    [{ disabled: true, color: '#b30000' }, '#c1050066'],
  ])('%j has its colour', (props, color) => {
    renderLink({ as, ...props });
    expect(screen.getByTestId('link-text')).toHaveStyle({ color, textDecorationLine: 'underline' });
  });

  it('takes presses and shows them, unless disabled', () => {
    const onPress = jest.fn();
    const link = renderLink({ as, onPress });
    fireEvent(link, 'pressIn');
    expect(screen.getByTestId('link-text')).toHaveStyle({ color: '#7e0300' });
    fireEvent.press(link);
    expect(onPress).toHaveBeenCalledTimes(1);

    // The first link has to go, or getByRole would find two of the same name.
    screen.unmount();
    const disabled = renderLink({ as, onPress, disabled: true });
    fireEvent.press(disabled);
    expect(onPress).toHaveBeenCalledTimes(1);
    expect(disabled).toBeDisabled();
  });
});
