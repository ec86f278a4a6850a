import { TagStatic } from '@libs/design-system';
import { memo } from 'react';
import type { SourcePlatform } from '../data/recipeSchemas';
import { getPlatformIcon, useTranslatedPlatformName } from './platforms';

/** Tells where a recipe comes from. */
export const SocialRecipePlatformTag = memo(({ platform }: { platform?: SourcePlatform }) => {
  const name = useTranslatedPlatformName(platform);
  return (
    platform && (
      <TagStatic size="sm" type="subtle" variant="v0" leadingIcon={getPlatformIcon(platform)}>
        {name}
      </TagStatic>
    )
  );
});
SocialRecipePlatformTag.displayName = 'SocialRecipePlatformTag';
