import type { IconName } from '@libs/design-system';
import { SettingsItem } from '../elements/SettingsItem';
import { useWebsite, type WebsitePage } from './useWebsite';

interface Props {
  leadingIcon: IconName;
  /** Also the page's title. */
  title: string;
  page: WebsitePage;
}

/** Opens a page of the brand's website. A press does nothing while the page's address is unknown. */
export const WebsiteItem = ({ leadingIcon, title, page }: Props) => {
  const { openPage } = useWebsite();
  return <SettingsItem leadingIcon={leadingIcon} title={title} onPress={() => openPage(page, title)} />;
};
