/*
 * Checks which elements the two slots of the card accept. Queries include hidden elements, so what
 * the card keeps from screen readers is found too.
 */
import { render, screen } from '@testing-library/react-native';
import { Link } from '../Link/Link';
import { TagStatic } from '../TagStatic/TagStatic';
import { Text } from '../Text/Text';
import { CardBenefitsStore } from './CardBenefitsStore';

const hidden = { includeHiddenElements: true };

it('accepts its own tag and link, and the plain components of the same names', () => {
  const { rerender } = render(
    <CardBenefitsStore
      tagStatic={<CardBenefitsStore.TagStatic>New</CardBenefitsStore.TagStatic>}
      link={<CardBenefitsStore.Link>See all</CardBenefitsStore.Link>}
    />,
  );
  expect(screen.getByTestId('card-benefits-store-tag-static', hidden)).toHaveTextContent('New');
  expect(screen.getByTestId('card-benefits-store-link', hidden)).toHaveTextContent('See all');

  // The plain components pass because their `displayName` equals that of the slot components.
  // Their own test IDs show that they are drawn as given.
  rerender(<CardBenefitsStore tagStatic={<TagStatic>Plain</TagStatic>} link={<Link>Plain link</Link>} />);
  expect(screen.getByTestId('tag-static', hidden)).toHaveTextContent('Plain');
  expect(screen.getByTestId('link', hidden)).toHaveTextContent('Plain link');
});

// In the second case `tagStatic` is false and counts as empty, so the check gets as far as the
// link. A bare string is refused because it isn't an element.
it.each([
  ['TagStatic', { tagStatic: <Text>New</Text> }],
  ['Link', { tagStatic: false, link: 'See all' }],
])('refuses anything else in its %s slot', (slot, props) => {
  // React logs errors thrown while rendering; this keeps the expected one out of the output.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  expect(() => render(<CardBenefitsStore {...props} />)).toThrow(
    `CardBenefitsStore only accepts CardBenefitsStore.${slot}.`,
  );
  jest.restoreAllMocks();
});
