import { RCSFeatureContentKeys } from '@bridge/remote-config/contentKeys';
import type { FeatureContent } from '@bridge/remote-config/contentSchemas';
import { useFeatureContent } from '@bridge/remote-config/useFeatureContent';
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { type ProfileStackParamsList, ProfileStackRoutes } from '../routes';

type Website = FeatureContent<typeof RCSFeatureContentKeys.WEBSITE>;
export type WebsitePage = keyof NonNullable<Website['links']>;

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
