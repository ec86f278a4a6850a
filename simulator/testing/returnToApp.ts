import { AppState, type NativeEventSubscription } from 'react-native';

/** The customer leaves the app and comes back. Jest's stand-in for `AppState` only remembers who listened, and who stopped. */
export const returnToApp = () => {
  const { calls, results } = jest.mocked(AppState.addEventListener).mock;
  const hasStopped = ({ remove }: NativeEventSubscription) => jest.mocked(remove).mock.calls.length > 0;
  for (const state of ['background', 'active'] as const) {
    for (const [index, [, listener]] of calls.entries()) if (!hasStopped(results[index]?.value)) listener(state);
  }
};
