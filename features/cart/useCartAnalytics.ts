import { useScreenName } from '@app/navigation/useScreenName';
import { AppConfigDataAccess } from '@bridge/repositories/appConfig';
import { Tribe } from '@libs/observability/analytics/analyticsEvents';
import { useTrackEvent } from '@libs/observability/analytics/useTrackEvent';
import { TOP_LAYER } from '@shop/analytics/analyticsValues';
import { useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useDataContext } from './data/CartDataContext';

/** These two are the same for every delivery, whatever its state. */
const STATE_LABEL = 'Pre-cutoff';
const DELIVERY_STATE = 'BEFORE_CUT_OFF';

/** The events of the cart itself. Opening and closing are named after the drawer that the cart has replaced. */
export const useCartAnalytics = () => {
  const { delivery, subscriptionId } = useDataContext();
  const week = delivery?.id;
  const screenName = useScreenName();
  const trackEvent = useTrackEvent();

  const trackCartOpen = () =>
    trackEvent(
      {
        eventName: 'OrderSummary_EditableSummaryDrawerOpen',
        eventCategory: 'editableOrderSummary',
        eventAction: 'orderSummaryDrawerOpen',
        eventLabel: [subscriptionId, week, STATE_LABEL, 'menuEditmode'].join('|'),
        screenName,
        tribe: Tribe.ShoppingExperience,
      },
      {
        top_layer: TOP_LAYER.CART,
        delivery_state: DELIVERY_STATE,
        qv_week: week,
        shop_country_code: AppConfigDataAccess.queries.peekAppConfig()?.country,
      },
    );

  const trackCartClose = () =>
    trackEvent(
      {
        eventName: 'OrderSummary_EditableSummaryDrawerClose',
        eventCategory: 'editableOrderSummary',
        eventAction: 'orderSummaryDrawerClose',
        eventLabel: [week, STATE_LABEL].join('|'),
        screenName,
        tribe: Tribe.ShoppingExperience,
      },
      { top_layer: TOP_LAYER.CART, delivery_state: DELIVERY_STATE, qv_week: week },
    );

  const trackCartScroll = (isTotalPriceShown: boolean) =>
    trackEvent(
      {
        eventName: 'ShoppingActionsCart_Scroll',
        eventCategory: 'StoreFront|OrderSummary',
        eventAction: 'EndofCartScrolled',
        eventLabel: [week, subscriptionId].join('|'),
        screenName,
        tribe: Tribe.CustomerOrderManagement,
      },
      {
        isTotalPriceShown: isTotalPriceShown ? 'yes' : 'no',
        weekType: delivery?.flags.isNextEditableDelivery ? 'currentWeek' : 'futureWeek',
      },
    );

  return { trackCartOpen, trackCartClose, trackCartScroll };
};

/** How many points above its end the cart counts as scrolled to the end. */
const TOLERANCE = 20;

const isAtEnd = ({ layoutMeasurement, contentOffset, contentSize }: NativeScrollEvent) =>
  layoutMeasurement.height + contentOffset.y >= contentSize.height - TOLERANCE;

/** `sendScrollEvent` turns true when the customer first reaches the end of the cart, and stays so. */
export const useSendScrollEvent = () => {
  const [sendScrollEvent, setSendScrollEvent] = useState(false);
  const handleScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (!sendScrollEvent && isAtEnd(nativeEvent)) setSendScrollEvent(true);
  };
  return { sendScrollEvent, handleScroll };
};
