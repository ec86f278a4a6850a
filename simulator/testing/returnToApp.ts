import { AppState } from 'react-native';

/** The customer leaves the app and comes back. Jest's stand-in for `AppState` only remembers who listens. */
export const returnToApp = () => {
  for (const state of ['background', 'active'] as const) {
    for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls) listener(state);
  }
};
