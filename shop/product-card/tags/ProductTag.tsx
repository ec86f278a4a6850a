/*
 * Renders a product's tag either as a design system tag or as a line of plain text. The variation
 * picks a pair of looks from a table, the highlight flag picks one of the pair, and the variant of
 * that look picks the component. The face gets its pair through props and calls no hook, while the
 * wrapper at the end looks the pair up for a single tag.
 */
import type { TagFragment } from '@graphql';
import { TagStatic, type TagStaticType, type TagStaticVariant, Text, type TextType } from '@libs/design-system';
import type { ComponentProps } from 'react';
import { useTiravelVariation, Variations } from '../useTiravelVariation';

/**
 * The variant tells the two shapes apart: once 'plain-text' is ruled out, TypeScript knows that
 * type is a tag type, and the whole look can be spread into TagStatic.
 */
type TagConfig =
  | { variant: TagStaticVariant; type: TagStaticType; fontWeight?: 'regular' | 'bold' }
  | { variant: 'plain-text'; type: TextType };

interface TagLook {
  highlightVariant: TagConfig;
  baseVariant: TagConfig;
}

const strong: TagConfig = { variant: 'v0', type: 'strong', fontWeight: 'bold' };
const subtle: TagConfig = { variant: 'v0', type: 'subtle', fontWeight: 'regular' };
const plainText: TagConfig = { variant: 'plain-text', type: 'body-xs-bold' };

const allStatic: TagLook = { highlightVariant: strong, baseVariant: subtle };
const onlyHighlights: TagLook = { highlightVariant: strong, baseVariant: plainText };

/**
 * Only default is required. A variation without an entry, such as CONTROL, reads as undefined, so
 * each lookup needs the fallback.
 */
const TAG_CONFIGS: { default: TagLook } & { [Name in Variations]?: TagLook } = {
  [Variations.VARIATION_1]: allStatic,
  [Variations.VARIATION_2]: allStatic,
  [Variations.VARIATION_3]: onlyHighlights,
  default: onlyHighlights,
};

/** How a brand draws the tags of its products. */
export const useProductTagConfigs = (): TagLook => {
  const { variation } = useTiravelVariation();
  return TAG_CONFIGS[variation] ?? TAG_CONFIGS.default;
};

interface Props {
  tag: Pick<TagFragment, 'name' | 'isHighlighted'>;
  size?: ComponentProps<typeof TagStatic>['size'];
}

/** A tag without a look of its own: a row of tags looks the brand's up once for all. */
export const ProductTagFace = ({
  tag: { name, isHighlighted },
  size,
  highlightVariant,
  baseVariant,
}: Props & TagLook) => {
  if (!name) return null;
  const look = isHighlighted ? highlightVariant : baseVariant;
  // The size prop plays no part on this path: the text's size comes from the look's type.
  if (look.variant === 'plain-text') {
    return (
      <Text type={look.type} numberOfLines={1} ellipsizeMode="tail">
        {name}
      </Text>
    );
  }
  return (
    <TagStatic {...look} size={size} accessibilityLabel={name}>
      {name}
    </TagStatic>
  );
};

export const ProductTag = (props: Props) => <ProductTagFace {...props} {...useProductTagConfigs()} />;
