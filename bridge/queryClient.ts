import { QueryClient } from '@tanstack/react-query';

// A browser tells the cache when it is offline, which would then hold back even what only the host answers.
const networkMode = 'always';

/**
 * The one cache of every mounted root, for host records and REST data alike. Data changes only when something writes or
 * invalidates it, so it may never be dropped for its age either: a record is read once per process.
 */
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: { staleTime: Number.POSITIVE_INFINITY, gcTime: Number.POSITIVE_INFINITY, retry: false, networkMode },
    mutations: { networkMode },
  },
});
