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

interface Result {
  isLoading: boolean;
  isError: boolean;
  error?: Error;
  data: MerchBanner[];
}

const NONE: Result = { isLoading: false, isError: false, data: [] };

/** The banners that the server has for a screen, whoever may see them. */
export const useMerchCarouselBannersData = ({
  screenName = 'RTE-Home-Screen',
  currentWeek = startWeek,
} = {}): Result => {
  const configuration = useScreenConfiguration({
    screenName,
    week: currentWeek,
    retryCount: MERCH_BANNERS_CAROUSEL_SCS_RETRY_COUNT,
  });

  switch (configuration.status) {
    case 'pending':
      return { ...NONE, isLoading: true };
    case 'error':
      return { ...NONE, isError: true, error: configuration.error };
    case 'success':
      return configuration.data.length === 0
        ? { ...NONE, isError: true, error: new Error('No banners data available') }
        : { ...NONE, data: configuration.data.flatMap(readBanners) };
    default:
      return NONE;
  }
};
