import type { IconName } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import type { SourcePlatform } from '../data/recipeSchemas';

const icons: Record<SourcePlatform, IconName> = {
  instagram: 'Instagram16',
  tiktok: 'TikTok16',
  pinterest: 'Pinterest16',
  youtube: 'YouTube16',
  unsupported: 'BrowserWeb16',
};

const names: Partial<Record<SourcePlatform, string>> = {
  instagram: 'Instagram',
  tiktok: 'TikTok',
  pinterest: 'Pinterest',
  youtube: 'YouTube',
};

export const getPlatformIcon = (platform: SourcePlatform): IconName => icons[platform] ?? icons.unsupported;

/** Whatever is no platform of its own is a website. */
export const useTranslatedPlatformName = (platform?: SourcePlatform): string => {
  const { translateRaw } = useT9n('social-recipe-bridge');
  const name = platform && names[platform];
  return name
    ? translateRaw(`social-recipe-bridge.platform.${platform}`, undefined, name)
    : translateRaw('social-recipe-bridge.platform.website', undefined, 'Website');
};
