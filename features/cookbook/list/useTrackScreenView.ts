import { useEffect, useEffectEvent, useRef } from 'react';
import { CookbookScreenViewedEvent } from '../analytics/cookbookEvents';
import { useTrackCookbookEvent } from '../analytics/useTrackCookbookEvent';
import { SCREEN_NAME } from './screenName';

/** Once, when the first load is over, however it ended. */
export const useTrackScreenView = (isLoading: boolean, recipeCount: number) => {
  const track = useTrackCookbookEvent();
  const isTracked = useRef(false);
  const trackView = useEffectEvent(() => track(CookbookScreenViewedEvent({ screenName: SCREEN_NAME, recipeCount })));
  useEffect(() => {
    if (isLoading || isTracked.current) return;
    isTracked.current = true;
    trackView();
  }, [isLoading]);
};
