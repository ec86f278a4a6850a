import type { HomeStackRoutes } from './homeStackRoutes';
import type { StoreStackParamsList } from './StoreStackParamsList';

/** What a link that asks a customer back brings along. Only the home for ready meals reads it. */
export interface HomefrontParams {
  /** Another one for each link that is followed: a customer may follow the same link again. */
  linkId?: string;
  deeplinkVoucherCode?: string;
  discountCommunicationId?: string;
  shouldTriggerReactivationWebView?: boolean;
}

interface ExternalLinkParams {
  url?: string;
}

/** The routes of the home's stack, which leads to those of the store as well. */
export type HomeStackParamsList = StoreStackParamsList & {
  [HomeStackRoutes.Homefront]: HomefrontParams | undefined;
  [HomeStackRoutes.ExternalLinkScreen]: ExternalLinkParams | undefined;
};
