import { type IconName, TagStatic } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { memo } from 'react';
import type { SourcePlatform } from '../data/recipeSchemas';

const icons: Record<SourcePlatform, IconName> = {
  instagram: 'Instagram16',
  tiktok: 'TikTok16',
  pinterest: 'Pinterest16',
  youtube: 'YouTube16',
  unsupported: 'BrowserWeb16',
};

export const getPlatformIcon = (platform: SourcePlatform): IconName => icons[platform] ?? icons.unsupported;

/** A page that belongs to none of the platforms is called a website. */
export const useTranslatedPlatformName = (platform: SourcePlatform = 'unsupported'): string => {
  const { translateRaw } = useT9n('social-recipe-bridge');
  return translateRaw(`social-recipe-bridge.platform.${platform === 'unsupported' ? 'website' : platform}`);
};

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
