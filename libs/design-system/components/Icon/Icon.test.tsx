import { render, screen } from '@testing-library/react-native';
import { PixelRatio, processColor, StyleSheet } from 'react-native';
import { BrandIcon } from '../BrandIcon/BrandIcon';
import { CountryFlagIcon } from '../CountryFlagIcon/CountryFlagIcon';
import { Icon } from './Icon';

afterEach(() => jest.restoreAllMocks());

it.each([
  ["the theme's colour at the path", 'components.badge.color.foreground', '#ffffff'],
  ['black without one', undefined, '#000000'],
] as const)('draws in %s', (_, color, expected) => {
  render(<Icon icon="CloseOutline24" color={color} />);
  expect(JSON.stringify(screen.toJSON())).toContain(
    `"stroke":{"type":0,"payload":${processColor(expected) as number}}`,
  );
});

it('scales the drawing with the font, not its place in the layout', () => {
  jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(1.3);
  render(
    <Icon icon="CloseOutline24" allowAccessibilityScaling style={{ margin: 4, transform: [{ rotate: '90deg' }] }} />,
  );

  expect(StyleSheet.flatten(screen.getByTestId('icon').props.style)).toMatchObject({
    margin: 4,
    width: 24,
    transform: [{ scale: 1.3 }],
  });
});

it.each([
  ['icon', <Icon key="icon" icon="CloseOutline24" altText="Close" accessible={false} />],
  [
    'country-flag-icon',
    <CountryFlagIcon key="flag" countryFlagIcon="GermanyM24px" altText="Close" accessible={false} />,
  ],
  ['brand-icon', <BrandIcon key="logo" brandIcon="LoyaltySubmark24" altText="Close" accessible={false} />],
])('keeps an inaccessible %s from screen readers', (testID, element) => {
  render(element);

  expect(screen.getByTestId(testID).props).toMatchObject({
    accessible: false,
    accessibilityLabel: 'Close',
    importantForAccessibility: 'no',
  });
});
