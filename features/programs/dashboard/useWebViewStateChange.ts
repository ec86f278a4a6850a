/*
 * Sorts the pages that the web view reports. One that passes isWhitelistedUrl stays, and sets the
 * host's bar and the reactivation button together; another is stopped, taken back and opened on
 * the link screen. The tab is read at that moment, so a tab change counts from the next report on.
 */
import type { WebViewHandle } from '@app/web-view/WebView';
import { NavigationBarDataAccess } from '@bridge/repositories/navigationBar';
import { useTracer } from '@libs/observability/useTracer';
import { SPAN_KEYS } from '@libs/tracing/spanKeys';
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import { type ProgramsStackParamsList, ProgramsStackRoutes } from '../routes';
import { isWhitelistedUrl, shouldHideBottomBarPath } from './linkRules';
import { HOME_TAB } from './useHostTab';

const { updateNavbarVisibility } = NavigationBarDataAccess.events;

/** Shows and hides the host's navigation bar, and shows it again when the dashboard goes. */
const useHostNavigationBar = () => {
  // Remembers the last request made here, so that leaving asks for the bar only if it was hidden.
  const isHidden = useRef(false);
  const setIsVisible = (isVisible: boolean) => {
    isHidden.current = !isVisible;
    updateNavbarVisibility(isVisible).catch(() => undefined);
  };

  const showAgain = useEffectEvent(() => {
    if (isHidden.current) setIsVisible(true);
  });
  // With no dependencies the cleanup runs when the component goes, not after each render.
  useEffect(() => () => showAgain(), []);
  return setIsVisible;
};

/** Keeps the dashboard to the programme's pages; all others open over it. */
export const useWebViewStateChange = (webView: RefObject<WebViewHandle | null>, hostTab: RefObject<string>) => {
  const navigation = useNavigation<NavigationProp<ProgramsStackParamsList>>();
  const { createEventSpan } = useTracer();
  // Stays false until a page inside has been reported.
  const [canShowReactivationButton, setCanShowReactivationButton] = useState(false);

  const setIsBarVisible = useHostNavigationBar();

  // On the home tab /program?week=2027-W02 hides both the bar and the button; on another tab the
  // same page leaves both.
  const showInside = (url: string) => {
    const isMealChoice = shouldHideBottomBarPath(url);
    if (isMealChoice) createEventSpan(SPAN_KEYS.USER_ACTION, 'navigated_to_week_view');
    const isInTheWay = isMealChoice && hostTab.current === HOME_TAB;
    setIsBarVisible(!isInTheWay);
    setCanShowReactivationButton(!isInTheWay);
  };

  const showOutside = (url: string) => {
    // A page reports several states while it loads. After the first one, the screen for it is open.
    if (!navigation.isFocused()) return;
    // Puts the earlier page back, so that it is there when the link screen closes.
    webView.current?.stopLoading();
    webView.current?.goBack();
    navigation.navigate(ProgramsStackRoutes.ExternalLinkScreen, { url });
  };

  const onWebviewStateChanges = ({ url }: { url?: string }) => {
    if (!url) return;
    if (isWhitelistedUrl(url)) showInside(url);
    else showOutside(url);
  };
  return { onWebviewStateChanges, canShowReactivationButton };
};
