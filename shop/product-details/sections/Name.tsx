/*
 * Shows the name of the loaded product with peppers behind it for its spice level, and its
 * headline. Each component reads the product from the shared data and renders nothing without one.
 * The peppers sit inside the name's text element, so they follow its last word when it wraps.
 */
import { assertNever } from '@app/typing/assertNever';
import { SpiceLevel } from '@graphql';
import { Icon, Text } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { useData } from '../data/DataProvider';

const Pepper = ({ altText }: { altText?: string }) => (
  <Icon icon="PepperFilled16" color="global.color.cherry.500" altText={altText} />
);

/**
 * One pepper for spicy, two for extra spicy. Of the two only the first has a text, so that a
 * screen reader tells the level once.
 */
const Suffix = ({ spiceLevel }: { spiceLevel: SpiceLevel }) => {
  const { translateRaw } = useT9n('store');
  switch (spiceLevel) {
    case SpiceLevel.Spicy:
      return <Pepper altText={translateRaw('store.meal_card.accessibility.spice.level.1')} />;
    case SpiceLevel.ExtraSpicy:
      return (
        <>
          <Pepper altText={translateRaw('store.meal_card.accessibility.spice.level.2')} />
          <Pepper />
        </>
      );
    case SpiceLevel.NonSpicy:
      return null;
    // With the other levels handled above, a level added to the enum fails the type check here
    // until it gets a case.
    default:
      return assertNever(spiceLevel);
  }
};

/** The marks at the end of a product's name. */
const Suffixes = () => {
  const { productDetails } = useData();
  return productDetails ? <Suffix spiceLevel={productDetails.product.spiceLevel} /> : null;
};

export const Name = () => {
  const { productDetails } = useData();
  if (!productDetails) return null;
  return (
    <Text type="headline-lg">
      {productDetails.product.name} <Suffixes />
    </Text>
  );
};

export const Headline = () => {
  const { productDetails } = useData();
  return productDetails ? <Text type="body-md-regular">{productDetails.product.headline}</Text> : null;
};
