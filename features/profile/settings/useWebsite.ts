import { RCSFeatureContentKeys } from '@bridge/remote-config/contentKeys';
import { useFeatureContent } from '@bridge/remote-config/useFeatureContent';
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { type ProfileStackParamsList, ProfileStackRoutes } from '../routes';

export type WebsitePage = 'order_history' | 'faq' | 'email_contact_form' | 'terms' | 'app_privacy' | 'impressum';

interface Website {
  url?: string;
  /** The path of each page, as it follows the address above. */
  links?: Partial<Record<WebsitePage, string>>;
}

const noWebsite: Website = {};
const definition = { key: RCSFeatureContentKeys.WEBSITE, defaultContent: noWebsite };

/** The pages of the brand's website, as far as the host knows them. */
export const useWebsite = () => {
  const { data: { url = '', links } = noWebsite } = useFeatureContent(definition);
  const navigation = useNavigation<NavigationProp<ProfileStackParamsList>>();

  const getAddress = (page: WebsitePage) => {
    const path = links?.[page];
    return path ? `${url}${path}` : undefined;
  };
  const openPage = (page: WebsitePage, title: string) => {
    const address = getAddress(page);
    if (address) navigation.navigate(ProfileStackRoutes.Webview, { url: address, title });
  };
  return { getAddress, openPage };
};
