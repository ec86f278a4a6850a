import { useEffect, useEffectEvent } from 'react';
import { CookbookScreenViewedEvent } from '../analytics/cookbookEvents';
import { useTrackCookbookEvent } from '../analytics/useTrackCookbookEvent';
import { SCREEN_NAME } from './screenName';

/** Once, when the first load has ended. One that failed is tried again, but stays the first. */
export const useTrackScreenView = (isFetched: boolean, recipeCount: number) => {
  const track = useTrackCookbookEvent();
  const trackView = useEffectEvent(() => track(CookbookScreenViewedEvent({ screenName: SCREEN_NAME, recipeCount })));
  useEffect(() => {
    if (isFetched) trackView();
  }, [isFetched]);
};
