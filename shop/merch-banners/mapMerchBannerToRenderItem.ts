/*
 * Turns a banner into the item that the carousel draws: translated texts, a picture or the bundled
 * placeholder when the path is empty, and an action.
 */
import type { NavigationHandler } from '@app/links/navigationHandlers';
import placeholder from '@assets/recipe/placeholder.webp';
import type { MerchBanner, MerchBannerItem } from './MerchBanner';

/**
 * The first handler that accepts the address wins, so their order matters.
 */
const createAction = (address: string, handlers: readonly NavigationHandler[]) =>
  handlers.find(({ canHandle }) => canHandle(address))?.handle(address) ??
  (() => console.warn(`No handler found for navigation URL: ${address}`));

export const mapMerchBannerToRenderItem = (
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
