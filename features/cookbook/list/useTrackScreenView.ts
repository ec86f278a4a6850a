import { useEffect, useEffectEvent } from 'react';
import { CookbookScreenViewedEvent } from '../analytics/cookbookEvents';
import { useTrackCookbookEvent } from '../analytics/useTrackCookbookEvent';
import { SCREEN_NAME } from './screenName';

/** The first load happens once: a list that later empties doesn't load from the start again. */
export const useTrackScreenView = (isLoading: boolean, recipeCount: number) => {
  const track = useTrackCookbookEvent();
  const trackView = useEffectEvent(() => track(CookbookScreenViewedEvent({ screenName: SCREEN_NAME, recipeCount })));
  useEffect(() => {
    if (!isLoading) trackView();
  }, [isLoading]);
};
