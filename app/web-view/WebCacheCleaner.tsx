import { create } from 'zustand';
import { onSignOut } from '../sign-out/onSignOut';
import { EmptyPage } from './EmptyPage';
// Also for a customer whose pages were opened before the app was last closed.
import './openPages';

const useWebCache = create(() => ({ isStale: false }));

onSignOut(() => useWebCache.setState({ isStale: true }));

/** Empties the web pages' cache when a customer signs out. Only a web view can: one without a page is opened for it. */
export const WebCacheCleaner = () => {
  const isStale = useWebCache((state) => state.isStale);
  return isStale ? <EmptyPage onCacheCleared={() => useWebCache.setState({ isStale: false })} /> : null;
};
