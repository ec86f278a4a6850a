import { useEffect, useEffectEvent } from 'react';
import { CookbookScreenViewedEvent } from '../analytics/cookbookEvents';
import { useTrackCookbookEvent } from '../analytics/useTrackCookbookEvent';
import { SCREEN_NAME } from './screenName';

/** Once, when the recipes are there: after a failure nobody knows how many they are. */
export const useTrackScreenView = (isLoaded: boolean, recipeCount: number) => {
  const track = useTrackCookbookEvent();
  const trackView = useEffectEvent(() => track(CookbookScreenViewedEvent({ screenName: SCREEN_NAME, recipeCount })));
  useEffect(() => {
    if (isLoaded) trackView();
  }, [isLoaded]);
};
