import { useEffect, useEffectEvent } from 'react';
import { useSharedURLs } from './useSharedURLs';

/** Saves what the customer shared into the app. What could be saved is taken off the host's list, and nothing else. */
export const useSaveSharedURLs = (saveRecipeLink: (url: string) => Promise<unknown>) => {
  const { urls, getNextURL, clearURL, releaseURL } = useSharedURLs();

  const saveAll = useEffectEvent(() => {
    for (let url = getNextURL(); url; url = getNextURL()) {
      const shared = url;
      saveRecipeLink(shared).then(
        () => clearURL(shared),
        () => releaseURL(shared),
      );
    }
  });
  useEffect(() => {
    if (urls.length) saveAll();
  }, [urls]);
};
