import { getQVWeek } from '@libs/i18n/deliveryWeek';
import type { ScreenWidget } from '../screen-configuration/getScreenConfiguration';
import { useScreenConfiguration } from '../screen-configuration/useScreenConfiguration';
import { readText } from '../screen-configuration/widgets/readText';
import type { MerchBanner } from './MerchBanner';

/** The week in which the app started; a new one doesn't exchange the banners that a customer looks at. */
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

/** The banners that the server has for the home, whoever may see them. */
export const useMerchCarouselBannersData = () => {
  const configuration = useScreenConfiguration({ screenName: 'RTE-Home-Screen', week: startWeek });
  return {
    isLoading: configuration.status === 'pending',
    data: configuration.status === 'success' ? configuration.data.flatMap(readBanners) : [],
  };
};
