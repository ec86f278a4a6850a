import { useCallback, useState } from 'react';

interface Options {
  refetchFunctions: readonly (() => Promise<unknown>)[];
  isRefetching: boolean;
}

/** Pull to refresh: over as soon as everything is loaded again or something has failed. */
export const useRefresh = ({ refetchFunctions, isRefetching }: Options) => {
  const [isPulled, setIsPulled] = useState(false);

  // Lists keep their refresh control while this stays the same.
  const handleRefresh = useCallback(async () => {
    setIsPulled(true);
    try {
      await Promise.all(refetchFunctions.map((refetch) => refetch()));
    } catch (error) {
      console.error('Error refreshing data:', error);
    }
    setIsPulled(false);
  }, [refetchFunctions]);

  return { isRefreshing: isPulled || isRefetching, handleRefresh };
};
