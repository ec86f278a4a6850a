import { type ColorToken, Tag } from '@libs/design-system';
import { useProductLabel } from '@shop/product-card/useProductLabel';
import { useData } from '@shop/product-details/data/DataProvider';

/** What the product is praised for, or that it is sold out. */
export const Label = ({ isSoldout = false }: { isSoldout?: boolean }) => {
  const { productDetails } = useData();
  const label = useProductLabel(productDetails?.product.label, isSoldout);
  if (!productDetails || !label) return null;

  return (
    <Tag
      type="static"
      variant="primary"
      size="xs"
      radius="rectangular"
      backgroundColor={label.backgroundColor as ColorToken}
      color={label.foregroundColor as ColorToken}
      testID="product-label"
    >
      {label.text}
    </Tag>
  );
};
