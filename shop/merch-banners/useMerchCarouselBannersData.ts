import { getQVWeek } from '@libs/i18n/deliveryWeek';
import { readText, type ScreenWidget } from '../screen-configuration/screenConfiguration';
import { useScreenConfiguration } from '../screen-configuration/useScreenConfiguration';
import type { MerchBanner } from './MerchBanner';

const MERCH_BANNERS_CAROUSEL_SCS_RETRY_COUNT = 3;

/** The week in which the app started: the banners stay the same until it is started again. */
const startWeek = getQVWeek();

const readBanner = (banner: Record<string, unknown>, position: number): MerchBanner => ({
  id: String(position),
  type: readText(banner.bannerType),
  title: readText(banner.titleText),
  ctaText: readText(banner.ctaText),
  imagePath: readText(banner.imageUrl),
  navigationURL: readText(banner.navigationURL),
  showBanner: banner.showBanner === 'true',
});

const readBanners = ({ displayType, content }: ScreenWidget): MerchBanner[] =>
  displayType === 'merch-banners-carousel' && Array.isArray(content?.items)
    ? (content.items as (Record<string, unknown> | null)[]).flatMap((item, position) =>
        item ? readBanner(item, position) : [],
      )
    : [];

/** The banners that the server has for the home, whoever may see them. There are none where it can't be asked. */
export const useMerchCarouselBannersData = () => {
  const configuration = useScreenConfiguration({
    screenName: 'RTE-Home-Screen',
    week: startWeek,
    retryCount: MERCH_BANNERS_CAROUSEL_SCS_RETRY_COUNT,
    fallbackConfig: [],
  });
  return {
    isLoading: configuration.status === 'pending',
    data: configuration.status === 'success' ? configuration.data.flatMap(readBanners) : [],
  };
};
