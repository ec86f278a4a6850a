import { sendEvent, tellHost, withPayload } from '../events';
import { NAVIGATION_BAR_QUERY_KEY } from './keys';
import { createRepositoryQuery } from './repositoryQuery';

interface NavigationBarRepository {
  /** Raised by the host each time it asks for the discard-selection dialog. */
  lastShowRequestTimestamp: number;
}

const NavigationBarEvents = {
  updateNavbarVisibility: 'updateNavbarVisibility',
  belowMinimumBoxSizeStateChanged: 'belowMinimumBoxSizeStateChanged',
} as const;

const { fetch: fetchNavigationBarRepository, useRecord } = createRepositoryQuery<NavigationBarRepository>(
  NAVIGATION_BAR_QUERY_KEY,
  { lastShowRequestTimestamp: 0 },
);

const updateNavbarVisibility = (isVisible: boolean) =>
  sendEvent(NavigationBarEvents.updateNavbarVisibility, withPayload({ isVisible }));

export const NavigationBarDataAccess = {
  repositoryKey: NAVIGATION_BAR_QUERY_KEY,
  fetch: fetchNavigationBarRepository,
  events: {
    NavigationBarEvents,
    updateNavbarVisibility,
    showNavigationBar: () => updateNavbarVisibility(true),
    hideNavigationBar: () => updateNavbarVisibility(false),
    belowMinimumBoxSizeStateChanged: async (isBelowMinimumBoxSize: boolean): Promise<void> =>
      tellHost(NavigationBarEvents.belowMinimumBoxSizeStateChanged, withPayload({ isBelowMinimumBoxSize })),
  },
  queries: {
    useDiscardSelectionDialogState: () => useRecord(({ lastShowRequestTimestamp }) => lastShowRequestTimestamp ?? 0),
  },
};
