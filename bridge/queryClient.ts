import { QueryClient } from '@tanstack/react-query';

// A browser tells the cache when it is offline, which would then hold back even what only the host answers.
const networkMode = 'always';

/**
 * The one cache of all mounted roots, for host records, remote content and REST data. Unless a query says otherwise, nothing
 * in it grows old: data changes only when something writes or invalidates it.
 */
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: { staleTime: Number.POSITIVE_INFINITY, gcTime: Number.POSITIVE_INFINITY, retry: false, networkMode },
    mutations: { networkMode },
  },
});
