import { useEffect, useEffectEvent, useRef } from 'react';
import { CookbookScreenViewedEvent } from '../analytics/cookbookEvents';
import { LIST_SCREEN_NAME } from '../analytics/screenNames';
import { useTrackCookbookEvent } from '../analytics/useTrackCookbookEvent';

/** Reports the screen once, when the first load has succeeded or failed. */
export const useTrackScreenView = (isLoading: boolean, recipeCount: number) => {
  const track = useTrackCookbookEvent();
  const isTracked = useRef(false);
  const trackView = useEffectEvent(() =>
    track(CookbookScreenViewedEvent({ screenName: LIST_SCREEN_NAME, recipeCount })),
  );
  useEffect(() => {
    if (isLoading || isTracked.current) return;
    isTracked.current = true;
    trackView();
  }, [isLoading]);
};
