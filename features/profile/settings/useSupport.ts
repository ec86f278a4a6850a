import { useT9n } from '@libs/i18n/useT9n';
import { openHostScreen } from '../hostEvents';
import { useWebsite, type WebsitePage } from './useWebsite';

interface SupportLink {
  /** Left out for a screen of the host. */
  page?: WebsitePage;
  label: string;
}

/** The legal pages that the brand's website has, and the host's own screen for what is tracked. */
export const useSupport = () => {
  const { translateRaw } = useT9n('profile');
  const { getAddress, openPage } = useWebsite();

  const links: SupportLink[] = [
    { page: 'terms', label: translateRaw('settings.terms.and.conditions', undefined, 'Terms and conditions') },
    { page: 'app_privacy', label: translateRaw('settings.privacy.policy', undefined, 'Privacy policy') },
    { page: 'impressum', label: translateRaw('settings.imprint', undefined, 'Imprint') },
    { label: translateRaw('settings.dataTracking', undefined, 'Data tracking') },
  ];
  return {
    links: links.filter(({ page }) => !page || getAddress(page)),
    navigateToSupportLinks: ({ page, label }: SupportLink) =>
      page ? openPage(page, label) : openHostScreen('triggerNavigateToDataTracking'),
  };
};
