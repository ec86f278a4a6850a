/*
 * Draws a tag with the configs from its hook, which win over props of the same name.
 */
import { ProductTagFace, type ProductTagFaceProps } from './tags/ProductTagFace';
import { useProductTagConfigs } from './tags/useProductTagConfigs';

export const ProductTag = (props: ProductTagFaceProps) => <ProductTagFace {...props} {...useProductTagConfigs()} />;
