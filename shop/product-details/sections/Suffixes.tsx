/*
 * Turns the spice level of the loaded product into peppers: one for spicy, two for extra spicy,
 * none otherwise. Suffix can be used with a known level, while Suffixes takes it from the details
 * data.
 */
import { assertNever } from '@app/typing/assertNever';
import { SpiceLevel } from '@graphql';
import { Icon } from '@libs/design-system';
import { useDetailsData } from '../data/DetailsDataProvider';

const Pepper = () => <Icon icon="PepperFilled16" color="global.color.cherry.500" altText="spicy" />;

export const Suffix = ({ spiceLevel }: { spiceLevel: SpiceLevel }) => {
  switch (spiceLevel) {
    case SpiceLevel.Spicy:
      return <Pepper />;
    case SpiceLevel.ExtraSpicy:
      return (
        <>
          <Pepper />
          <Pepper />
        </>
      );
    case SpiceLevel.NonSpicy:
      return null;
    // Makes the type check fail when the enum gains a level without a case here.
    default:
      return assertNever(spiceLevel);
  }
};

/** The marks at the end of a product's name. */
export const Suffixes = () => {
  const { productDetails } = useDetailsData();
  return productDetails ? <Suffix spiceLevel={productDetails.product.spiceLevel} /> : null;
};
