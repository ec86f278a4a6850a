/*
 * Builds the home carousel's items from the server's banners, the customer, the loyalty state, the
 * brand and the referral headline. On each render a banner passes its type's filter, is mapped to
 * an item and may be decorated. The list and the mapping are filled side by side under the same
 * id, which lets the analytics handlers trace an item back to its banner. `isLoading` reflects the
 * banner request alone.
 */
import {
  createDeepLinkNavigationHandler,
  createWebViewNavigationHandler,
  type NavigationHandler,
} from '@app/links/navigationHandlers';
import placeholder from '@assets/recipe/placeholder.webp';
import { AppConfigDataAccess } from '@bridge/repositories/appConfig';
import { LoyaltyBannerDataAccess } from '@bridge/repositories/loyalty';
import { useT9n } from '@libs/i18n/useT9n';
import { useCustomerInfo } from '@libs/network/data/customer/customerInfo';
import type { MerchBanner, MerchBannerItem } from './MerchBanner';
import { createMerchBannerTypeFilters, createMerchBannerTypeRenderers } from './merchBannerTypes';
import { useMerchBannerAnalyticsHandlers } from './useMerchBannerAnalyticsHandlers';
import { useMerchCarouselBannersData } from './useMerchCarouselBannersData';
import { useRAFBannerCarouselContent } from './useRAFBannerCarouselContent';

const createAction = (address: string, handlers: readonly NavigationHandler[]) =>
  handlers.find(({ canHandle }) => canHandle(address))?.handle(address) ??
  (() => console.warn(`No handler found for navigation URL: ${address}`));

const mapMerchBannerToRenderItem = (
  { id, title, ctaText, imagePath, navigationURL }: MerchBanner,
  handlers: readonly NavigationHandler[],
  translate: (text: string) => string,
): MerchBannerItem => ({
  id,
  title: translate(title),
  ctaText: translate(ctaText),
  image: imagePath ? { uri: imagePath } : placeholder,
  action: createAction(navigationURL, handlers),
});

/** The banners that this customer sees, in the server's order. */
export const useMerchBannerCarouselContent = () => {
  const { translateRaw } = useT9n('home-page-meals');
  const { data: customer } = useCustomerInfo({});
  const { data: loyaltyBanner } = LoyaltyBannerDataAccess.queries.useLoyaltyBannerState();
  const { data: brand } = AppConfigDataAccess.queries.useBrandState();
  const referralHeadline = useRAFBannerCarouselContent();
  const { data, isLoading } = useMerchCarouselBannersData();

  // The web view handler is asked first; the deep link handler gets what it declines.
  const handlers = [createWebViewNavigationHandler(), createDeepLinkNavigationHandler(brand)];
  // While the customer is unknown, "gettingStarted" banners pass; while the loyalty state is
  // unknown, loyalty banners don't.
  const filters = createMerchBannerTypeFilters(customer, loyaltyBanner);
  const renderers = createMerchBannerTypeRenderers(referralHeadline);

  const banners: MerchBannerItem[] = [];
  const mapping = new Map<string, MerchBanner>();
  for (const banner of data) {
    const isShown = filters[banner.type] ?? filters.default;
    if (!isShown(banner)) continue;
    const item = mapMerchBannerToRenderItem(banner, handlers, translateRaw);
    // Each widget counts its banners from 0 again.
    const id = mapping.has(item.id) ? `${item.id}-${mapping.size}` : item.id;
    const decorate = renderers[banner.type];
    // The id comes last to replace the item's own. Two widgets with two shown banners each give
    // "0", "1", "0-2" and "1-3".
    banners.push({ ...(decorate ? decorate(item) : item), id });
    // Keeps the banner as read, so events carry the untranslated title.
    mapping.set(id, banner);
  }

  return { banners, isLoading, analytics: useMerchBannerAnalyticsHandlers(mapping) };
};
