import type { HomeStackRoutes } from './homeStackRoutes';
import type { StoreStackParamsList } from './StoreStackParamsList';

/** What a link that asks a customer back brings along. Only the home for ready meals reads it. */
export interface HomefrontParams {
  /** New for each link, so that a customer can follow the same link twice. */
  linkId: string;
  deeplinkVoucherCode: string;
  discountCommunicationId: string;
  shouldTriggerReactivationWebView: boolean;
}

interface ExternalLinkParams {
  url?: string;
}

/** The routes of the home's stack, which leads to those of the store as well. */
export type HomeStackParamsList = StoreStackParamsList & {
  [HomeStackRoutes.Homefront]: HomefrontParams | undefined;
  [HomeStackRoutes.ExternalLinkScreen]: ExternalLinkParams | undefined;
};
