/*
 * Checks the size of each badge shape at an enlarged font scale, and how a badge is placed on
 * another component and hidden from screen readers.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { PixelRatio, View } from 'react-native';
import { VantileThemeProvider } from '../../theme/VantileThemeProvider';
import { Badge, type BadgeProps } from './Badge';
import { withBadge } from './withBadge';

/**
 * The wrapped badge lies under an `aria-hidden` view, which the queries skip unless they get this
 * option.
 */
const hidden = { includeHiddenElements: true };

afterEach(() => jest.restoreAllMocks());

// At 1.5, "3" measures 24 * 1.5 = 36 and at "xs" 16 * 1.5 = 24, while a dot and a lone icon do not
// scale. A stroke of 2 adds 4 to the dot, 8 + 4 = 12, and counts twice for the icon: 24 + 4 + 4 =
// 32.
it.each<[BadgeProps, object]>([
  [{}, { width: 8, height: 8, backgroundColor: '#242424' }],
  [
    { content: '', stroked: true },
    { width: 12, height: 12, borderWidth: 2 },
  ],
  [{ content: '3' }, { width: 36, height: 36 }],
  [
    { content: '3', size: 'xs' },
    { width: 24, height: 24 },
  ],
  [{ content: '12' }, { height: 36, maxWidth: 144, paddingHorizontal: 8 }],
  [{ icon: 'StarFilled16' }, { width: 24, height: 24 }],
  [
    { icon: 'StarFilled16', stroked: true },
    { width: 32, height: 32 },
  ],
  [
    { icon: 'StarFilled16', content: '9' },
    { height: 36, maxWidth: 144 },
  ],
])('%j at a font scale of 1.5 measures %j', (props, style) => {
  jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(1.5);
  render(
    <VantileThemeProvider brand="dunmoric">
      <Badge {...props} />
    </VantileThemeProvider>,
  );
  expect(screen.getByTestId('badge')).toHaveStyle(style);
});

it('draws no icon at its smallest size', () => {
  render(<Badge icon="StarFilled16" size="xs" />);
  expect(screen.getByTestId('badge')).toBeEmptyElement();
});

describe('withBadge', () => {
  it.each([
    [{}, { top: -12, right: -12 }],
    [{ placement: 'bottom-trailing', stroked: true } as const, { bottom: -10, left: -10 }],
  ])('%j sits on its corner once it is measured', (options, position) => {
    // Half of the 24 measured below is 12, so the badge sits at -12; the stroke moves it inwards
    // by 2, to -10.
    const Cart = withBadge(View, { content: '3', ...options });
    render(<Cart testID="cart" />);
    const container = screen.getByTestId('cart-badge-container', hidden);
    expect(container).toHaveStyle({ opacity: 0 });

    // Sent by hand, since the test renderer does no layout and the badge would stay invisible.
    fireEvent(screen.getByTestId('cart-badge', hidden), 'layout', {
      nativeEvent: { layout: { x: 0, y: 0, width: 24, height: 24 } },
    });
    expect(container).toHaveStyle({ opacity: 1, ...position });
  });

  it('is one element for screen readers', () => {
    const Cart = withBadge(View, { content: '3' });
    render(<Cart testID="cart" />);
    expect(screen.getByLabelText('Component with Badge')).toBeOnTheScreen();
    expect(screen.queryByTestId('cart')).toBeNull();
    expect(screen.queryByText('3')).toBeNull();
  });
});
