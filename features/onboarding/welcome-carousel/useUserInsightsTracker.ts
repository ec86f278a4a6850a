/*
 * Passes analytics calls on to a module of the host without letting a failure reach the screen.
 * Each operation runs through attempt, which logs the error and then resolves as usual, so a
 * caller can't tell from the promise whether the call worked.
 */
import type { HostModules } from '@bridge/hostContract';
import { hostModule } from '@bridge/hostModule';

type Tracker = HostModules['SharedModulesUserInsightsTracker'];

/** Logs a failure, and hides it from the caller. */
const attempt = async (action: string, call: (tracker: Tracker) => Promise<void>) => {
  try {
    // The module is looked up inside the try, so an error from the lookup is logged as well.
    // Without the await, a rejected promise would slip past the catch.
    await call(hostModule('SharedModulesUserInsightsTracker'));
  } catch (error) {
    console.error(`Error in User Insights: ${action}`, error);
  }
};

/**
 * Created once for the module, so the hook returns the same object on every render.
 */
const operations = {
  trackEvent: (event: string) => attempt('tracking event', (tracker) => tracker.track(event)),
  trackAndPresent: (event: string) =>
    attempt('tracking and presenting event', (tracker) => tracker.trackAndPresent(event)),
  setVisitorAttribute: (name: string, value: string) =>
    attempt('setting visitor attribute', (tracker) => tracker.setVisitorAttribute({ name, value })),
  setVisitorAttributes: (attributes: Record<string, string>) =>
    attempt('setting visitor attributes', (tracker) => tracker.setVisitorAttributes(attributes)),
  setUserIdentifier: (identifier: string) =>
    attempt('setting user identifier', (tracker) => tracker.setUserIdentifier(identifier)),
  configure: (environment: string) => attempt('configuring environment', (tracker) => tracker.configure(environment)),
  logout: () => attempt('logging out user', (tracker) => tracker.logout()),
};

/** The host's analytics of how visitors use the app. */
export const useUserInsightsTracker = () => operations;
