/*
 * Picks the looks for highlighted and ordinary tags from a constant table keyed by the card
 * variation.
 */
import type { TagStaticType, TagStaticVariant, TextType } from '@libs/design-system';
import { useTiravelVariation, Variations } from '../useTiravelVariation';

type TagConfig =
  | { variant: TagStaticVariant; type: TagStaticType; fontWeight?: 'regular' | 'bold' }
  | { variant: 'plain-text'; type: TextType };

export interface TagLook {
  highlightVariant: TagConfig;
  baseVariant: TagConfig;
}

const strong: TagConfig = { variant: 'v0', type: 'strong', fontWeight: 'bold' };
const subtle: TagConfig = { variant: 'v0', type: 'subtle', fontWeight: 'regular' };
const plainText: TagConfig = { variant: 'plain-text', type: 'body-xs-bold' };

/**
 * These pairs are created once per module, so the hook returns the same object again for the same
 * variation.
 */
const allStatic: TagLook = { highlightVariant: strong, baseVariant: subtle };
const onlyHighlights: TagLook = { highlightVariant: strong, baseVariant: plainText };

const TAG_CONFIGS: { default: TagLook } & { [Name in Variations]?: TagLook } = {
  [Variations.VARIATION_1]: allStatic,
  [Variations.VARIATION_2]: allStatic,
  [Variations.VARIATION_3]: onlyHighlights,
  default: onlyHighlights,
};

/** How a brand draws the tags of its products. */
export const useProductTagConfigs = (): TagLook => {
  const { variation } = useTiravelVariation();
  // A meal kit brand gets VARIATION_2, and with it subtle tags for what isn't highlighted. Other
  // brands get CONTROL, which has no entry, so they fall back to default and its plain text.
  return TAG_CONFIGS[variation] ?? TAG_CONFIGS.default;
};
