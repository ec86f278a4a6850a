import type { TagFragment } from '@graphql';
import { TagStatic, Text } from '@libs/design-system';
import type { ComponentProps } from 'react';
import { useProductTagConfigs } from './tags/useProductTagConfigs';

type TagStaticProps = ComponentProps<typeof TagStatic>;

interface Props {
  tag: Pick<TagFragment, 'name' | 'isHighlighted'>;
  styles?: TagStaticProps['style'];
  size?: TagStaticProps['size'];
}

export const ProductTag = ({ tag: { name, isHighlighted }, styles, size }: Props) => {
  const { highlightVariant, baseVariant } = useProductTagConfigs();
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
    <TagStatic {...look} size={size} style={styles} accessibilityLabel={name} accessibilityHint={name}>
      {name}
    </TagStatic>
  );
};
