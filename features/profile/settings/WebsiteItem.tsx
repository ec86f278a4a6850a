import type { IconName } from '@libs/design-system';
import { SettingsItem } from '../elements/SettingsItem';
import { useWebsite, type WebsitePage } from './useWebsite';

interface Props {
  leadingIcon: IconName;
  /** Heads the page as well. */
  title: string;
  page: WebsitePage;
}

/** Leads to a page of the brand's website; nowhere while its address is unknown. */
export const WebsiteItem = ({ leadingIcon, title, page }: Props) => {
  const { openPage } = useWebsite();
  return <SettingsItem leadingIcon={leadingIcon} title={title} onPress={() => openPage(page, title)} />;
};
