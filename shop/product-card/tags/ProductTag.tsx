import type { TagFragment } from '@graphql';
import { TagStatic, Text } from '@libs/design-system';
import type { ComponentProps } from 'react';
import { type TagLook, useProductTagConfigs } from './useProductTagConfigs';

type TagStaticProps = ComponentProps<typeof TagStatic>;

interface ProductTagFaceProps {
  tag: Pick<TagFragment, 'name' | 'isHighlighted'>;
  styles?: TagStaticProps['style'];
  size?: TagStaticProps['size'];
}

/** A tag without a look of its own: a row of tags looks the brand's up once for all. */
export const ProductTagFace = ({
  tag: { name, isHighlighted },
  styles,
  size,
  highlightVariant,
  baseVariant,
}: ProductTagFaceProps & TagLook) => {
  if (!name) return null;
  const look = isHighlighted ? highlightVariant : baseVariant;
  if (look.variant === 'plain-text') {
    return (
      <Text type={look.type} numberOfLines={1} ellipsizeMode="tail">
        {name}
      </Text>
    );
  }
  return (
    <TagStatic {...look} size={size} style={styles} accessibilityLabel={name}>
      {name}
    </TagStatic>
  );
};

export const ProductTag = (props: ProductTagFaceProps) => <ProductTagFace {...props} {...useProductTagConfigs()} />;
